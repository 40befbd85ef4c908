# Title: 具で話す / It's All in the Filling
# Daichi and his father on the terrace above haven't spoken for three years. They send each other rice balls.

shake tug down 14 6 50
place terrace_day
music HOME_hiru
curtain opens

daichi enters -130 joy
daichi joy-shows: おう、綴り手さん！　話は、食ってからだ。腹が減っては、な！ / Binder! Eat first, talk later. Never on an empty stomach!
quiet
hamper enters 330 1300 1
sound SE_015_CardSet
hamper moves 330 340 70
: 上の田んぼから、籠が綱で下りてきた。\nにぎり飯が、ひとつ。 / A basket came down on a rope from the terrace above.\nThere was one rice ball in it.
daichi serious: ……親父からだ。三年、口をきいてねえ。 / …That's from my dad. We haven't spoken for three years.
daichi: 言いたいことは、具に入れる。 / If we've something to say, we put it in the rice.
& plum enters 330 60 20
: 梅干しだった。種が、二つ入っていた。 / It was a pickled plum. With two stones in it.
daichi surprised-leans: 種、二つ！　『まだ怒ってる。おまえの顔も見た』だ！ / Two stones! "I'm still angry. And I can see you from here."
plum leaves 15
& salmon enters 330 60 20
daichi serious: こっちは{鮭|さけ}だ。腹の、いいとこ。『悪かった』。……よし、上げろ！ / Right. Salmon, the best bit. "I'm sorry." …Haul it up!
quiet
& salmon moves 330 1000 50
sound SE_015_CardSet
hamper moves 330 1300 50
salmon leaves 1
wait 40
sound SE_015_CardSet
hamper moves 330 340 40
fishskin enters 330 60 15
: 籠は、すぐに戻ってきた。\n鮭の、皮だけ入っていた。 / The basket came straight back.\nIn the rice was the salmon's skin.
daichi worried: 食いやがった……。『うまかった。許さん』だ。 / He ate it. …"Delicious. No."
quiet
& fishskin leaves 20
hamper moves 330 1300 40
seedjar enters 330 -90 20
& camera 1.2 100 -20 60
daichi worried-closed: なにをしたかって？　……{種籾|たねもみ}を、食っちまったんだ。 / What did I do? …I ate the seed rice.
daichi worried: 腹が減っててよ。甕の底に、ひい爺さんの代からのが、大事にとってあってさ。 / I was hungry. It was at the bottom of a jar. They'd been saving it since my great-grandad.
daichi surprised: 『いい日が来たら{蒔|ま}け』って。来ねえから、炊いたんだよ！ / "To be sown when the right day comes." It didn't come! So I cooked it!
daichi calm-sits: ……うまかったなあ。 / …It was so good.
wait 40
& camera 1 0 0 40
seedjar leaves 20
sound SE_015_CardSet
hamper moves 330 340 70
: また、籠が下りてきた。 / The basket came down again.
daichi serious-away: 綴り手さん、割ってくれ。おれは、見られねえ。 / You open it, binder. I can't look.
music off 30
quiet
& camera 1.3 150 20 60
wait 40
plainrice enters 330 60 30
bindertakes enters offright 80 1
bindertakes moves 540 80 30
: 何も、入っていなかった。 / There was nothing in it.
daichi surprised: 何も？ / Nothing?
quiet
wait 40
& bindertakes moves offright 80 30
plainrice leaves 20
wait 20
: 大地は、ひとくち食べた。 / Daichi took a bite.
daichi worried: ……塩だけだ。 / …Just salt.
quiet
wait 70
daichi calm: うちで塩むすびは、熱を出した子に、にぎるんだ。 / At our house you get those when you're little, and ill.
quiet
wait 60
music HOME_hiru
& camera 1 0 0 30
bindertakes moves 540 350 30
daichi joy: 綱を持っててくれ！　行ってくる！ / Mind the rope! I'm going up!
quiet
daichi walks 330 30
daichi steps 0 60 20
& hamper shakes tug
& bindertakes shakes tug
sound SE_302_HitBlow
wait 20
daichi steps 0 1400 90
& hamper shakes tug
wait 20
: 上の段で、だれかが叫んだ。\n『重い！』 / On the terrace above somebody shouted:\n"You weigh a ton!"
quiet
& bindertakes moves offright 350 30
daichi leaves 1
hamper moves 330 1300 30
: 三年ぶりの、会話だった。 / It was the first word in three years.
quiet
riceballs enters 330 1190 1
sound SE_015_CardSet
& riceballs moves 330 -80 80
hamper moves 330 340 80
wait 60
curtain black
