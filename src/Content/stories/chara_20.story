# Title: 落下物のお知らせ / Concerning Falling Persons
# Tsubasa brings forty-seven letters of complaint about her landings. The last one complains of something else.

shake crash random 22 5 40
place room_day
ladder enters -540 -60 1
music MERRY
tsubasa enters centre joy 1
tsubasa steps 0 1300 1
curtain opens 40

: 静かだった。 / It was quiet.
quiet
wait 30
hole enters -60 400 1
tsubasa steps 0 -1300 9
rubble enters 0 -390 1
& screen shakes crash
sound SE_305_HitHeavy
wait 40
tsubasa joy-laughs: 上から失礼しまーす！　屋根、あとで直します！ / Coming through from above! I'll mend the roof!
quiet
& rubble leaves 30
tsubasa walks -360 30
complaints enters 462 -105 20
binderwrites enters offright 150 1
& binderwrites moves 540 110 30
tsubasa smile-points: 苦情がたまっちゃって。四十七通。おわびを書くの、手伝ってください！ / I've got a bit behind with my complaints. Forty-seven. Will you help me say sorry?
& binderwrites moves offright 120 30
complaints leaves 20
complaint enters 540 -225 10
& insoup enters 240 170 20
: 『一。鍋に着陸しないでください。魚屋』 / "1. Please don't land in the soup. The fishmonger."
tsubasa joy-closed: いいお{出汁|だし}でした。 / It was excellent soup.
insoup leaves 10
& onscarecrow enters 240 170 20
: 『十二。かかしが、まだ{頬|ほお}を赤くしています。稲守』 / "12. Our scarecrow hasn't been the same since. Inamori, the Terraces."
tsubasa worried-blush: しがみついただけです！　止まれなくて！ / I only hugged him! I couldn't stop!
onscarecrow leaves 10
& onbride enters 240 170 20
: 『二十。ご祝儀は結構ですが、花嫁の上はおやめください』 / "20. Thank you for coming to the wedding. Next time, not on the bride."
tsubasa joy-leans: あのあと、ブーケもらいました！ / She gave me the bouquet!
quiet
picture stays
onbride leaves 1
complaint leaves 1
hole leaves 1
ladder leaves 1
place terrace_day
tsubasa enters -170 calm 1
strawman enters 240 -20 1
picture fades 40
weather petals
tsubasa calm-away: 曲がれないんですよね。ここの風、ずーっと海から陸だから。 / It's the wind. It only ever blows in from the sea, so I can't turn round.
tsubasa joy: 昔は、夜になると、逆に吹いたんですって。帰り道の風。いいなあ！ / In the old days it used to change at night. A wind to fly home on. Just think!
tsubasa smile-closed: だから、帰りは歩きです。かかしと、花嫁と、鍋に、あやまりながら。 / So I walk back. By way of the scarecrow, the bride and the soup. To apologise.
quiet
weather clear
picture stays
strawman leaves 1
place room_day
tsubasa enters -360 calm 1
hole enters -60 400 1
ladder enters -540 -60 1
complaint enters 540 -225 1
picture fades 40
& nextwhen enters 240 170 20
: どの苦情も、しまいは同じだった。\n『次は、いつごろですか』 / All the complaints ended in the same way.\n"When may we expect you next?"
tsubasa worried: ね？　みんな、おびえてるんです。 / See? They're living in fear.
quiet
wait 60
& nextwhen leaves 20
complaint leaves 20
strawmail enters offright 30 1
binderoffers enters offright -10 1
& strawmail moves 170 60 40
binderoffers moves 400 -10 40
sound SE_059_gacha_cardopen
: 『四十七。{岬|みさき}の、いちばん先の家です』 / "47. I live in the last house on the cape."
tsubasa surprised: 岬？　落ちたことないですよ。風上ですもん。 / The cape? I've never hit the cape. It's upwind.
music off 30
quiet
picture stays
tsubasa leaves 1
strawmail leaves 1
binderoffers leaves 1
hole leaves 1
ladder leaves 1
place cape_day
capelady enters 30 -90 1
picture fades 50
& fallelse enters -300 240 30
: 『うちにだけ、落ちてきません』 / "You never fall on me."
quiet
wait 70
fallelse leaves 20
capelady leaves 10
capestraw enters 230 360 20
sound SE_026_Move
capestraw moves 230 330 20
roofbed enters 230 260 30
: 『屋根に、わらを敷きました。厚めに』 / "I have put straw on the roof. Plenty of it."
quiet
capestraw leaves 20
capelady enters 30 -90 20
dreamfall enters -300 240 30
wait 110
picture stays
dreamfall leaves 1
capelady leaves 1
roofbed leaves 1
place room_day
hole enters -60 400 1
ladder enters -540 -60 1
tsubasa enters -300 surprised 1
picture fades 40
wait 30
tsubasa serious-leans: ……綴り手さん。岬まで、歩いてどのくらいですか。 / …Binder. How far is it to the cape, on foot?
riceballs enters offright 40 1
binderoffers enters offright -60 1
& riceballs moves 200 40 30
binderoffers moves 330 -60 30
: 弁当、三つぶん。 / Three lunches.
tsubasa serious: 屋根に上がるの、外からでも、いけますよね。 / And I suppose one can get onto a roof from outside.
& riceballs leaves 20
binderoffers moves offright -60 20
tsubasa joy-laughs: はしご、借りまーす！ / I'm borrowing your ladder!
quiet
sound SE_026_Move 60
& ladder moves offright -60 50
tsubasa walks offright 50
ladder leaves 1
tsubasa leaves 1
picture stays
hole leaves 1
place terrace_day
carrier enters -540 10 1
picture fades 40
& carrier moves 460 10 260
: 弁当三つぶん、あと。 / Three lunches later.
quiet
picture stays
carrier leaves 1
place cape_day
camera 1.2 130 128 1
roofbed enters 230 260 1
roofladder enters 440 0 1
capelady enters 30 -90 1
onroof enters 230 420 1
picture fades 40
wait 50
sound SE_026_Move
onroof moves 230 900 16
onroof leaves 1
wait 30
falling enters 230 900 1
falling moves 230 440 20
falling leaves 1
onstraw enters 230 454 1
capelady leaves 1
capejoy enters 30 -90 1
& screen shakes crash
sound SE_302_HitBlow
wait 130
camera 1.12 60 80 40
: 苦情は、来ていない。 / No complaint has been received.
quiet
wait 30
curtain black
