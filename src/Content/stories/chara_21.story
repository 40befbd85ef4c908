# Title: 何ごともなかった日 / Nothing Happened
# Saku writes down only what did not happen. The narrator's lines are his, and none of them is true: his book shows what does happen, crossed out. One volume is worn.

shake spill random 8 4 16
shake strokes random 7 5 60
number pier = left + -200
number beside = left + 125
number between = left + -20
number wave = right + 190
number margin = right + 330
place room_twilight
table enters 540 -430 1
bookrest enters 115 -330 1
blankbook enters 115 70 1
saku enters -500 calm-points 1
sakubrush enters -130 80 1
curtain opens 90

binderbag enters offright -130 1
bindergrips enters offright 20 1
& bindergrips moves 540 20 40
binderbag moves 540 -130 40
saku surprised-points
bindergrips moves offright 20 30
saku calm-points
& sakubrush shakes strokes
nobinder enters 115 70 30
blankbook leaves 1
struck enters 250 60 10
: 『この日、綴り手は来なかった』 / "On this day the binder did not come."
sakubrush leaves 1
saku smile: やあ、綴り手どの。ちょうど、書き出したところだ。 / Ah, binder. I had just begun.
saku calm-shows: 私が書くのは、起きなかったことだけでね。起きたことは、だれかが書いてくれる。 / I write down only what did not happen. What did is always taken care of.
& binderbag leaves 20
tea enters 540 -135 30
quiet
saku calm-points
sakubrush enters -130 80 1
struck leaves 1
notea enters 115 70 30
nobinder leaves 1
struck enters 250 60 10
: 『史官は、茶も出さなかった』 / "The historian did not even offer tea."
sakubrush leaves 1
saku calm: 砂糖は？ / Sugar?
bindertakes enters offright 130 1
bindertakes moves 540 210 24
sugar enters 490 120 10
sugar moves 500 -30 50
& bindertakes moves offright 130 24
& sugar leaves 8
saku calm-points
sakubrush enters -130 80 1
struck leaves 1
nosugar enters 115 70 30
notea leaves 1
struck enters 250 60 10
: 『綴り手は、四つも入れなかった』 / "The binder did not take four lumps."
sakubrush leaves 1
saku surprised-leans: ……四つ。 / …Four.
quiet
& saku shakes spill
sound SE_304_HitInk
tea leaves 1
soaked enters 480 -160 1
wait 40
saku calm-points
sakubrush enters -130 80 1
struck leaves 1
nospill enters 115 70 30
nosugar leaves 1
struck enters 250 60 10
: 『茶は、原稿にこぼれなかった』 / "No tea was spilt on the manuscript."
sakubrush leaves 1
quiet
saku worried
wait 50
& nospill leaves 40
& struck leaves 40
& bookrest leaves 40
& soaked leaves 40
saku smile: 実に、便利だろう。 / You see how practical it is.
saku smile-away: 棚のものは、好きに見たまえ。起きなかった{戦|いくさ}。焼けなかった都。そっちは『にじみのいない国』。退屈だよ。 / Do look round. Wars that weren't fought. Towns that didn't burn. That's "A Land without Blots". Don't. Nothing happens in it.
& volume enters 500 -30 30
: 一冊だけ、背がすり切れていた。 / One volume had a very worn spine.
saku surprised: ああ、それは―― / Ah, that one is—
quiet
effect sepia 60
picture stays
volume leaves 1
table leaves 1
saku leaves 1
page enters margin 0 1
place harbour_twilight
picture fades 60
sailboat enters 230 -170 30
lady enters beside -145 30
saku enters pier calm-away 40
wait 40
: 『渡し場で、朔は、彼女の名を呼んだ』 / "At the ferry Saku called her name."
quiet
wait 30
lady leaves 10
ladylaughs enters beside -145 10
& sailboat moves offright -140 200
paleheart enters between 330 20
wait 20
: 『彼女はふり返って、笑った。\n二人は、船を一本、遅らせた』 / "She turned round, and laughed.\nThey took the next boat instead."
quiet
wait 90
picture stays
saku leaves 1
paleheart leaves 1
ladylaughs leaves 1
sailboat leaves 1
page leaves 1
place room_twilight
table enters 200 -430 1
saku enters -500 calm 1
picture fades 60
effect off 60
wait 30
saku: ……起きなかったことだけを書く、と言ったろう。 / …I did say that I write only what did not happen.
quiet
wait 40
picture stays
table leaves 1
saku leaves 1
place harbour_twilight
ladyaboard enters 180 -150 1
saku enters pier calm-away 1
picture fades 60
& ladyaboard moves offright -120 240
wait 170
picture stays
saku leaves 1
ladyaboard leaves 1
place room_twilight
table enters 200 -430 1
saku enters -500 calm 1
picture fades 60
& volumes enters 200 -176 40
family enters 200 190 30
saku smile: 三十二巻まである。娘は、口が悪い。私の茶を、泥水と呼ぶ。 / It runs to thirty-two volumes. There's a daughter. Dreadful tongue. She calls my tea "mud".
quiet
& family leaves 20
& volumes leaves 20
table leaves 20
place records_twilight fades
saku calm-points: 棚は、もうひとつあってね。起きたこと。起きなかったこと。……それから、あれだ。 / There's one more shelf. What happened. What did not. …And that.
: その棚には、何もなかった。 / That shelf was empty.
duster enters 60 -50 20
& duster moves 420 -50 50
saku calm: 何を置くつもりだったのか、だれも覚えていない。だが、拭いてはいるよ。念のため。 / Nobody remembers what it was for. I dust it, just in case.
quiet
& duster leaves 20
binderoffers enters offright -150 1
& tea enters offright -70 1
& binderoffers moves 280 -178 50
tea moves 230 -98 50
binderoffers moves offright -178 40
sound SE_015_CardSet
music HOME_yuu
: 『綴り手は、そこに湯のみを置かなかった』 / "The binder did not put a teacup on it."
saku surprised
quiet
wait 40
saku smile: ……記録しておこう。 / …I shall make a note of that.
quiet
picture stays
tea leaves 1
place room_twilight
table enters 540 -430 1
bookrest enters 115 -330 1
blankbook enters 115 70 1
picture fades 60
binderwaves enters wave below 1
binderwaves moves wave -30 30
saku smile-points
sakubrush enters -130 80 1
& sakubrush shakes strokes
nobinder enters 115 70 30
struck enters 250 60 10
: 『二人は、また会う約束をしなかった』 / "They did not agree to meet again."
curtain black 120
