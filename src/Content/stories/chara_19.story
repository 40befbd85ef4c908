# Title: 具で話す / It's All in the Filling
# Daichi and his father on the terrace above haven't spoken for three years. They send each other rice balls.

place field_day
music HOME_hiru
curtain opens

daichi enters left joy
daichi: おう、綴り手さん！　話は、食ってからだ。腹が減っては、な！ / Binder! Eat first, talk later. Never on an empty stomach!
quiet
sound SE_015_CardSet
wait 30
: 上の田んぼから、籠が綱で下りてきた。\nにぎり飯が、ひとつ。 / A basket came down on a rope from the terrace above.\nThere was one rice ball in it.
daichi serious: ……親父からだ。三年、口をきいてねえ。 / …That's from my dad. We haven't spoken for three years.
daichi: 言いたいことは、具に入れる。 / If we've something to say, we put it in the rice.
: 梅干しだった。種が、二つ入っていた。 / It was a pickled plum. With two stones in it.
daichi surprised: 種、二つ！　『まだ怒ってる。おまえの顔も見た』だ！ / Two stones! "I'm still angry. And I can see you from here."
daichi serious: こっちは{鮭|さけ}だ。腹の、いいとこ。『悪かった』。……よし、上げろ！ / Right. Salmon, the best bit. "I'm sorry." …Haul it up!
quiet
sound SE_015_CardSet
wait 50
sound SE_015_CardSet
wait 20
: 籠は、すぐに戻ってきた。\n鮭の、皮だけ入っていた。 / The basket came straight back.\nIn the rice was the salmon's skin.
daichi worried: 食いやがった……。『うまかった。許さん』だ。 / He ate it. …"Delicious. No."
daichi: なにをしたかって？　……{種籾|たねもみ}を、食っちまったんだ。 / What did I do? …I ate the seed rice.
daichi: 腹が減っててよ。甕の底に、ひい爺さんの代からのが、大事にとってあってさ。 / I was hungry. It was at the bottom of a jar. They'd been saving it since my great-grandad.
daichi surprised: 『いい日が来たら{蒔|ま}け』って。来ねえから、炊いたんだよ！ / "To be sown when the right day comes." It didn't come! So I cooked it!
daichi calm: ……うまかったなあ。 / …It was so good.
quiet
wait 40
sound SE_015_CardSet
wait 30
: また、籠が下りてきた。 / The basket came down again.
daichi serious: 綴り手さん、割ってくれ。おれは、見られねえ。 / You open it, binder. I can't look.
music off 30
quiet
wait 50
: 何も、入っていなかった。 / There was nothing in it.
daichi surprised: 何も？ / Nothing?
quiet
wait 50
: 大地は、ひとくち食べた。 / Daichi took a bite.
daichi worried: ……塩だけだ。 / …Just salt.
quiet
wait 70
daichi calm: うちで塩むすびは、熱を出した子に、にぎるんだ。 / At our house you get those when you're little, and ill.
quiet
wait 60
music HOME_hiru
daichi joy: 綱を持っててくれ！　行ってくる！ / Mind the rope! I'm going up!
quiet
daichi steps 0 60 20
sound SE_302_HitBlow
wait 20
daichi steps 0 1400 90
wait 20
: 上の段で、だれかが叫んだ。\n『重い！』 / On the terrace above somebody shouted:\n"You weigh a ton!"
: 三年ぶりの、会話だった。 / It was the first word in three years.
curtain black
