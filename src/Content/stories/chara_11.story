# Title: 面がやりました / The Mask Did It
# Yura bets a sweet potato that the binder can't tell how she came by her mask.

place room_twilight
music GACHA
yura enters -260 sly
curtain opens

yura: 座んなよ、綴り手さん。今日の賭け金は……そうだねえ。その焼き芋。 / Sit down, binder. We're playing for… let me see. That sweet potato.
yura: 札は三枚。この面の{出自|しゅつじ}が書いてある。本当のは、一枚だけ。 / Three cards. Each says how I came by this mask. Only one is true.
yura smile: あたしは、いかさまなんてしないよ。するのは、こいつ。 / I never cheat, you know. It's the mask that cheats.
sound SE_015_CardSet
wait 12
: 一枚め。『雪の晩に助けた、狐の忘れ形見』 / The first card: "Left to me by a fox whose life I saved."
yura worried: 泣けるだろ。あたしも毎回泣くよ。 / Sad, isn't it? I cry every time I tell it.
sound SE_015_CardSet
wait 12
: 二枚め。『殿さまから、巻き上げた』 / The second: "Won from a lord."
yura sly: ふんどしひとつで帰ったねえ。ふんどしも、あたしが貸した。 / He went home in his loincloth. I'd lent him the loincloth.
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
yura worried: そうなんだよ。全部出ちまうんだ、あたし。子どものころから。 / It always does. I've got the worst face in Kureai. Can't hide a thing.
yura calm: だから、母さんが縁日で買ってくれた。『これで、泣いても見えないよ』って。 / So Mother bought me this. "There," she said. "Now nobody can see you cry."
quiet
wait 30
yura: 三文。……その日の、晩めし代でね。 / Three mon. …That had been for supper.
quiet
wait 60
music GACHA
yura sly: はい、しんみり終わり！　次はでかいよ。町じゅうと賭けてるんだ。『お日さまは、また動くか』 / Right! Enough of that. I've a bigger one on, with the whole town. "Will the sun ever move again?"
yura: 町は『動かない』に、家も蔵も。あたしは『動く』に、この面。 / They've put their houses on "no". I've put my mask on "yes".
yura smile: 動けば、大金持ち。動かなきゃ……『まだだねえ』って言うだけさ。負けっこない。 / If it moves, I'm rich. If it doesn't, I say "not yet". How could I lose?
yura: 焼き芋？　あんたの勝ちだ。持ってきな。袋ごと、ほら。 / The potato? You won it, fair and square. Here, take the bag.
yura leaves 20
quiet
wait 40
: 袋は、ずっしりと重かった。\n石と、札が一枚入っていた。 / The bag was nice and heavy.\nIn it were a stone and a card.
: 四枚め。『ごちそうさま。面より』 / The fourth: "Delicious. Yours, the Mask."
curtain black
