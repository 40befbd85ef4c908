# Title: 仕上がりは朝 / Ready in the Morning
# Jin mends the binder's shadow. On his rail hang the ones that nobody has fetched, and one of them he cut himself.

place wall_night
music HOME_yoru
oldshadow enters 290 -20 1
jin enters -360 serious 1
curtain opens

jin serious-points: まっすぐ立て。……あんたじゃない。後ろのやつだ。 / Stand up straight. …Not you. The one behind you.
jin serious-leans: ひどい裾だな。どこを引きずってきた。 / Look at that hem. Where have you been dragging it?
: 港、棚田、市場、橋、塔。 / Harbour, rice fields, market, bridge, tower.
jin calm: 暮藍へ行くと、影は伸びる。こっちへ戻ると、たるむ。膝が出るんだ、旅の影は。 / They stretch in Kureai. Then you come back here, and they bag at the knees. Travellers. Always the same.
& morningslip enters 0 200 20
jin sly: 仕上がりは朝だ。うちは、納期に遅れたことがない。 / It'll be ready in the morning. I've never missed a deadline in my life.
quiet
& oldshadow leaves 30
moonwindow enters 400 200 40
: 夜渡に、朝が来たことはない。 / Yowatari has never had a morning.
quiet
wait 20
& morningslip leaves 30
moonwindow leaves 30
shadows enters 285 190 40
wait 20
: 壁ぎわに、仕上がった影が下がっていた。\nずらりと、奥のほうまで。 / Finished shadows hung along the wall, rail after rail.
jin calm-points: 取りに来ない分だ。{飛脚|ひきゃく}。踊り子。そっちの二枚は、同じ猫。 / Not collected. A runner. A dancer. Those two are the same cat.
jin calm: 猫は、朝を待たない。二枚めを作らせて、それも置いていった。 / Cats don't wait for the morning. It ordered another, and left that here as well.
quiet
& shadows moves 205 190 24
& shadows leaves 24
hatman enters offright 0 1
hatman moves 400 0 70
: いちばん端に、帽子を持った男の影があった。\n{埃|ほこり}ひとつ、ついていない。 / At the very end hung the shadow of a man with his hat in his hand. There wasn't a speck of dust on it.
jin serious: 触るな。 / Don't touch.
music off 60
quiet
wait 70
jin calm-away: ……俺は、繕うのが仕事だ。切るのは、めったにやらん。 / …I mend. I hardly ever cut.
quiet
& effect sepia 50
jin leaves 1
hatman leaves 1
place hall_night fades
emptyshoes enters 190 30 1
hatcast enters 40 -135 40
jin: 亭主が死んで、影だけ、玄関に残った。出かけるところの形でな。 / A man had died. His shadow stayed behind, in the hall. Just going out.
quiet
widow enters offright 170 1
widow moves 240 170 60
widow leaves 1
widowsteps enters 40 140 1
wait 20
jin: 女房は、出入りのたびに、またぐ。もう切ってくれ、捨ててくれ、と。 / His wife had to step over it each time she came home. Cut it off, she said. Throw it away.
quiet
widowsteps leaves 1
widow enters -130 150 1
widow moves -300 170 30
cutoff enters 30 324 20
wait 60
jincuts enters offright -100 1
jincuts moves 540 -100 60
cutoff leaves 20
sound SE_306_Swing
hatcast moves -70 -175 40
wait 30
& jincuts leaves 30
hatcast leaves 30
wait 30
emptyshoes leaves 1
widow leaves 1
place wall_night fades
& effect off 50
jin enters -360 calm-away 30
hatman enters 400 0 30
claimslip enters 300 -86 30
: 札の日付は、九年前だった。 / The ticket was nine years old.
quiet
wait 50
morningword enters -10 300 20
jin calm-closed: ……『仕上がりは朝だ』と、言ってある。 / …I told her it would be ready in the morning.
quiet
wait 90
& morningword leaves 30
& claimslip leaves 30
hatman leaves 30
sound SE_306_Swing
myshadow enters 290 -50 30
music HOME_yoru
jin serious: できたぞ。歩いてみろ。 / Yours is done. Walk up and down.
quiet
& sound SE_026_Move 80
myshadow moves 480 -50 50
myshadow moves 290 -50 50
: 影は、見ちがえるようだった。\n背すじが、あなたよりも伸びている。 / You'd hardly have known your own shadow.\nIt stood a good deal straighter than you.
jin sly-leans: そっちは直した。あとは、あんたが合わせろ。 / That's the shadow seen to. The rest is up to you.
curtain black
