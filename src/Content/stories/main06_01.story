# Title: 影ふみ / Stepping on Shadows
# The shadows climb ahead of their people. Yura opens a game, Saku writes down what doesn't happen, and one shadow is missing at the top.

place stairs_twilight
camera 1.25 0 40 1
music MERRY
weather embers
sakusmall enters 40 -120 1
yurasmall enters -150 -300 1
kotorismall enters 130 -420 1
curtain opens 60

quiet
& sakusmall moves -10 96 260
& yurasmall moves -80 -30 260
kotorismall moves 84 -30 130
: 狐の石段は、千段ある。\nみんなの影は、{先に登っていった}。 / The Fox Stairs have a thousand steps.\nEverybody's shadow {had gone on ahead}.
& camera 1 0 0 50
kotori enters right worried-away
kotori worried: わたしの影、かけ足でした。わたしを置いて……。 / Mine was running. Without me…
kotori worried-leans: あちらのほうが、仕事ができそうです。 / It looked so much more efficient.
yura enters left sly-leans
yura: やあ、{影ふみ}、一勝負どう？\n自分の影をつかまえて、先にふんだら勝ち。 / Care for a game? Catch your own shadow. First to step on it wins.
quiet
& yurasmall moves 84 -30 40
kotorismall moves -80 -30 40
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
place hills_night
queue enters 300 20 1
picture fades 60
& queue steps -300 0 420
saku: 夕食の時間。別れぎわの時間。列にならんで、百年待っている。 / Suppertimes. Partings at the door. They've been standing in line for a hundred years.
camera 1.5 -200 -20 60
saku: なにも起きたことがないから、腹が減る。それで、名前や約束を食べる。 / Nothing has ever happened in them, so they're hollow. So they eat names, and promises.
kotori: ……悪いものじゃ、ないんですね。 / …Then they aren't wicked.
saku: 空腹で行儀のいいものを、私は見たことがない。 / No. But have you ever met anybody who was hungry and polite?
quiet
picture stays
queue leaves 1
camera 1 0 0 1
place stairs_twilight
kotorismall enters 84 -30 1
yurasmall enters -80 -30 1
sakusmall enters -10 96 1
picture fades 60
weather embers
& kotori enters right calm
yura enters left calm
nemu enters offright calm-closed 1
nemu walks centre 130
nemu calm-closed: ……まぜて。 / …Can I play?
yura joy-leans: おっ、新しいカ……{お友だち}だ！ / Ooh, a new suck— {a new friend}!
kotori surprised: ネムさん！？　どうやって、こんな遠くまで……。 / Nemu?! However did you get all the way here?
nemu smile: ねむいほうに、歩いてきたの。 / I just walk towards the sleepy bit.
yura sly-points: で、おちびちゃんの影は？　もう上かな？ / And where's your shadow, little owl? Up there already?
nemu calm-away
nemu: ううん。{おるすばん}。 / No. It's {minding the house}.
quiet
lights up
yura calm
wait 50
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
nemusmall enters 2 -40 30
& kotori calm-away
yura serious-away
& kotorismall steps 40 0 60
& yurasmall steps -40 0 60
camera 1.5 0 60 90
nemusmall moves 2 80 150
nemusmall leaves 40
camera 1 0 0 40
yura serious: ことりちゃん。一生に一度だけ、正直に言うよ。 / Kotori. I'm going to be honest now. I do it once in a lifetime.
yura serious-leans: あれは、いかさまじゃない。あの子には、{ふむ影が、はじめからなかった}。 / She didn't cheat. There was {never anything there to step on}.
quiet
lights up
kotori worried
wait 40
kotori worried-away: ……{忘れたんじゃ、なかったんですね}。蓮さん。 / …{So you didn't forget it}. Oh, Ren.
curtain black 90
