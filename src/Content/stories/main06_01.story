# Title: 影ふみ / Stepping on Shadows
# The shadows climb ahead of their people. Yura opens a game, Saku writes down what doesn't happen, and one shadow is missing at the top.

place shrine_twilight
music MERRY
weather embers
curtain opens 60

: 狐の石段は、千段ある。\nみんなの影は、{先に登っていった}。 / The Fox Stairs have a thousand steps.\nEverybody's shadow {had gone on ahead}.
kotori enters right worried
kotori: わたしの影、かけ足でした。わたしを置いて……。 / Mine was running. Without me…
kotori: あちらのほうが、仕事ができそうです。 / It looked so much more efficient.
yura enters left sly
yura: やあ、{影ふみ}、一勝負どう？\n自分の影をつかまえて、先にふんだら勝ち。 / Care for a game? Catch your own shadow. First to step on it wins.
kotori: ……ゆらさんの影、いま、わたしの影と荷物をとりかえてませんか？ / …Yura, is your shadow swapping places with mine?
yura smile: いかさまは、面がやるんだ。わたしは正直者。 / That's the mask. The mask cheats. I'm honest.
saku enters centre calm
saku: 記録しておこう。『この日、狐坂ゆらは、{正々堂々と勝負した}』 / I shall note that. "On this day, Yura Kosaka {played fair}."
yura joy: お、いいこと書くね。 / Aw. That's nice.
saku: 私は、{起きなかったこと}しか書かない。 / I write down only {what did not happen}.
quiet
yura calm
wait 40
yura: ……ちょっと痛かったな、いまの。 / …That one hurt a bit.
kotori surprised: どうして、起きなかったことを？ / Why would you write down that?
saku: 起きたことは、みんなが覚えている。\n起きなかったことには、私しかいない。 / What did happen has everybody to remember it. The rest has only me.
kotori calm: では、うかがいます。{にじみ}って、なんなんでしょう。 / Then may I ask you something? What {are} blots?
saku smile: 専門だね。あれは、{出番の来なかった時間}だ。 / Ah. My very field. They are {hours that never got their turn}.
saku calm: 夕食の時間。別れぎわの時間。列にならんで、百年待っている。 / Suppertimes. Partings at the door. They've been standing in line for a hundred years.
saku: なにも起きたことがないから、腹が減る。それで、名前や約束を食べる。 / Nothing has ever happened in them, so they're hollow. So they eat names, and promises.
kotori worried: ……悪いものじゃ、ないんですね。 / …Then they aren't wicked.
saku: 空腹で行儀のいいものを、私は見たことがない。 / No. But have you ever met anybody who was hungry and polite?
saku leaves 20
& nemu enters centre calm 40
wait 20
nemu: ……まぜて。 / …Can I play?
yura joy: おっ、新しいカ……{お友だち}だ！ / Ooh, a new suck— {a new friend}!
kotori surprised: ネムさん！？　どうやって、こんな遠くまで……。 / Nemu?! However did you get all the way here?
nemu smile: ねむいほうに、歩いてきたの。 / I just walk towards the sleepy bit.
yura: で、おちびちゃんの影は？　もう上かな？ / And where's your shadow, little owl? Up there already?
nemu: ううん。{おるすばん}。 / No. It's {minding the house}.
quiet
yura calm
wait 50
yura sly: ……そりゃ、だれにもふめないね。まいった、わたしの負けだ。 / …Then nobody can step on it. You win. I fold.
nemu joy: うん。負けたこと、ないの。 / I know. I've never lost.
nemu calm-closed: ふあ……。にじみさんたちも、もうすぐ順番。……かわいそうだったね……。 / Yawn… The blots'll get their turn soon, too. …Poor things…
kotori: もうすぐって、いつですか？ / Soon? When?
nemu: ……さいごの、ページ……。 / …Last… page…
nemu leaves 50
kotori surprised: あっ、また！ / Oh, not again!
music off 60
quiet
wait 30
yura serious
yura: ことりちゃん。一生に一度だけ、正直に言うよ。 / Kotori. I'm going to be honest now. I do it once in a lifetime.
yura: あれは、いかさまじゃない。あの子には、{ふむ影が、はじめからなかった}。 / She didn't cheat. There was {never anything there to step on}.
quiet
kotori worried
wait 40
kotori: ……{忘れたんじゃ、なかったんですね}。蓮さん。 / …{So you didn't forget it}. Oh, Ren.
curtain black 90
