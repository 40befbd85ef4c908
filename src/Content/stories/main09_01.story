# Title: 数えかけの空 / The Half-Counted Sky
# Ruri hasn't miscounted for nine sleeps, which is a bad sign. Rei shows the note that turned seven binders back. An apothecary reads it.

number edge = right + 180
number wing = left + -180
number under = left + 590
number pour = left + 410
number beside = right + 130
number speech = left + 632
shake tower random 12 5 50
place observatory_night
music HOME_yoru
curtain opens 60

ruri enters under calm-shows
ruri: 四千八百十一。四千八百十二。四千八百十三……。 / Four thousand eight hundred and eleven. Four thousand eight hundred and twelve…
kotori enters beside smile
kotori: ルリさん！　すごい、順調ですね！ / Ruri! That's going splendidly!
ruri worried-sits: はい……。順調、なんです……。 / Yes. …It is, isn't it…
shion enters left calm
quiet
& kotori leaves 14
& ruri leaves 14
shion calm-points
countsboth enters speech 130 20
wait 90
shion: 重症です。この人は、{うれしいと数えまちがえる}んですよ。 / It's serious, I'm afraid. She {loses count when she's happy}.
shion worried: それが、ここしばらく、一度もまちがえていません。 / She hasn't made a mistake in weeks.
quiet
countsboth leaves 14
& kotori enters beside calm
ruri enters under worried-sits
shion calm-points: はい、お水です。 / There. Some water.
quiet
lights up
ruri steps 0 -110 1
can enters pour 84 1
can turns
can enters pour 100 10
sound SE_024_TreasureCount
wait 30
ruri surprised-sits: 四千八百……{つめたいっ！} / Four thousand eight hundred and— {cold!}
kotori surprised-leans: 頭からですか！？ / On her head?
shion calm-points: 根もとに、たっぷり。 / At the roots. Generously.
& can leaves 10
ruri steps 0 110 10
shion calm
kotori worried: ルリさん、なにがあったんですか？ / Ruri, what's happened?
ruri worried-points: 望遠鏡が、空を見ないんです。こっちばかり見てるんです。 / The telescope won't look at the sky any more. It looks at us.
quiet
& shion leaves 20
& kotori leaves 20
ruri leaves 20
& lens enters 330 150 50
camera 1.25 140 60 80
wait 30
lens steps 40 0 20
lens steps -80 0 40
wait 20
lens leaves 30
picture stays
camera 1 0 0 1
place chamber_night
turned enters -330 -60 1
picture fades 60
camera 1.4 -250 -20 60
ruri: それに、上の部屋の子が……。\n毎日、おやすみって言ってるのに、{寝がえりをうつんです}。 / And the little girl upstairs… I say good night to her every time. She's started {tossing and turning}.
quiet
& turned leaves 1
dreamer enters -330 -60 1
wait 30
& dreamer leaves 1
turned enters -330 -60 1
wait 30
& turned leaves 1
dreamer enters -330 -60 1
wait 20
kotori: ネムさん……。 / Nemu…
shion: うちの薬屋が、代々お世話しています。お水と、月の光で。百年、{葉いちまい、枯れていません}。 / My family have looked after her from the start. Water, and a little moonlight. In a hundred years {she hasn't dropped a leaf}.
music off 60
quiet
picture stays
dreamer leaves 1
camera 1 0 0 1
place observatory_night
picture fades 60
& kotori enters edge calm
& shion enters centre calm
rei enters wing calm-away 50
shion worried
wait 30
rei calm: 来たか。……また、ひとり。 / So you came. …Again.
rei serious: 綴り手。これを読め。 / Read this, binder.
quiet
picture stays
rei leaves 1
shion leaves 1
kotori leaves 1
place towerdoor_night
reishows enters -456 180 1
camera 1.25 -200 60 1
onlooker enters -70 40 1
picture fades 30
wait 70
& onlooker leaves 10
weepsatpage enters -70 40 10
wait 60
& weepsatpage leaves 10
& camera 1 0 0 60
departs1 enters 70 50 10
departs1 moves 170 20 40
& departs1 leaves 10
departs2 enters 290 -40 10
departs2 moves 390 -80 40
& departs2 leaves 10
departs3 enters 500 -140 10
departs3 moves 540 -160 20
departs3 leaves 10
weepsatpage enters -110 40 10
sixdepart enters 0 0 20
wait 70
rei: 七人は、これを読んで、山を降りた。 / Seven others did. Then they went back down the mountain.
quiet
wait 30
picture stays
weepsatpage leaves 1
sixdepart leaves 1
reishows leaves 1
place observatory_night
rei enters wing serious 1
kotori enters edge calm 1
picture fades 30
sheet enters 0 130 30
wait 20
camera 1.15 0 65 50
: 古い紙だった。墨が、ひどくにじんでいる。 / It was an old sheet of paper. The ink had run badly.
: 『{目を覚まさないでしょう}』 / "…{she will not wake}"
quiet
& kotori worried
wait 90
camera 1 0 0 40
rei calm-away: ……医者の、さいごの診立てだ。 / …It's the last thing the doctor wrote.
quiet
sheet leaves 30
shion enters centre calm-leans
shion: 失礼。……これは、{お医者の字}ですね。 / Pardon me. …That's {a physician's hand}.
rei calm: そう言っている。 / So I said.
shion calm-points: いえ、つまり。お医者の字は、{薬屋にしか読めない}んです。 / No, I mean… nobody can read a physician's hand. {Except an apothecary}.
shion worried: 百年、うちには一度も、見せてくださいませんでしたね。……裏にも、なにか。 / And you never showed it to us. A hundred years. …There's more on the back.
rei worried: ……それは、しみだ。 / …Those are stains.
shion smile-closed: 処方です。 / It's a prescription.
quiet
shion leaves 20
sheet enters 0 130 20
wait 20
sheet leaves 8
sheetturn enters 0 130 8
sheetturn leaves 8
recipe enters 0 130 8
wait 40
shion: 『はちみつ。しょうが。……{首に、ねぎ}』 / "Honey. Ginger. …{One leek. Wear round the neck.}"
quiet
lights up
recipe leaves 20
nemucold enters 0 160 30
& rei calm
& kotori calm
wait 90
kotori calm-leans: ……ねぎ？ / …A leek?
shion: 玲さん。これは、{風邪}の薬です。 / Captain. This is for {a cold}.
quiet
lights up
rei surprised
wait 110
nemucold leaves 20
sheet enters 0 130 14
wait 40
kotori surprised-leans: ……待ってください！　この行、{字の頭}が、空いてます！　三文字ぶん！ / …Wait! This line doesn't {begin}! There's room for two more words!
kotori serious: にじんだんじゃ、ありません。{食べられたんです}！ / That isn't where the ink ran. Something {ate them}!
sound SE_017_TragedyStart
& screen shakes tower
& rei leaves 10
sheet leaves 10
lens enters 330 150 10
lens moves 60 170 30
& lens leaves 20
moth enters 0 120 20
ruri enters wing surprised 10
ruri surprised-points: 望遠鏡が、動いてます！　口に……{字}を、くわえて！ / The telescope's moving! It's got {words} in its mouth!
kotori joy: ルリさん！　あの子、{風邪だったんです}！　ただの、風邪！ / Ruri! She only had {a cold}! It was just a cold!
quiet
lights up
ruri surprised
moth moves 0 1100 50
moth leaves 1
& kotori leaves 20
ruri walks left 30
ruri joy: ……あ。 / …Oh.
& countsglad enters 60 150 20
ruri joy-blush-laughs: わたし……{いくつまで、数えましたっけ}！ / I… {I've lost count!}
music BOSS
quiet
wait 40
picture stays
countsglad leaves 1
ruri leaves 1
place towerdoor_night
reistands enters -456 180 1
camera 1.15 -100 40 1
picture fades 40
wait 40
rei: ……綴り手。退がって。 / …Binder. Stand back.
quiet
reistands moves -60 180 60
& reistands leaves 8
reiletsin enters -60 180 8
sound SE_306_Swing
openway enters -459 164 20
wait 60
rei: {私が、道を開く}。 / {I will open the way}.
quiet
wait 60
flash
curtain white 40
