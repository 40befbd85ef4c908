# Title: 数えかけの空 / The Half-Counted Sky
# Ruri hasn't miscounted for nine sleeps, which is a bad sign. Rei shows the note that turned seven binders back. An apothecary reads it.

number edge = right + 180
number wing = left + -180
number blade = left + 194
shake tower random 12 5 50
place observatory_night
music HOME_yoru
curtain opens 60

ruri enters -450 calm-shows
ruri: 四千八百十一。四千八百十二。四千八百十三……。 / Four thousand eight hundred and eleven. Four thousand eight hundred and twelve…
kotori enters right smile
kotori: ルリさん！　すごい、順調ですね！ / Ruri! That's going splendidly!
ruri worried-sits: はい……。順調、なんです……。 / Yes. …It is, isn't it…
& kotori leaves 20
shion enters centre calm
& countswrong enters 410 240 20
shion calm-leans: 重症です。この人は、{うれしいと数えまちがえる}んですよ。 / It's serious, I'm afraid. She {loses count when she's happy}.
countswrong leaves 12
& countsright enters 410 240 12
shion worried: それが、ここしばらく、一度もまちがえていません。 / She hasn't made a mistake in weeks.
countsright leaves 12
& kotori enters right calm
shion calm-gives: はい、お水です。 / There. Some water.
quiet
lights up
ruri steps 0 -100 1
can enters -326 114 10
sound SE_024_TreasureCount
wait 30
ruri surprised-sits: 四千八百……{つめたいっ！} / Four thousand eight hundred and— {cold!}
kotori surprised-leans: 頭からですか！？ / On her head?
shion calm-gives: 根もとに、たっぷり。 / At the roots. Generously.
& can leaves 10
ruri steps 0 100 10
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
& turned leaves 30
dreamer enters -330 -60 30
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
place peak_night
notereader enters 0 -40 1
picture fades 30
wait 60
picture stays
notereader leaves 1
sevendown enters 30 20 1
picture fades 30
& sevendown steps -40 -30 240
wait 70
rei: 七人は、これを読んで、山を降りた。 / Seven others did. Then they went back down the mountain.
quiet
picture stays
sevendown leaves 1
place observatory_night
rei enters wing serious 1
kotori enters edge calm 1
picture fades 30
sheet enters 0 130 30
wait 20
camera 1.2 0 85 50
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
moth enters 0 120 30
ruri enters wing surprised 10
ruri surprised-points: 望遠鏡が、動いてます！　口に……{字}を、くわえて！ / The telescope's moving! It's got {words} in its mouth!
kotori joy: ルリさん！　あの子、{風邪だったんです}！　ただの、風邪！ / Ruri! She only had {a cold}! It was just a cold!
quiet
lights up
ruri surprised
wait 50
ruri joy: ……あ。 / …Oh.
& countswrong enters -40 330 20
ruri joy-blush-laughs: わたし……{いくつまで、数えましたっけ}！ / I… {I've lost count!}
music BOSS
quiet
& countswrong leaves 20
ruri leaves 20
rei enters wing worried-closed 20
lights up
wait 60
rei serious-away
rei steps 120 0 20
rei serious-points
naginata enters blade 66 14
rei: ……綴り手。退がって。 / …Binder. Stand back.
rei serious-points: {私が、道を開く}。 / {I will open the way}.
flash
curtain white 40
