# Title: 数えかけの空 / The Half-Counted Sky
# Ruri hasn't miscounted for nine sleeps, which is a bad sign. Rei shows the note that turned seven binders back. An apothecary reads it.

shake tower random 12 5 50
place observatory_night
music HOME_yoru
curtain opens 60

ruri enters left calm
ruri: 四千八百十一。四千八百十二。四千八百十三……。 / Four thousand eight hundred and eleven. Four thousand eight hundred and twelve…
kotori enters right smile
kotori: ルリさん！　すごい、順調ですね！ / Ruri! That's going splendidly!
ruri worried: はい……。順調、なんです……。 / Yes. …It is, isn't it…
shion enters centre calm
shion: 重症です。この人は、{うれしいと数えまちがえる}んですよ。 / It's serious, I'm afraid. She {loses count when she's happy}.
shion worried: それが、ここしばらく、一度もまちがえていません。 / She hasn't made a mistake in weeks.
shion calm: はい、お水です。 / There. Some water.
ruri surprised: 四千八百……{つめたいっ！} / Four thousand eight hundred and— {cold!}
kotori surprised: 頭からですか！？ / On her head?
shion: 根もとに、たっぷり。 / At the roots. Generously.
kotori worried: ルリさん、なにがあったんですか？ / Ruri, what's happened?
ruri: 望遠鏡が、空を見ないんです。こっちばかり見てるんです。 / The telescope won't look at the sky any more. It looks at us.
ruri worried: それに、上の部屋の子が……。\n毎日、おやすみって言ってるのに、{寝がえりをうつんです}。 / And the little girl upstairs… I say good night to her every time. She's started {tossing and turning}.
kotori: ネムさん……。 / Nemu…
shion: うちの薬屋が、代々お世話しています。お水と、月の光で。百年、{葉いちまい、枯れていません}。 / My family have looked after her from the start. Water, and a little moonlight. In a hundred years {she hasn't dropped a leaf}.
music off 60
quiet
ruri leaves 20
rei enters left calm 50
shion worried
wait 30
rei: 来たか。……また、ひとり。 / So you came. …Again.
rei serious: 綴り手。これを読め。七人は、これを読んで、山を降りた。 / Read this, binder. The others did. Then they went back down the mountain.
quiet
wait 40
camera 1.2 0 60 50
: 古い紙だった。墨が、ひどくにじんでいる。 / It was an old sheet of paper. The ink had run badly.
: 『{目を覚まさないでしょう}』 / "{She will not wake}"
quiet
& kotori worried
wait 90
rei calm-closed: ……医者の、さいごの診立てだ。 / …It's the last thing the doctor wrote.
shion calm: 失礼。……これは、{お医者の字}ですね。 / Pardon me. …That's {a physician's hand}.
& camera 1 0 0 40
rei calm: そう言っている。 / So I said.
shion: いえ、つまり。お医者の字は、{薬屋にしか読めない}んです。 / No, I mean… nobody can read a physician's hand. {Except an apothecary}.
shion: 百年、うちには一度も、見せてくださいませんでしたね。……裏にも、なにか。 / And you never showed it to us. A hundred years. …There's more on the back.
rei worried: ……それは、しみだ。 / …Those are stains.
shion smile: 処方です。 / It's a prescription.
quiet
wait 50
shion serious: 『はちみつ。しょうが。……{首に、ねぎ}』 / "Honey. Ginger. …{One leek. Wear round the neck.}"
quiet
& rei calm
& kotori calm
wait 110
kotori: ……ねぎ？ / …A leek?
shion: 玲さん。これは、{風邪}の薬です。 / Captain. This is for {a cold}.
quiet
rei surprised
wait 110
kotori surprised: ……待ってください！　この行、{字の頭}が、空いてます！　三文字ぶん！ / …Wait! This line doesn't {end}! There's room for two more words!
kotori serious: にじんだんじゃ、ありません。{食べられたんです}！ / That isn't where the ink ran. Something {ate them}!
sound SE_017_TragedyStart
screen shakes tower
shion leaves 15
ruri enters centre surprised 10
ruri: 望遠鏡が、動いてます！　口に……{字}を、くわえて！ / The telescope's moving! It's got {words} in its mouth!
kotori joy: ルリさん！　あの子、{風邪だったんです}！　ただの、風邪！ / Ruri! She only had {a cold}! It was just a cold!
quiet
ruri surprised
wait 50
ruri joy: ……あ。 / …Oh.
ruri joy-blush: わたし……{いくつまで、数えましたっけ}！ / I… {I've lost count!}
music BOSS
quiet
rei worried-closed
wait 60
rei serious
rei steps 80 0 20
rei: ……綴り手。退がって。 / …Binder. Stand back.
rei: {私が、道を開く}。 / {I will open the way}.
flash
curtain white 40
