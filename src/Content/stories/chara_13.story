# Title: だぶり / Doubles
# Touma owns more than two thousand snowflakes, and has a collector's sorrow.

place hills_night
weather snow
music HOME_yoru
curtain opens

touma enters -200 serious
touma: 通さない。すまな……ああ、綴り手どのか。これは、通す。 / You shall not pass. Sor— ah, binder, it's you. You shall.
touma calm: 見せたいものがある。息は、止めてくれ。 / I want to show you something. Please don't breathe.
quiet
sound SE_059_gacha_cardopen
wait 20
: 氷の引き出しに、雪のひとひらが並んでいた。\n一枚ずつ、名札がついている。 / Snowflakes lay in drawers of ice, each with a label.
touma smile: 一番、『星』。二番、『歯車』。三番、『母の字』。 / Number 1: "Star". Number 2: "Cogwheel". Number 3: "Mother's Handwriting".
: 二百六番、『隊長のご機嫌』。\nとても、とがっていた。 / Number 206 was "The Captain's Mood".\nIt had a great many points.
touma calm: 二千三百枚と、少し。もし日が照ったら、全部溶ける。だから、日は通さない。 / Two thousand three hundred, and a few. If the sun came up they'd melt. So it shall not pass, either.
: すまないな、とは言わなかった。 / He didn't say sorry.
touma worried: ……だが、困ったことがあってな。 / …There is one difficulty, though.
touma: だぶらないのだ。一枚も。 / I never get a double.
: それが、困りごとらしい。 / That seemed to be the difficulty.
touma calm: 物を集める者は、だぶったら取り替えるだろう。石でも、{独楽|こま}でも。……人と。 / When people collect things, they swap their doubles. Stones. Spinning tops. …With each other.
touma: 俺は十一年、同じものが出ない。だから、だれとも、取り替えたことがない。 / In eleven years I haven't found two alike. So I've never swapped with anybody.
quiet
wait 70
: あなたの{袖|そで}に、雪がひとつ降りた。 / A snowflake settled on your sleeve.
touma serious: 動くな。 / Don't move.
quiet
& camera 1.3 -200 60 50
wait 60
touma surprised: ……七番だ。 / …That's number 7.
touma: 角が六つ。右の先が、欠けて……七番だ！　うちの七番と、同じだ！ / Six points, the right one chipped… It's number 7! It's my number 7!
: 欠けていたのは、左だった。\nあなたは、大きくうなずいた。 / It was the left one.\nYou nodded as hard as you could.
touma smile-blush: ……だぶったな。 / …A double.
touma: その。よければ、なのだが。 / I say. If you wouldn't mind.
quiet
wait 40
: 取り替えた。\n二枚とも、すぐに溶けた。 / So you swapped.\nBoth of them melted at once.
quiet
wait 60
camera 1 0 0 40
touma smile: ……いい取引だった。 / …A pleasure doing business.
touma serious: 通ってよし。 / You may pass.
curtain black 90
