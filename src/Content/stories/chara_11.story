# Title: お面がやりました / The Mask Did It
# Yura bets a sweet potato that the binder can't tell how she came by her mask.

place room_twilight
music MERRY
counter enters 0 -350 1
potato enters -120 -90 1
yura enters -340 sly
curtain opens

yura sly-points: 座って座って、綴り手さん。今日の賭け金は……そうだね。その焼き芋。 / Sit down, binder. We're playing for… let me see. That sweet potato.
& cardback enters 130 0 8
& cardback2 enters 320 0 8
& cardback3 enters 510 0 8
yura sly: 札は三枚。このお面のいわれが書いてある。本当のは、一枚だけ。 / Three cards. Each says how I came by this mask. Only one is true.
yura smile-closed: いかさま？　わたしは、しないよ。するのは、お面。 / Cheat? Me? Never. It's the mask that cheats.
sound SE_015_CardSet
& cardback leaves 6
& cardfox enters 130 0 6
: 一枚め。『雪の晩に助けた、狐の忘れ形見』 / The first card: "Left to me by a fox whose life I saved."
yura worried-closed: 泣けるでしょ。わたしも、話すたびに泣くの。 / Sad, isn't it? I cry every time I tell it.
sound SE_015_CardSet
& cardback2 leaves 6
& cardlord enters 320 0 6
: 二枚め。『殿さまから、巻き上げた』 / The second: "Won from a lord."
yura sly-laughs: ふんどしひとつで帰ったよ。ふんどしも、わたしが貸した。 / He went home in his loincloth. I'd lent him the loincloth.
sound SE_015_CardSet
& cardback3 leaves 6
& cardfair enters 510 0 6
: 三枚め。『縁日で、三文』 / The third: "Three mon, at a fair."
yura calm-away: それは、ほら。数合わせ。 / That one's… you know. To make up the number.
yura sly-leans: さて、どれが当たり？ / Now, which one wins?
music off 30
quiet
wait 30
binderpoints enters offright -40 1
& cardfox leaves 30
& cardlord leaves 30
& cardfair moves 200 0 30
binderpoints moves 540 -40 30
: あなたは、三枚めを指した。 / You pointed at the third.
quiet
& binderpoints moves offright -40 30
yura surprised
wait 50
& potato moves 440 -90 40
yura worried-blush: ……顔に出てた？ / …Did it show?
yura worried: 出るんだよね。ぜんぶ。暮藍でいちばん、賭けごとに向かない顔なの。 / It always does. I've got the worst face for cards in all Kureai.
quiet
effect sepia 30
picture stays
cardfair leaves 1
potato leaves 1
yura leaves 1
place market_twilight
buyers enters -150 88 1
maskseller enters 420 100 1
threemon enters 70 50 1
boughtmask enters 220 326 1
picture fades 40
& threemon moves 420 0 70
yura: 小さいころ、泣いてばかりいたら、母さんが買ってくれた。 / I used to cry a lot, when I was little. So Mother bought me this.
quiet
boughtmask moves 60 30 40
boughtmask moves -502 64 40
yura: 『これで、だれにも見えないよ』って。 / "There," she said. "Now nobody can see."
quiet
picture stays
buyers leaves 1
maskseller leaves 1
threemon leaves 1
boughtmask leaves 1
counter leaves 1
place hearth_night
maskworn enters 0 50 1
picture fades 40
& supper enters 468 320 20
yura: 三文ってね。その日の、晩ごはん代だった。 / Three mon. That had been for supper.
quiet
wait 60
music MERRY
wipe out
effect off 1
maskworn leaves 1
supper leaves 1
place market_twilight
counter enters 0 -350 1
yura enters -400 sly 1
wipe in
& townsfolk enters 400 -70 20
& itmoves enters -66 316 20
& itstays enters 410 316 20
betsun enters -160 300 20
& betsun moves -66 350 150
yura sly-points: はい、しんみり終わり！　次は大勝負。町じゅうと賭けてるの。『お日さまは、また動くか』 / Right! Enough of that. I've a bigger one on, with the whole town. "Will the sun ever move again?"
betmask enters -300 -72 10
betcoins enters 400 -80 10
& betcoins moves 120 -80 40
& betmask moves -130 -72 40
& betsun moves 30 310 150
yura sly: みんなは『動かない』に、あり金ぜんぶ。わたしは『動く』に、お面。……いま、七か所に賭けてある。 / They've put all their money on "no". I've put the mask on "yes". …It's staked in seven places at the moment.
yura smile-laughs: 動いたら、大金持ち。動かなかったら、『まだだね』って言うだけ。負けようがないでしょ？ / If it moves, I'm rich. If it doesn't, I say "not yet". How could I lose?
& betmask leaves 20
& betcoins leaves 20
& townsfolk leaves 20
& itmoves leaves 20
& itstays leaves 20
& betsun leaves 20
binderoffers enters offright -170 1
& binderoffers moves 60 -170 30
& bag enters 10 -20 20
yura smile-points: あ、焼き芋は、きみの勝ち。はい、袋ごと。ごきげんよう！ / Oh, and the potato's yours. You won it, fair and square. Here, take the bag. Bye!
quiet
yura smile-away
yura walks offleft 40
& binderoffers moves offright -170 30
bag moves -160 0 20
wait 30
pebble enters 90 -88 14
cardmask enters 330 -28 14
: 袋は、ずっしりと重かった。\n石と、札が一枚、入っていた。 / The bag was nice and heavy.\nIn it were a stone and a card.
& camera 1.6 330 -10 40
: 四枚め。『ごちそうさま。お面より』 / The fourth: "Delicious. Yours, the Mask."
curtain black
