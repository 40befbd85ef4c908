# Title: 土が乾いたら / When the Soil Feels Dry
# Shion examines the binder the only way he knows. He grows a flower that opens in the morning; his great-grandfather once left a note.

place drawers_night
music HOME_yoru
table enters 200 -430 1
shion enters -300 calm 1
curtain opens

shion smile-points: どうぞ、日当たりのいい席へ。……失礼。この国には、なかったですね。 / Do sit on the sunny side. …I beg your pardon. We haven't got one.
binderoffers enters offright -110 1
& binderoffers moves 220 -120 40
shion calm-leans: 葉を見せてください。……手、でしたね。 / Let me see your leaves. …Hands. Quite so.
& youdroop enters 330 270 24
shion serious: 乾いている。最後に水をやったのは？ / Dry. When were you last watered?
quiet
& youdroop leaves 16
shion calm-points
can enters 134 below 1
can turns
can enters 134 84 10
sound SE_306_Swing
splash enters 250 -60 8
wait 40
: 答える前に、かけられた。 / Before you could answer, he had done it.
& can leaves 20
& splash leaves 20
& binderoffers moves offright -110 30
shion smile: 濡れると、よく育ちますから。 / Rain makes things grow.
& bootpot enters 200 -50 30
shion serious-leans: 根は？　……足。冷えている。鉢が小さいのでは。 / And the roots? …Feet. Cold. I'd say the pot's too small.
: 靴は、たしかに小さかった。 / Your shoes did pinch, now that he said it.
bootpot leaves 20
binderoffers moves 250 -130 24
shion calm-points
dose enters 146 -46 20
wait 30
shion calm: お薬です。朝に一本、寝る前に二本。朝のぶんは、戸棚にしまってください。みなさん、そうしています。 / Your medicine. Two before bed, one in the morning. Put the morning ones in the cupboard. Everybody does.
quiet
picture stays
shion leaves 1
table leaves 1
dose leaves 1
binderoffers leaves 1
place field_night
homes enters 0 100 1
onemorning enters -212 -36 1
picture fades 40
wait 20
onemorning moves -384 156 60
: 夜渡の戸棚は、どこの家も、\n朝の薬でいっぱいだった。 / Every cupboard in Yowatari is full of morning medicine.
quiet
picture stays
homes leaves 1
onemorning leaves 1
place drawers_night
table enters 200 -430 1
binderoffers enters 250 -130 1
directions enters 210 60 1
shion enters -300 serious-points 1
picture fades 40
shion serious-points: 説明書きは、声に出して読みます。置いて帰っては、いけない。曾祖父の代からの決まりです。 / And I read you the directions. One doesn't just leave a note. My great-grandfather was very strict about that.
& directions leaves 20
& binderoffers moves offright -130 30
shion calm-away: 理由は、だれも知りません。曾祖父は、聞かれると、庭に出たそうです。 / We never learnt why. When people asked, he'd go out into the garden.
quiet
wait 40
youdroop enters 330 270 30
shion worried-leans: ……おかしいな。虫も、カビも、ついていない。 / …How odd. No greenfly. No mildew.
shion: それなのに、しおれている。 / And yet you droop.
quiet
wait 50
shion worried-blush: ……困りました。草なら、ここで、わかるのですが。 / …This is awkward. If you were a fern, I'd know what to do.
quiet
youdroop leaves 20
shion walks offleft 60
picture stays
place backroom_night
picture fades 50
shion enters -290 calm-shows 20
shion walks 60 90
& shion calm
glory enters 210 -96 14
& shion walks -470 70
: 奥の部屋に、通された。\n紫苑は、店から鉢をひとつ、抱えてきた。 / He had shown you into the room behind the shop,\nand now he carried in a flowerpot.
& openglory enters 50 307 30
shion calm: {朝顔|あさがお}です。四年、つぼみのまま。 / A morning glory. It's been in bud for four years.
shion steps 0 -90 15
shion calm-sits: ひとりで待つと、長いので。……その。もし、お暇なら。 / It's rather a long wait for one. So… if you aren't busy.
quiet
openglory leaves 20
binderbag enters offright -100 1
binderbag moves 424 -100 50
music off 60
& camera 1.13 -15 30 130
wait 50
shake stir random 3 8 50
glory shakes stir
wait 40
kettle enters -16 -120 30
wait 30
: 咲かなかった。\n薬缶が鳴っても、二人とも、立たなかった。 / It didn't open.\nThe kettle sang, and neither of you got up.
quiet
& kettle leaves 30
camera 1 0 0 40
youstand enters -80 285 30
wait 40
shion steps 0 90 15
shion surprised-leans: おや。……葉が、上がっていますよ。 / Oh. …Your leaves have come up.
shion smile: 肩、でしたね。 / Shoulders. Quite so.
quiet
wait 60
youstand leaves 20
music HOME_yoru
& nodose enters -90 285 20
shion smile: では、お薬はなしで。土が乾いたら、またどうぞ。 / No medicine, then. Come back when the soil feels dry.
quiet
nodose leaves 20
binderbag leaves 20
binderwaves enters 540 below 1
binderwaves moves 540 10 30
shion smile-closed
wait 60
curtain black 90
