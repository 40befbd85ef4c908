# Title: 歌の持ち主 / Whose Song It Was
# Everybody sleeps at last, a girl whom nobody knows claims the lullaby, and the binder's book turns out to have been borrowed before.

shake loud random 12 5 24
number edge = right + 120
number outside = left + -120
number apart = right + 200
number memory = left + 405
number handed = right + -190
number reads = left + 400
place terrace_day
music STORY
sleepers enters 0 -190 1
house enters 0 120 1
song enters 470 350 1
curtain opens 90

: 里じゅうが、寝ていた。\n畑で。道で。屋根の上で。 / The whole village was asleep.\nIn the fields. In the road. On the roofs.
& song leaves 30
house leaves 30
koharu enters left smile
koharu smile-leans: （しーっ。小さい声でお願いしますね） / (Shh. Whisper, please.)
& sprout enters right 420 20
kotori enters right worried 20
kotori worried-leans: （はい。……あの、わたしの頭、まだ生えてますか） / (Yes. …Am I still growing?)
koharu worried-points: （はい。抜きましょうか？） / (You are. Shall I pull it out?)
kotori worried-blush: （……根が、ついたみたいで。このままで） / (…I think it's taken root. Leave it.)
quiet
sleepers leaves 20
& strawpile enters 0 -338 20
daichi enters centre smile-sleeps 20
wait 20
& strawpile leaves 10
& screen shakes loud
daichi joy-laughs: {おうっ、よく寝た！} / {AH, THAT WAS A GOOD NAP!}
kotori surprised-leans: （しーっ！！） / (SHH!!)
daichi worried: （……すまん） / (…Sorry.)
daichi smile-leans: （四十日ぶりの昼寝だ。三番、いい歌だなあ） / (First one in forty days. I like that third verse.)
quiet
daichi leaves 20
lights up
place bamboo_day fades
& strawpile enters 0 -338 30
nemu enters centre calm-closed-sleeps 30
koharu surprised-points: （あれ？　あそこで寝てる子、どなたですか？） / (Oh? Who's the little one, sleeping over there?)
daichi: （どこだ。……知らん顔だな。村長でもねえ） / (Where? …Never seen her. She isn't the mayor, either.)
& song enters 0 330 40
nemu calm-closed-sleeps: ……とじた絵本の……つづきは、ね……。 / …Close your book… and leave your sorrow…
koharu smile-leans: （まあ。歌ってます。寝ながら） / (Oh! She's singing. In her sleep.)
& song leaves 30
& strawpile leaves 10
nemu calm: ……ふあ。それ、わたしの歌。 / …Yawn. That's my song.
quiet
picture stays
kotori leaves 1
sprout leaves 1
nemu enters left calm 1
koharu enters apart calm 1
lights up 1
picture fades 40
everynight enters memory 225 40
wait 60
nemu smile-shows: もらったの。{毎晩}、ひとつずつ。 / I used to get it {every night}.
koharu surprised: まい、ばん？ / Every… night?
koharu calm: 夜渡の夜は、ひとつだけですよ？　百年前から、おなじ夜です。 / But there's only one. Up in Yowatari. They've had it for a hundred years.
nemu calm: むかしは、たくさんあったよ。使っても、なくならなかった。 / There used to be lots. You could use one up, and there'd be another.
quiet
wait 60
picture stays
everynight leaves 1
nemu enters centre calm 1
koharu enters left calm 1
sprout enters right 420 1
kotori enters right calm 1
picture fades 40
kotori calm-leans: ……あの。歌の、さいごの一行なんですけど。『また』の、つぎは？ / …That last line. "I'll be here again…" How does it go on?
nemu worried: んー……わすれちゃった。起きてるひとに、聞いて。 / Mm… I forgot. Ask somebody who's awake.
koharu calm: （……ふとんが足りないみたい。村長さんに、かけてきますね） / (…I'll just go and tuck the mayor in.)
koharu leaves 30
& strawpile enters 0 -338 10
nemu calm-closed-sleeps
quiet
& sprout walks edge 20
& kotori walks edge 20
daichi enters outside surprised
lights up
heronbrings enters 80 820 1
heronbrings moves 0 280 70
wait 20
loanheron enters 0 280 1
droppedcard enters -205 300 1
heronbrings leaves 1
droppedcard moves -250 -130 50
wait 20
daichi surprised-points: （おい！　鷺のやつ、こんなもんを落としてったぞ） / (Hey! Look what that heron dropped!)
& loanheron moves -200 820 70
quiet
picture stays
loanheron leaves 1
droppedcard leaves 1
strawpile leaves 1
nemu leaves 1
daichi leaves 1
kotori leaves 1
sprout leaves 1
place tabletop_day
loancard enters -250 125 1
picture fades 40
lentbook enters offright 120 1
bindertakes enters offright -10 1
& lentbook moves 420 120 30
bindertakes moves 440 -10 30
kotori: これ……書庫の{貸出票|かしだしひょう}です。綴り手さんの、その本の。 / That's… a loan card from the archive. For your book, binder.
kotori: 借りた人が、七人。みんな、綴り手。みんな、すぐに返しています。 / Seven people have borrowed it. All binders. They all brought it straight back.
quiet
& lentbook moves offright 120 30
bindertakes moves offright -10 30
& camera 1.25 -20 100 30
nameslip enters 240 125 20
binderwrites enters offright 300 1
binderwrites moves 340 300 30
& binderwrites moves 540 305 50
namesign enters 240 125 50
nameslip leaves 1
binderwrites moves offright 300 30
binderwrites leaves 1
wait 20
namesign moves -115 335 50
sound SE_015_CardSet
wait 50
namesign moves -115 257 16
sound SE_015_CardSet
wait 16
namesign moves -115 179 16
sound SE_015_CardSet
wait 16
namesign moves -115 101 16
sound SE_015_CardSet
wait 16
namesign moves -115 23 16
sound SE_015_CardSet
wait 16
namesign moves -115 -55 16
sound SE_015_CardSet
wait 16
namesign moves -115 -133 16
sound SE_015_CardSet
wait 16
& namesign leaves 10
& camera 1 0 0 40
sevenarms enters 490 142 40
kotori: 七つの名前が、ぜんぶ……{あなたの字}です。 / And all seven names are… in {your handwriting}.
quiet
wait 70
picture stays
sevenarms leaves 1
loancard leaves 1
lentbook leaves 1
bindertakes leaves 1
place bamboo_day
nemu enters centre calm 1
kotori enters left surprised 1
sprout enters left 420 1
blankopen enters 420 60 1
bindertakes enters apart 40 1
picture fades 40
knownend enters 330 315 16
nemu calm: その本、おもしろいよ。とくに、さいご。 / I know that book. It's good. Especially the end.
kotori surprised: さいごって……まだ、まっ白ですよ？ / The end? But it's still blank!
nemu smile-closed: うん。まだね。 / Mm. It is now.
& knownend leaves 20
& blankopen leaves 20
bindertakes moves offright 0 30
bindertakes leaves 1
daichi enters edge smile
daichi smile-gives
beakletter enters handed 104 6
daichi smile-gives: （あと、これもだ。鷺のくちばしに、字がはさまってた） / (And there was this, stuck in its beak.)
lettersread enters reads 345 14
kotori smile: 『{あ}』。ま、た、{あ}……『またあ』？ / An "{M}". T, O, {M}… "Tom"?
& beakletter leaves 6
& screen shakes loud
daichi joy-laughs: {『またあ！？』}　おふくろだ！\nおれが飯を六杯おかわりすると、そう言う！ / {Tom!} That's our ox! What's he done now?
kotori surprised-leans: （しーーっ！！） / (SHHH!!)
quiet
lettersread leaves 20
lights up
& kotori calm-away
daichi calm-away
nemu smile
wait 20
nemu leaves 110
wait 50
& kotori calm
daichi worried: （……ん？　さっきのちびは、どこ行った？） / (…Huh? Where's the little one gone?)
kotori calm: （おうちでしょうか。足あとをたどれば――） / (Home, I suppose. We can just follow her foot—)
music off 30
quiet
& sprout leaves 30
& daichi leaves 30
kotori leaves 30
place footprints_day fades
wait 130
: ぬかるみは、足あとだらけだった。\n大地の。こはるの。ことりの。綴り手の。 / The mud was full of footprints.\nDaichi's. Koharu's. Kotori's. The binder's.
quiet
notrack enters 60 -146 30
wait 100
: {それで、ぜんぶだった}。 / {And that was all of them.}
curtain black 70
