# Title: 落下物のお知らせ / Concerning Falling Persons
# Tsubasa brings forty-seven letters of complaint about her landings. The last one complains of something else.

shake crash random 22 5 40
place room_day
music MERRY
tsubasa enters centre joy 1
tsubasa steps 0 1300 1
curtain opens 40

: 静かだった。 / It was quiet.
quiet
wait 30
tsubasa steps 0 -1300 9
& screen shakes crash
sound SE_305_HitHeavy
wait 40
tsubasa: 上から失礼しまーす！　屋根、あとで直します！ / Coming through from above! I'll mend the roof!
tsubasa smile: 苦情がたまっちゃって。四十七通。おわびを書くの、手伝ってください！ / I've got a bit behind with my complaints. Forty-seven. Will you help me say sorry?
: 『一。鍋に着陸しないでください。魚屋』 / "1. Please don't land in the soup. The fishmonger."
tsubasa: いいお{出汁|だし}でした。 / It was excellent soup.
: 『十二。かかしが、まだ{頬|ほお}を赤くしています。稲守』 / "12. Our scarecrow hasn't been the same since. Inamori, the Terraces."
tsubasa worried-blush: しがみついただけです！　止まれなくて！ / I only hugged him! I couldn't stop!
: 『二十。ご祝儀は結構ですが、花嫁の上はおやめください』 / "20. Thank you for coming to the wedding. Next time, not on the bride."
tsubasa smile: あのあと、ブーケもらいました！ / She gave me the bouquet!
tsubasa calm: 曲がれないんですよね。ここの風、ずーっと海から陸だから。 / It's the wind. It only ever blows in from the sea, so I can't turn round.
tsubasa: 昔は、夜になると、逆に吹いたんですって。帰り道の風。いいなあ！ / In the old days it used to change at night. A wind to fly home on. Just think!
tsubasa smile: だから、帰りは歩きです。かかしと、花嫁と、鍋に、あやまりながら。 / So I walk back. By way of the scarecrow, the bride and the soup. To apologise.
: どの苦情も、しまいは同じだった。\n『次は、いつごろですか』 / All the complaints ended in the same way.\n"When may we expect you next?"
tsubasa worried: ね？　みんな、おびえてるんです。 / See? They're living in fear.
quiet
wait 40
sound SE_059_gacha_cardopen
wait 20
: 『四十七。{岬|みさき}の、いちばん先の家です』 / "47. I live in the last house on the cape."
tsubasa surprised: 岬？　落ちたことないですよ。風上ですもん。 / The cape? I've never hit the cape. It's upwind.
music off 30
: 『うちにだけ、落ちてきません』 / "You never fall on me."
quiet
wait 50
: 『屋根に、わらを敷きました。厚めに』 / "I have put straw on the roof. Plenty of it."
quiet
tsubasa surprised
wait 90
tsubasa serious: ……綴り手さん。岬まで、歩いてどのくらいですか。 / …Binder. How far is it to the cape, on foot?
: 弁当、三つぶん。 / Three lunches.
tsubasa: 屋根に上がるの、外からでも、いけますよね。 / And I suppose one can get onto a roof from outside.
tsubasa joy: はしご、借りまーす！ / I'm borrowing your ladder!
quiet
tsubasa leaves 15
sound SE_026_Move 90
wait 100
: 弁当三つぶん、あと。\n岬のほうで、どすん、と音がした。 / Three lunches later there was a thump from the cape.
quiet
sound SE_302_HitBlow
wait 60
: 苦情は、来ていない。 / No complaint has been received.
curtain black
