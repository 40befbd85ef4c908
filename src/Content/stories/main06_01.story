# Title: 影ふみ / Stepping on Shadows
# The shadows climb ahead of their people. Yura opens a game, Saku writes down what doesn't happen, and one shadow is missing at the top.

place stairs_twilight
music MERRY
weather embers
yuratied enters -360 -170 1
kotoritied enters 400 -170 1
sakutied enters -10 -170 1
yurafoot enters -360 -170 1
kotorifoot enters 400 -170 1
sakufoot enters -10 -170 1
shake tug random 8 5 40
curtain opens 60

quiet
wait 60
& yuratied shakes tug
& kotoritied shakes tug
sakutied shakes tug
sound SE_306_Swing
& yuratied moves -270 20 40
& kotoritied moves 470 -40 40
sakutied moves -60 60 40
& yuratied leaves 16
& kotoritied leaves 16
& sakutied leaves 16
& yurasmall enters -150 -40 16
& kotorismall enters 150 -40 16
sakusmall enters 0 96 16
& sakusmall moves 0 128 80
& yurasmall moves -115 10 80
kotorismall moves 115 10 80
: 狐の石段は、千段ある。\nみんなの影は、{先に登っていった}。 / The Fox Stairs have a thousand steps.\nEverybody's shadow {had gone on ahead}.
& yurafoot leaves 20
& kotorifoot leaves 20
& sakufoot leaves 20
kotori enters right worried-away
kotori worried: わたしの影、かけ足でした。わたしを置いて……。 / Mine was running. Without me…
kotori worried-leans: あちらのほうが、仕事ができそうです。 / It looked so much more efficient.
yura enters left sly-leans
yura: やあ、{影ふみ}、一勝負どう？ / Care for a game of {shadow tag}?
quiet
picture stays
yura leaves 1
kotori leaves 1
yurasmall leaves 1
kotorismall leaves 1
sakusmall leaves 1
weather clear
place pavement_twilight
shadowrunner enters -540 60 1
runaway enters 110 60 1
picture fades 30
& shadowrunner moves -420 60 60
runaway moves 300 60 60
yura: 自分の影を、つかまえる。 / You chase your own.
quiet
picture stays
shadowrunner leaves 1
runaway leaves 1
flatshadow enters 0 -110 1
stampfoot enters 30 760 1
picture fades 20
stampfoot moves 30 120 12
sound SE_306_Swing
& stamped enters 0 -60 4
screen shakes tug
wait 20
screen calms 10
yura: 先に、ふんだら……。 / First to step on it…
quiet
picture stays
stampfoot leaves 1
stamped leaves 1
champion enters 0 40 1
picture fades 20
weather petals
yura: ……勝ち！ / …wins!
quiet
picture stays
weather embers
champion leaves 1
flatshadow leaves 1
place stairs_twilight
yurasmall enters -115 10 1
kotorismall enters 115 10 1
sakusmall enters 0 128 1
kotori enters right worried 1
picture fades 30
lights up
yurahops enters -360 -110 16
yurahops moves -240 80 14
& yurasmall moves -290 10 12
yurahops moves -115 -60 12
wait 24
yurahops moves -200 80 14
& yurasmall moves 115 10 16
& kotorismall moves -290 10 16
yurahops moves -290 -60 12
wait 40
& kotorismall moves -115 10 30
yurahops leaves 20
yura enters left calm
kotori surprised-away: ……ゆらさんの影、いま、わたしの影と入れかわりませんでしたか？ / …Yura, did your shadow just swap places with mine?
yura smile-shows: いかさまは、面がやるんだ。わたしは正直者。 / That's the mask. The mask cheats. I'm honest.
saku enters centre calm
saku calm-shows: 記録しておこう。『この日、狐坂ゆらは、{正々堂々と勝負した}』 / I shall note that. "On this day, Yura Kosaka {played fair}."
yura joy-laughs: お、いいこと書くね。 / Aw. That's nice.
saku: 私は、{起きなかったこと}しか書かない。 / I write down only {what did not happen}.
quiet
lights up
yura calm
wait 40
yura calm-away: ……ちょっと痛かったな、いまの。 / …That one hurt a bit.
kotori surprised: どうして、起きなかったことを？ / Why would you write down that?
saku calm: 起きたことは、みんなが覚えている。\n起きなかったことには、私しかいない。 / What did happen has everybody to remember it. The rest has only me.
kotori calm-leans: では、うかがいます。{にじみ}って、なんなんでしょう。 / Then may I ask you something? What {are} blots?
saku smile-points: 専門だね。あれは、{出番の来なかった時間}だ。 / Ah. My very field. They are {hours that never got their turn}.
quiet
& kotori leaves 20
& yura leaves 20
& saku leaves 20
& kotorismall leaves 20
& yurasmall leaves 20
& sakusmall leaves 20
weather clear
picture stays
place lastgate_twilight
hourline enters -240 -80 1
picture fades 60
hourline moves -204 -80 24
hourline moves -240 -80 12
wait 30
hourline moves -204 -80 24
hourline moves -240 -80 12
saku: 扉の前にならんで、番を待っている。ところが、太陽がどかない。もう百年になる。 / They stand in line at the door, and the sun won't budge. It has been a hundred years.
quiet
picture stays
hourline leaves 1
inkline enters -240 -80 1
picture fades 90
wait 40
picture stays
inkline leaves 1
place hills_dusk
hungryhour enters -400 70 1
hungryteeth enters -400 70 1
picture fades 40
saku: なにも起きたことがないから、{腹がからっぽ}だ。 / Nothing has ever happened in them, so they're {hollow}.
quiet
& kotori enters 500 surprised 20
namesheet enters 120 132 20
namesheet moves 20 132 40
saku: それで、名前を食べる。 / So they eat names.
quiet
lights up
& namesheet leaves 1
& bittenname enters 20 132 1
bittenbit enters -330 100 1
sound SE_306_Swing
& bittenname moves 70 132 16
bittenbit moves -400 -127 30
wait 50
kotori: ……悪いものじゃ、ないんですね。 / …Then they aren't wicked.
saku: 空腹で行儀のいいものを、私は見たことがない。 / No. But have you ever met anybody who was hungry and polite?
quiet
picture stays
hungryhour leaves 1
hungryteeth leaves 1
bittenname leaves 1
bittenbit leaves 1
kotori leaves 1
place stairs_twilight
kotorismall enters 115 10 1
yurasmall enters -115 10 1
sakusmall enters 0 128 1
picture fades 60
weather embers
yura enters left calm
nemu enters offright calm-closed 1
nemu walks centre 130
kotori enters right surprised
nemu calm-closed: ……まぜて。 / …Can I play?
yura joy-leans: おっ、新しいカ……{お友だち}だ！ / Ooh, a new suck— {a new friend}!
kotori surprised: ネムさん！？　どうやって、こんな遠くまで……。 / Nemu?! However did you get all the way here?
nemu smile: ねむいほうに、歩いてきたの。 / I just walk towards the sleepy bit.
yura sly-points: で、おちびちゃんの影は？　もう上かな？ / And where's your shadow, little owl? Up there already?
quiet
picture stays
yura leaves 1
nemu leaves 1
kotori leaves 1
kotorismall leaves 1
yurasmall leaves 1
sakusmall leaves 1
nemugap enters 0 20 1
picture fades 30
wait 40
nemu: ううん。{おるすばん}。 / No. It's {minding the house}.
quiet
picture stays
nemugap leaves 1
kotorismall enters 115 10 1
yurasmall enters -115 10 1
sakusmall enters 0 128 1
yura enters left calm 1
nemu enters centre calm 1
kotori enters right surprised 1
picture fades 30
yura sly: ……そりゃ、だれにもふめないね。まいった、わたしの負けだ。 / …Then nobody can step on it. You win. I fold.
nemu joy: うん。負けたこと、ないの。 / I know. I've never lost.
nemu calm-sleeps: ふあ……。にじみさんたちも、もうすぐ順番。……かわいそうだったね……。 / Yawn… The blots'll get their turn soon, too. …Poor things…
kotori surprised-leans: もうすぐって、いつですか？ / Soon? When?
nemu: ……さいごの、ページ……。 / …Last… page…
nemu leaves 50
kotori surprised: あっ、また！ / Oh, not again!
music off 60
quiet
lights up
& kotori calm-away
& yura serious-away
& sakusmall moves -50 150 40
& kotorismall steps 92 20 60
& yurasmall steps -55 20 60
& nemutied enters -75 -230 30
nemufoot enters -75 -230 30
& nemutied moves -75 -60 150
nemufoot moves -75 -60 150
camera 1.5 40 0 60
wait 140
camera 1 0 0 40
yura serious: ことりちゃん。一生に一度だけ、正直に言うよ。 / Kotori. I'm going to be honest now. I do it once in a lifetime.
yura serious-leans: あれは、いかさまじゃない。あの子には、{ふむ影が、はじめからなかった}。 / She didn't cheat. There was {never anything there to step on}.
quiet
lights up
& nemutied leaves 60
nemufoot leaves 60
kotori worried
wait 60
& yura leaves 20
renknew enters -212 196 40
kotori worried: ……{忘れたんじゃ、なかったんですね}。蓮さん。 / …{So you didn't forget it}. Oh, Ren.
quiet
wait 60
curtain black 90
