# Title: 具で話す / It's All in the Filling
# Daichi and his father on the terrace above haven't spoken for three years, since he ate the seed rice. They send each other rice balls.

shake tug down 14 6 50
place terrace_day
upper enters 500 -150 1
crane enters 336 345 1
music HOME_hiru
curtain opens

daichi enters -320 joy
daichi joy-shows: おう、綴り手さん！　話は、食ってからだ。腹が減っては、な！ / Binder! Eat first, talk later. Never on an empty stomach!
quiet
dad enters 540 60 1
& dad moves 540 352 40
hamper enters 270 800 1
plum enters 270 415 1
wait 40
sound SE_015_CardSet
& plum moves 270 -45 70
hamper moves 270 340 70
: 上の田んぼから、籠が綱で下りてきた。\nにぎり飯が、ひとつ。 / A basket came down on a rope from the terrace above.\nThere was one rice ball in it.
& nowords enters 72 290 20
daichi serious: ……親父からだ。三年、口をきいてねえ。 / …That's from my dad. We haven't spoken for three years.
& nowords leaves 20
daichi: 言いたいことは、具に入れる。 / If we've something to say, we put it in the rice.
& camera 1.6 200 -30 40
: 梅干しだった。種が、二つ入っていた。 / It was a pickled plum. With two stones in it.
& camera 1 0 0 40
daichi surprised-leans: 種、二つ！　『まだ怒ってる。おまえの顔も見た』だ！ / Two stones! "I'm still angry. And I can see you from here."
plum leaves 15
& salmonfill enters -317 -33 8
& sorry enters 108 268 20
daichi worried-closed-shows: こっちは{鮭|さけ}だ。腹の、いいとこ。『悪かった』。……よし、上げろ！ / Right. Salmon, the best bit. "I'm sorry." …Haul it up!
quiet
sorry leaves 14
& daichi walks -60 40
salmonfill moves -57 -33 40
salmonfill leaves 1
salmongift enters -57 8 1
& daichi worried-points
salmongift moves 270 -45 20
salmon enters 270 -45 1
salmongift leaves 1
daichi worried
& daichi walks -320 40
sound SE_015_CardSet
& salmon moves 270 415 60
hamper moves 270 800 60
& salmon leaves 10
& daichi surprised
dadeats enters 540 364 1
dad leaves 1
wait 80
dad enters 540 352 1
dadeats leaves 1
fishskin enters 270 415 10
sound SE_015_CardSet
& fishskin moves 270 -45 40
hamper moves 270 340 40
& camera 1.6 200 -30 40
: 籠は、すぐに戻ってきた。\n鮭の、骨と皮だけ入っていた。 / The basket came straight back.\nIn the rice were the salmon's skin and bones.
& camera 1 0 0 40
& notsorry enters 108 268 20
daichi worried: 食いやがった……。『うまかった。許さん』だ。 / He ate it. …"Delicious. No."
quiet
& notsorry leaves 14
fishskin leaves 20
& hamper moves 270 800 40
seedsaved enters 150 210 20
daichi worried: なにをしたかって？　……うちの甕に、{種籾|たねもみ}があってな。ひい爺さんの代から、とってあった。 / What did I do? …We had a jar of seed rice. They'd been saving it since my great-grandad.
daichi: 『いい日が来たら{蒔|ま}け』って。 / "To be sown when the right day comes."
seedsaved leaves 10
& seedeaten enters 150 210 10
daichi surprised: 来ねえから、炊いて、食っちまったんだよ！ / It didn't come! So I cooked it, and I ate it!
daichi calm-sits: ……うまかったなあ。 / …It was so good.
quiet
seedeaten leaves 20
dadsoft enters 540 352 1
dad leaves 1
daichi worried-closed-sits
wait 80
dadsoft moves 540 60 30
wait 30
dadsoft moves 540 352 30
plainrice enters 270 415 10
sound SE_015_CardSet
& plainrice moves 270 -45 70
hamper moves 270 340 70
: また、籠が下りてきた。 / The basket came down again.
daichi serious-away: 綴り手さん、割ってくれ。おれは、見られねえ。 / You open it, binder. I can't look.
music off 30
quiet
binderoffers enters offright -40 1
binderoffers moves 400 -40 30
plainrice leaves 8
& nofilling enters 230 20 8
& camera 1.4 130 20 40
wait 40
: 何も、入っていなかった。 / There was nothing in it.
daichi surprised: 何も？ / Nothing?
quiet
nofilling leaves 10
& binderoffers moves offright -40 30
& camera 1 0 0 40
daichi calm-shows
wait 30
: 大地は、ひとくち食べた。 / Daichi took a bite.
daichi worried: ……塩だけだ。 / …Just salt.
quiet
dadsoft moves 540 60 30
fever enters 215 160 40
wait 60
daichi calm: うちで塩むすびは、熱を出した子に、にぎるんだ。 / At our house you get those when you're little, and ill.
quiet
wait 100
fever leaves 30
dadsoft moves 540 352 30
music HOME_hiru
daichi joy: 下から押してくれ！　行ってくる！ / Give me a push, will you? I'm going up!
quiet
hamper moves 270 800 40
hamper leaves 1
bighamper enters 270 900 1
sound SE_015_CardSet
bighamper moves 270 252 50
daichi walks 262 40
hauled enters 270 252 8
& daichi leaves 8
bighamper leaves 1
binderoffers enters offright -376 1
binderoffers moves 400 -376 24
dadpulls enters 540 352 1
dadsoft leaves 1
sound SE_302_HitBlow
& hauled shakes tug
wait 30
hauled calms 1
& binderoffers moves 400 -206 50
hauled moves 270 422 50
: 上の段で、だれかが叫んだ。\n『重い！』 / On the terrace above somebody shouted:\n"You weigh a ton!"
quiet
& binderoffers moves offright -206 30
hauled moves 270 590 50
binderoffers leaves 1
& hauled leaves 20
& dadpulls leaves 20
eating enters 540 355 20
& camera 1.5 390 240 50
wait 60
: 三年ぶりの、会話だった。 / It was the first word in three years.
quiet
wait 70
camera 1 0 0 40
hamper enters 270 800 1
yours enters 270 415 1
sound SE_015_CardSet
& yours moves 270 -45 70
hamper moves 270 340 70
binderoffers enters offright -60 1
binderoffers moves 410 -60 30
yours leaves 6
& yourshand enters 250 10 6
wait 10
& yourshand moves 250 110 40
binderoffers moves 410 40 40
wait 60
curtain black
