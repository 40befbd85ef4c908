# Title: お面がやりました / The Mask Did It
# Yura bets a sweet potato that the binder can't tell how she came by her mask.

place room_twilight
music MERRY
yura enters -260 sly
curtain opens

yura: 座って座って、綴り手さん。今日の賭け金は……そうだね。その焼き芋。 / Sit down, binder. We're playing for… let me see. That sweet potato.
yura: 札は三枚。このお面のいわれが書いてある。本当のは、一枚だけ。 / Three cards. Each says how I came by this mask. Only one is true.
yura smile: いかさま？　わたしは、しないよ。するのは、お面。 / Cheat? Me? Never. It's the mask that cheats.
sound SE_015_CardSet
wait 12
: 一枚め。『雪の晩に助けた、狐の忘れ形見』 / The first card: "Left to me by a fox whose life I saved."
yura worried: 泣けるでしょ。わたしも、話すたびに泣くの。 / Sad, isn't it? I cry every time I tell it.
sound SE_015_CardSet
wait 12
: 二枚め。『殿さまから、巻き上げた』 / The second: "Won from a lord."
yura sly: ふんどしひとつで帰ったよ。ふんどしも、わたしが貸した。 / He went home in his loincloth. I'd lent him the loincloth.
sound SE_015_CardSet
wait 12
: 三枚め。『縁日で、三文』 / The third: "Three mon, at a fair."
yura calm: それは、ほら。数合わせ。 / That one's… you know. To make up the number.
yura sly: さて、どれが当たり？ / Now, which one wins?
music off 30
quiet
wait 40
: あなたは、三枚めを指した。 / You pointed at the third.
quiet
yura surprised
wait 50
yura worried-blush: ……顔に出てた？ / …Did it show?
yura worried: 出るんだよね。ぜんぶ。暮藍でいちばん、賭けごとに向かない顔なの。 / It always does. I've got the worst face for cards in all Kureai.
yura calm: 小さいころ、泣いてばかりいたら、母さんが買ってくれた。『これで、だれにも見えないよ』って。 / I used to cry a lot, when I was little. So Mother bought me this. "There," she said. "Now nobody can see."
quiet
wait 30
yura: 三文ってね。その日の、晩ごはん代だった。 / Three mon. That had been for supper.
quiet
wait 60
music MERRY
yura sly: はい、しんみり終わり！　次は大勝負。町じゅうと賭けてるの。『お日さまは、また動くか』 / Right! Enough of that. I've a bigger one on, with the whole town. "Will the sun ever move again?"
yura: みんなは『動かない』に、家や蔵。わたしは『動く』に、お面。……いま、七か所に賭けてある。 / They've put their houses on "no". I've put the mask on "yes". …It's staked in seven places at the moment.
yura smile: 動いたら、大金持ち。動かなかったら、『まだだね』って言うだけ。負けようがないでしょ？ / If it moves, I'm rich. If it doesn't, I say "not yet". How could I lose?
yura: あ、焼き芋は、きみの勝ち。はい、袋ごと。ごきげんよう！ / Oh, and the potato's yours. You won it, fair and square. Here, take the bag. Bye!
yura leaves 20
quiet
wait 40
: 袋は、ずっしりと重かった。\n石と、札が一枚、入っていた。 / The bag was nice and heavy.\nIn it were a stone and a card.
: 四枚め。『ごちそうさま。お面より』 / The fourth: "Delicious. Yours, the Mask."
curtain black
