# Title: だぶり / Doubles
# Touma owns more than two thousand snowflakes, and has a collector's sorrow.

place snowgate_night
weather snow
music HOME_yoru
touma enters -200 serious
curtain opens

touma serious: 通さない。すまな……ああ、綴り手どのか。これは、通す。 / You shall not pass. Sor— ah, binder, it's you. You shall.
touma calm-leans: 見せたいものがある。息は、止めてくれ。 / I want to show you something. Please don't breathe.
quiet
sound SE_059_gacha_cardopen
icedrawer enters 0 below 1
icedrawer moves 0 -110 40
: 氷の引き出しに、雪のひとひらが並んでいた。\n一枚ずつ、名札がついている。 / Snowflakes lay in drawers of ice, each with a label.
touma smile: 一番、『星』。二番、『歯車』。三番、『母の字』。 / Number 1: "Star". Number 2: "Cogwheel". Number 3: "Mother's Handwriting".
& captainflake enters 300 220 20
: 二百六番、『隊長のご機嫌』。\nとても、とがっていた。 / Number 206 was "The Captain's Mood".\nIt had a great many points.
& captainflake leaves 20
touma calm: 二千三百枚と、少し。もし日が照ったら、全部溶ける。だから、日は通さない。 / Two thousand three hundred, and a few. If the sun came up they'd melt. So it shall not pass, either.
: すまないな、とは言わなかった。 / He didn't say sorry.
quiet
icedrawer moves 0 below 40
touma walks -380 30
touma worried: ……だが、困ったことがあってな。 / …There is one difficulty, though.
& nodouble enters 220 240 30
touma: だぶらないのだ。一枚も。 / I never get a double.
: それが、困りごとらしい。 / That seemed to be the difficulty.
nodouble leaves 10
& theyswap enters 200 230 30
touma calm: 物を集める者は、だぶったら取り替えるだろう。石でも、{独楽|こま}でも。……人と。 / When people collect things, they swap their doubles. Stones. Spinning tops. …With each other.
theyswap leaves 10
& nobodyswaps enters 220 240 30
touma worried: 俺は十一年、同じものが出ない。だから、だれとも、取り替えたことがない。 / In eleven years I haven't found two alike. So I've never swapped with anybody.
quiet
wait 40
nobodyswaps leaves 20
binderoffers enters offright 100 1
binderoffers moves 440 80 40
yoursonhand enters 330 620 1
yoursonhand moves 410 380 60
yoursonhand moves 400 110 60
: あなたの手のひらに、雪がひとつ降りた。 / A snowflake settled on your palm.
touma serious-leans: 動くな。 / Don't move.
quiet
& camera 1.06 10 30 50
wait 50
touma surprised-points
hisonhand enters -50 80 20
wait 40
touma surprised-points: ……七番だ。 / …That's number 7.
& aredouble enters 30 306 20
touma joy-points: 角が六つ。右の先が、欠けて……七番だ！　うちの七番と、同じだ！ / Six points, the right one chipped… It's number 7! It's my number 7!
: 欠けていたのは、左だった。\nあなたは、大きくうなずいた。 / It was the left one.\nYou nodded as hard as you could.
& aredouble leaves 20
touma smile-blush-points: ……だぶったな。 / …A double.
touma smile-blush-points: その。よければ、なのだが。 / I say. If you wouldn't mind.
quiet
& hisonhand moves 150 240 40
yoursonhand moves 160 20 40
& hisonhand moves 400 110 40
yoursonhand moves -50 80 40
wait 70
& hisonhand leaves 24
& yoursonhand leaves 24
& drop enters -40 66 24
drop2 enters 400 100 24
: 取り替えた。\n二枚とも、すぐに溶けた。 / So you swapped.\nBoth of them melted at once.
quiet
wait 50
drop leaves 1
drop2 leaves 1
touma smile
binderoffers moves offright 80 30
camera 1 0 0 40
touma smile: ……いい取引だった。 / …A pleasure doing business.
& camera 1.35 -30 60 90
touma serious: 通ってよし。 / You may pass.
curtain black 90
