# Title: 歌の持ち主 / Whose Song It Was
# Everybody sleeps at last, a girl whom nobody knows claims the lullaby, and the binder's book turns out to have been borrowed before.

shake loud random 12 5 24
number edge = right + 120
number outside = left + -120
number beside = right + -250
place terrace_day
music STORY
sleepers enters 0 -190 1
house enters 0 120 1
curtain opens 90

: 里じゅうが、寝ていた。\n畑で。道で。屋根の上で。 / The whole village was asleep.\nIn the fields. In the road. On the roofs.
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
daichi enters centre smile-sleeps 20
wait 20
& screen shakes loud
daichi joy-laughs: {おうっ、よく寝た！} / {AH, THAT WAS A GOOD NAP!}
kotori surprised-leans: （しーっ！！） / (SHH!!)
daichi worried: （……すまん） / (…Sorry.)
daichi smile-leans: （四十日ぶりの昼寝だ。三番、いい歌だなあ） / (First one in forty days. I like that third verse.)
quiet
daichi leaves 20
lights up
place bamboo_day fades
nemu enters centre calm-closed-sleeps 30
koharu surprised-points: （あれ？　あそこで寝てる子、どなたですか？） / (Oh? Who's the little one, sleeping over there?)
daichi: （どこだ。……知らん顔だな。村長でもねえ） / (Where? …Never seen her. She isn't the mayor, either.)
& song enters 0 230 40
nemu calm-closed-sleeps: ……とじた絵本の……つづきは、ね……。 / …Close your book… and leave your sorrow…
koharu smile-leans: （まあ。歌ってます。寝ながら） / (Oh! She's singing. In her sleep.)
& song leaves 30
nemu calm: ……ふあ。それ、わたしの歌。 / …Yawn. That's my song.
nemu smile-shows: もらったの。{毎晩}、ひとつずつ。 / I used to get it {every night}.
kotori surprised: まい、ばん？ / Every… night?
quiet
place hills_night fades
koharu calm: 夜渡の夜は、ひとつだけですよ？　百年前から、おなじ夜です。 / But there's only one. Up in Yowatari. They've had it for a hundred years.
& moons enters 0 410 60
nemu calm-away: むかしは、たくさんあったよ。使っても、なくならなかった。 / There used to be lots. You could use one up, and there'd be another.
quiet
lights up 30
moons leaves 30
place bamboo_day fades
kotori calm-leans: ……あの。歌の、さいごの一行なんですけど。『また』の、つぎは？ / …That last line. "I'll be here again…" How does it go on?
nemu worried: んー……わすれちゃった。起きてるひとに、聞いて。 / Mm… I forgot. Ask somebody who's awake.
koharu calm: （……ふとんが足りないみたい。村長さんに、かけてきますね） / (…I'll just go and tuck the mayor in.)
koharu leaves 30
nemu calm-closed-sleeps
daichi enters outside surprised
daichi surprised-points: （おい！　鷺のやつ、こんなもんを落としてったぞ） / (Hey! Look what that heron dropped!)
quiet
& sprout walks edge 20
& kotori walks edge 20
nemu leaves 20
loancard enters 0 130 30
kotori surprised-leans: これ……書庫の{貸出票|かしだしひょう}です。綴り手さんの、その本の。 / That's… a loan card from the archive. For your book, binder.
kotori worried: 借りた人が、七人。みんな、綴り手。みんな、すぐに返しています。 / Seven people have borrowed it. All binders. They all brought it straight back.
& camera 1.15 0 60 60
kotori worried-leans: 七つの名前が、ぜんぶ……{あなたの字}です。 / And all seven names are… in {your handwriting}.
quiet
wait 40
& camera 1 0 0 40
loancard leaves 20
& nemu enters centre calm 30
book enters 250 10 20
nemu calm: その本、おもしろいよ。とくに、さいご。 / I know that book. It's good. Especially the end.
kotori surprised: さいごって……まだ、まっ白ですよ？ / The end? But it's still blank!
nemu smile-closed: うん。まだね。 / Mm. It is now.
book leaves 20
letter3 enters -270 60 14
daichi smile-leans: （あと、これもだ。鷺のくちばしに、字がはさまってた） / (And there was this, stuck in its beak.)
quiet
& letter1 enters -190 330 20
& letter2 enters 0 330 20
letter3 moves 190 330 20
kotori smile: 『{あ}』。ま、た、{あ}……『またあ』？ / An "{M}". T, O, {M}… "Tom"?
& screen shakes loud
daichi joy-laughs: {『またあ！？』}　おふくろだ！\nおれが飯を六杯おかわりすると、そう言う！ / {Tom!} That's our ox! What's he done now?
kotori surprised-leans: （しーーっ！！） / (SHHH!!)
quiet
& letter1 leaves 20
& letter2 leaves 20
& letter3 leaves 20
& nemu leaves 40
wait 50
daichi worried-away: （……ん？　さっきのちびは、どこ行った？） / (…Huh? Where's the little one gone?)
kotori calm: （おうちでしょうか。足あとをたどれば――） / (Home, I suppose. We can just follow her foot—)
music off 30
quiet
& sprout leaves 30
& daichi leaves 30
kotori leaves 30
place footprints_day fades
& camera 1.35 340 60 200
wait 20
: ぬかるみは、足あとだらけだった。\n大地の。こはるの。ことりの。綴り手の。 / The mud was full of footprints.\nDaichi's. Koharu's. Kotori's. The binder's.
: {それで、ぜんぶだった}。 / {And that was all of them.}
curtain black 70
