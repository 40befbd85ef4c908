# Title: 手習い / Penmanship
# Rei, in a break that lasts as long as a cup of tea is warm, corrects the binder's handwriting. Nearly silent; what she doesn't say stands in docs/world.md.

place room_twilight
counter enters 0 -350 1
cup enters 290 -80 1
smallcup enters 110 -80 1
cup2 enters -395 -80 1
camera 1.35 60 -60 1
curtain opens 120

: 机に、湯のみが三つ。\nひとつは、小さい。 / There were three cups on the table.\nOne of them was small.
quiet
camera 1 0 0 70
rei enters 390 serious 40
rei serious: 休憩は、茶が冷めるまでだ。……字を見る。 / I have until the tea is cold. …Let me see you write.
quiet
sound SE_015_CardSet
sheetstand enters -150 58 20
binderwrites enters offleft 230 1
binderwrites turns
binderwrites moves -380 230 30
sheetheavy enters -150 70 30
binderwrites moves -340 190 30
: あなたは、自分の名前を書いた。 / You wrote your name.
& binderwrites moves offleft 190 24
& markheavy enters -70 -10 16
rei: 払いが強い。もう一度。 / Too heavy on the last stroke. Again.
quiet
& markheavy leaves 10
sheetheavy leaves 10
sheetcrooked enters -150 70 20
wait 30
& markcrooked enters -150 190 16
rei: 肩が上がっている。もう一度。 / You're hunching. Again.
quiet
& markcrooked leaves 10
sheetcrooked leaves 10
sheetpaw enters -150 70 20
wait 30
& markgood enters -150 70 16
rei: 今のは、いい。……猫が通ったのでなければ。 / That one is good. …Unless it was the cat.
& cat enters -150 -34 14
: 猫だった。 / It was the cat.
quiet
cat moves -540 -34 50
cat moves -540 below 26
cat leaves 1
& markgood leaves 10
sheetpaw leaves 10
rei calm: 背すじは、まっすぐ。紙に、顔を寄せるな。 / Sit up straight. And keep your face away from the paper.
: なぜ、と顔に出たらしい。 / Your face must have asked why.
quiet
rei calm-away
sheetcrooked enters -150 70 30
drop enters -130 440 1
drop moves -130 90 26
drop leaves 4
sheetrun enters -150 70 40
wait 50
rei calm-away: ……墨は、水に弱い。 / …Ink runs when it gets wet.
quiet
sheetcrooked leaves 1
sheetrun leaves 30
rei serious: もう一度。 / Again.
quiet
binderbag enters -540 -15 30
yourbook enters -540 80 10
yourbook moves -130 -5 30
binderwrites enters offleft 260 1
binderwrites moves -280 230 40
: 七枚で、紙がなくなった。\nあなたは、自分の本を開いて、筆をおろし―― / After the seventh sheet there was no more paper.\nYou opened your own book, and put the brush to—
quiet
sound SE_302_HitBlow
captainhand enters 74 30 6
& binderwrites moves -360 290 6
rei surprised
wait 40
: 玲の手が、頁をふさいでいた。 / Her hand lay on the page.
quiet
wait 60
rei worried: ……みな、そこで、その本を開く。 / …They all do that.
: みな？ / They?
& captainhand leaves 30
& binderwrites moves offleft 290 30
& yourbook leaves 30
& binderbag leaves 30
rei serious: ……習う者は、だ。 / …Pupils.
quiet
binderoffers enters offleft -130 1
binderoffers turns
heldbrush enters offleft -60 1
& heldbrush moves -200 -60 50
binderoffers moves -220 -130 50
: あなたは、筆をさしだした。\nお手本が、まだだった。 / You held out the brush. You hadn't seen her write yet.
rei calm: 私は、いい。 / No.
quiet
wait 50
: さしだしたままでいた。 / You went on holding it out.
quiet
wait 60
& heldbrush moves -100 -60 50
binderoffers moves -120 -130 50
& binderoffers leaves 20
heldbrush leaves 20
& camera 1.2 100 60 120
sheetline enters -150 70 50
wait 70
captainhand enters 74 30 14
sound SE_015_CardSet
& sheetline leaves 8
sheetback enters -150 70 8
: 玲は一行だけ書いて、すぐに伏せた。 / She wrote one line, and turned it face down.
captainhand leaves 20
& sheetback leaves 20
beginnings enters -140 -10 30
rei calm: 手紙の、書き出しだ。そこまでは、毎年書ける。 / It's how a letter begins. I can do that part. I do it every year.
quiet
coldcup enters 290 -80 1
coldcup2 enters -395 -80 1
& cup leaves 70
& cup2 leaves 70
wait 80
camera 1 0 0 40
rei serious: 冷めたな。戻る。 / It's cold. I must go.
quiet
rei serious-away
rei walks offright 70
& beginnings leaves 40
sheetstand leaves 40
smallcup leaves 1
emptycup enters 110 -80 1
wait 50
camera 1.7 -50 -60 110
: 湯のみが三つ。\n小さいのだけ、空になっていた。 / There were three cups on the table.\nOnly the small one was empty.
curtain black 120
