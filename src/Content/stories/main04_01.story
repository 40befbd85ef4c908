# Title: 宵市のしきたり / Customs of the Market
# The lanterns of the dusk market come when they are called, credit is due at the end of the month, and somebody puts a price on a name.

number edge = right + 130
number outside = left + -130
number brow = left + -120
place hills_twilight
music HOME_yuu
curtain opens 90

: {暮藍|くれあい}の太陽は、山のふちに腰をおろしたまま、\n百年、そこをどかない。 / In Kureai the sun sat down on the edge of the hills\na hundred years ago, and has not got up since.
haru enters left worried-away 40
haru: じいちゃんの言ったとおりだ。……沈まねえ。 / Grandpa was right. …It doesn't set.
quiet
& haru leaves 30
place market_twilight fades
weather embers
lamp enters 240 390 1
lamplight enters 240 390 20
minori enters centre sly
minori: 宵市へようこそ。しきたり、その一。値段を聞くまえに、顔を見せること。 / Welcome to the Dusk Market, dears. Rule one: before you ask for the price, let me see your face.
haru enters offleft smile 1
& haru walks left 30
haru joy: おう！ / Sure!
minori sly-leans: あなたは、{現金}。 / You pay {cash}.
haru surprised: なんでだよ！？ / What? Why?
dangowish enters -215 366 10
minori sly: 目に『団子』って書いてある。 / Your eyes say "dumplings".
& dangowish leaves 10
kotori enters right smile
kotori: こんにちは。書庫の係の、ことりと申します。 / Good evening! Kotori, from the archive.
minori surprised: まあ。猫にも嘘のつけない顔。……{ツケ}、いくらでもどうぞ。 / Good gracious. That face couldn't lie to a cat. …{Unlimited credit}.
kotori joy: ほんとですか！？ / Really?!
minori smile-shows: お支払いは、{月末}ね。 / Payable at the {end of the month}.
kotori smile: はい！　……あの、月末って、いつですか？ / Of course! …When is that?
minori worried-shows: それがねえ。ひいばあさんの代から、待ってるんだけど。 / Well, that's just it. My great-grandmother was still waiting for it.
haru sly: ぜんぶツケで食えるじゃねえか。 / So it's all free.
minori sly-leans: だから、お顔を見るのよ。 / So I look at faces.
sound SE_028_Death
& lamplight leaves 8
curtain black40% 20
haru surprised: お、提灯が消えた。 / Hey, a lantern went out.
& minori leaves 20
haruomi enters centre calm 40
tomescall enters 200 40 14
haruomi: おやおや。……おトメさん、起きておくれ。お客さんだよ。 / Dear, dear. …Wake up, Tome. We have guests.
quiet
wait 20
tomescall moves 240 390 40
sound SE_027_SpecialGo
& tome enters 240 392 20
& lamplight enters 240 390 30
& tomescall leaves 20
curtain opens 40
kotori joy: 点いた！ / It lit up!
haruomi smile: 灯りはね、名前を呼ぶと来るんだよ。おまえさんたちと、おんなじだ。 / A light comes when you call it. Just like you and me.
quiet
picture stays
tome leaves 1
lamplight leaves 1
lamp leaves 1
kotori leaves 1
namelamps enters 10 322 1
haruomi enters -440 smile-points 1
haru enters edge surprised 1
picture fades 40
haruomi smile-points: この通りに、百灯。みんな、ここに住んでいた人の名前だよ。 / There are a hundred on this street. Each has the name of someone who lived here.
haru smile: 百人、ぜんぶ覚えてんのか！ / And you know them all?
haruomi smile: 九十九までは、すらすらとね。 / The first ninety-nine come easily.
& haru leaves 20
kotori enters edge smile 20
kotori smile: じゃあ、百人めは、思い出すのがたいへんなんですね。 / So the hundredth is hard to remember?
quiet
picture stays
kotori leaves 1
namelamps leaves 1
haruomi enters -400 smile 1
kinuout enters 380 290 1
lights up 1
camera 1.2 0 90 1
picture fades 50
fifty enters -50 250 30
haruomi smile-closed: いいや。もったいないから、さいごに、ゆっくり呼ぶんだ。 / Oh, no. I save it for last. I like to take my time over it.
quiet
wait 50
fifty leaves 20
kinuscall enters -190 230 20
wait 20
kinuscall moves 380 290 80
sound SE_027_SpecialGo
& kinuscall leaves 20
kinulight enters 380 290 40
kinuout leaves 1
haruomi smile-closed
wait 110
picture stays
kinulight leaves 1
haruomi leaves 1
camera 1 0 0 1
namelamps enters 0 322 1
haru enters outside calm 1
kotori enters edge calm 1
picture fades 40
pricetags enters 0 900 1
sound SE_015_CardSet
& pricetags moves 0 -900 90
wait 24
sound SE_015_CardSet
namesgone enters 0 322 10
& namelamps leaves 6
forehead enters brow 800 1
& forehead moves brow 336 16
wait 20
sound SE_015_CardSet
wait 20
haru surprised: うわっ！　なんだ、空から……{値札}！？ / Whoa! What's coming down… {price tags}?!
kotori surprised: 提灯にも、屋根にも！　陽さん、おでこにも！ / On the lanterns! On the roofs! Haru, on your forehead!
pricetags leaves 1
haru: いくらだ！？ / How much?!
kotori worried-leans: ……三文です。 / …Three mon.
haru worried: 団子といっしょか……。 / Same as a dumpling…
quiet
picture stays
haru leaves 1
kotori leaves 1
forehead leaves 1
namesgone leaves 1
haruomi enters -400 smile 1
kinulight enters 380 290 1
camera 1.2 0 90 1
picture fades 40
wait 30
kinutag enters 380 900 1
kinutag moves 380 196 30
sound SE_015_CardSet
wait 20
sound SE_028_Death
kinuout enters 380 290 1
kinulight leaves 40
haruomi calm
wait 40
haruomi calm: おや。いちばん奥の灯りにも、ついてしまったね。 / Ah. There's one on my last lamp, too.
music off 60
: 老人は、口をひらいた。\nいつものように、ゆっくりと。 / The old man opened his mouth to call.\nSlowly, as he always did.
quiet
kinunocall enters -60 250 40
wait 130
haruomi worried: ……こまったね。 / …How awkward.
kinunocall leaves 20
fiftylost enters -50 250 20
haruomi smile: 五十年、いっしょに暮らした人なんだが。 / We were married for fifty years.
quiet
wait 70
fiftylost leaves 50
haruomi calm-away
wait 30
haruomi leaves 60
wait 40
picture stays
camera 1 0 0 1
kinuout enters 350 330 1
kinutag enters 340 236 1
haru enters left serious 1
minori enters centre serious 1
picture fades 40
minori: ……いまの、見た？ / …Did you see that?
haru: ああ。 / Yeah.
minori serious-leans: 私の市で、だれかが、{あの人の名前}に値をつけた。 / Somebody in my market has put a price on {her name}.
quiet
wait 30
sound SE_004_Tap
minori sly-shows: ……{高くつくわよ}。 / …That is going to be {expensive}.
curtain black 40
