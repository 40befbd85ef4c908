# Title: 手習い / Penmanship
# Rei, in a break that lasts as long as a cup of tea is warm, corrects the binder's handwriting. Nearly silent; what she doesn't say stands in docs/world.md.

place room_twilight
curtain opens 120

: 机に、湯のみが三つ。\nひとつは、小さい。 / There were three cups on the table.\nOne of them was small.
rei enters right serious 40
rei: 休憩は、茶が冷めるまでだ。……字を見る。 / I have until the tea is cold. …Let me see you write.
quiet
sound SE_015_CardSet
wait 50
: あなたは、自分の名前を書いた。 / You wrote your name.
rei: 払いが強い。もう一度。 / Too heavy on the last stroke. Again.
quiet
wait 50
rei: 肩が上がっている。もう一度。 / You're hunching. Again.
quiet
wait 50
rei: 今のは、いい。……猫が通ったのでなければ。 / That one is good. …Unless it was the cat.
: 猫だった。 / It was the cat.
rei calm: 背すじは、まっすぐ。紙に、顔を寄せるな。 / Sit up straight. And keep your face away from the paper.
: なぜ、と顔に出たらしい。 / Your face must have asked why.
quiet
rei calm-closed
wait 90
rei calm: ……墨は、水に弱い。 / …Ink runs when it gets wet.
rei serious: もう一度。 / Again.
quiet
wait 60
: 七枚で、紙がなくなった。\nあなたは、自分の本を開いて、筆をおろし―― / After the seventh sheet there was no more paper.\nYou opened your own book, and put the brush to—
quiet
sound SE_302_HitBlow
rei surprised
wait 40
: 玲の手が、頁をふさいでいた。 / Her hand lay on the page.
quiet
wait 60
rei worried: ……みな、そこで、その本を開く。 / …They all do that.
: みな？ / They?
rei serious: ……習う者は、だ。 / …Pupils.
: あなたは、筆をさしだした。\nお手本が、まだだった。 / You held out the brush. You hadn't seen her write yet.
rei calm: 私は、いい。 / No.
quiet
wait 50
: さしだしたままでいた。 / You went on holding it out.
quiet
wait 60
& camera 1.2 150 60 120
wait 90
: 玲は一行だけ書いて、すぐに伏せた。 / She wrote one line, and turned it face down.
rei calm: 手紙の、書き出しだ。そこまでは、毎年書ける。 / It's how a letter begins. I can do that part. I do it every year.
quiet
wait 80
camera 1 0 0 40
rei serious: 冷めたな。戻る。 / It's cold. I must go.
rei leaves 40
quiet
wait 70
: 湯のみが三つ。\n小さいのだけ、空になっていた。 / There were three cups on the table.\nOnly the small one was empty.
curtain black 120
