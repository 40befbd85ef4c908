# Title: 落としもの係 / Lost Property
# The archive returns what was lost. Somebody has handed in a Tuesday.

place room_twilight
music HOME_yuu
table enters 60 -430 1
findings enters 60 -110 1
kotori enters right smile 1
curtain opens 60

kotori smile: 落としもの係です！　傘、二本。下駄、左だけ。歯、一本。それから―― / Lost property! Two umbrellas. One sandal, left. One tooth. And…
kei enters -510 calm 20
kei: ……届けに来た。 / …Delivery.
kotori joy: 景さん、いつもありが―― / Kei! Thank y—
kei serious: 言うな。 / Don't.
kotori worried-closed: ……と、う……は、言いません。 / …ou… is what I'm not saying.
findings leaves 15
tuesday enters 110 -100 20
sound SE_015_CardSet
kei calm: 屋根に落ちてた。軽い。あったかい。宛名がない。 / Found it on a roof. Light. Warm. No address.
kotori surprised-leans: これ……火曜日です。 / But this… is a Tuesday.
kei surprised: ……火曜日。 / …A Tuesday.
kotori calm: 洗いたてですね。洗濯物のにおいがします。どなたか、まるごと一日なくされて……。 / Freshly washed, too. It smells of laundry. Somebody has lost a whole day…
minori enters -190 worried 30
minori: ごめんください。変なことを聞くけれど……先週、私、何をしていたかしら。 / Excuse me. This will sound odd, but… what was I doing last week?
kotori smile: 月曜日は？ / Monday?
minori calm-shows: 帳簿。 / The books.
kotori smile: 水曜日は？ / Wednesday?
minori calm-shows: 帳簿。 / The books.
kei calm-points: ……あんたのだ。 / …It's yours.
minori surprised: 火曜日は、帳簿じゃなかったの？ / You mean I wasn't doing the books on Tuesday?
quiet
music off 40
tuesday leaves 20
& effect sepia 40
kei leaves 1
kotori leaves 1
minori leaves 1
table leaves 1
place lookout_day fades
washing enters -60 250 1
table enters -330 -490 1
minori enters -330 calm-sleeps 30
shamisen enters 540 -60 30
song enters 340 40 30
: ふたを開けると、物干し台と、昼寝と、だれかの三味線が出てきた。 / Out came a clothes line, a nap in the sun, and somebody's shamisen.
quiet
wait 90
washing leaves 1
shamisen leaves 1
song leaves 1
minori leaves 1
table leaves 1
place room_twilight fades
table enters 60 -430 1
kei enters -510 calm 1
minori enters -190 calm 1
kotori enters right smile 1
effect off 40
music HOME_yuu
minori calm: ……休んだのね、私。 / …I took a day off.
minori smile-blush: どうりで、だれにも見つからないように隠したわけだわ。 / No wonder I hid it so well.
& tuesday enters 110 -100 20
kotori smile-gives: お受け取りの印を、こちらに。 / Sign here, please.
minori sly-leans: ねえ、これ、落とした場所に戻しておくわけにはいかない？　また見つけたいの。 / Tell me… couldn't you put it back on that roof? I'd like to find it again.
quiet
wait 20
kei calm-closed: ……届けておく。 / …I'll see that it gets there.
minori joy: まあ、ありが―― / Oh, thank y—
sound SE_026_Move
& tuesday leaves 8
kei leaves 8
: 屋根の上を、足音が遠ざかっていった。 / Footsteps, already three roofs away.
music off 60
curtain black 60
