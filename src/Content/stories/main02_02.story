# Title: 歌の持ち主 / Whose Song It Was
# Everybody sleeps at last, a girl whom nobody knows claims the lullaby, and the binder's book turns out to have been borrowed before.

place field_day
music STORY
curtain opens 90

: 里じゅうが、寝ていた。\n畑で。道で。屋根の上で。 / The whole village was asleep.\nIn the fields. In the road. On the roofs.
koharu enters left smile
koharu: （しーっ。小さい声でお願いしますね） / (Shh. Whisper, please.)
kotori enters right worried
kotori: （はい。……あの、わたしの頭、まだ生えてますか） / (Yes. …Am I still growing?)
koharu worried: （はい。抜きましょうか？） / (You are. Shall I pull it out?)
kotori worried-blush: （……根が、ついたみたいで。このままで） / (…I think it's taken root. Leave it.)
daichi enters centre smile
daichi: {おうっ、よく寝た！} / {AH, THAT WAS A GOOD NAP!}
kotori surprised: （しーっ！！） / (SHH!!)
daichi worried: （……すまん） / (…Sorry.)
daichi smile: （四十日ぶりの昼寝だ。三番、いい歌だなあ） / (First one in forty days. I like that third verse.)
koharu surprised: （あれ？　あそこで寝てる子、どなたですか？） / (Oh? Who's the little one, sleeping over there?)
daichi calm: （どこだ。……知らん顔だな。村長でもねえ） / (Where? …Never seen her. She isn't the mayor, either.)
daichi leaves 20
& nemu enters centre calm-closed 50
wait 50
nemu: ……とじた絵本の……つづきは、ね……。 / …Close your book… and leave your sorrow…
koharu smile: （まあ。歌ってます。寝ながら） / (Oh! She's singing. In her sleep.)
nemu calm: ……ふあ。それ、わたしの歌。 / …Yawn. That's my song.
nemu smile: もらったの。{毎晩}、ひとつずつ。 / I used to get it {every night}.
kotori surprised: まい、ばん？ / Every… night?
koharu: 夜渡の夜は、ひとつだけですよ？　百年前から、おなじ夜です。 / But there's only one. Up in Yowatari. They've had it for a hundred years.
nemu calm: むかしは、たくさんあったよ。使っても、なくならなかった。 / There used to be lots. You could use one up, and there'd be another.
quiet
wait 40
kotori calm: ……あの。歌の、さいごの一行なんですけど。『また』の、つぎは？ / …That last line. "I'll be here again…" How does it go on?
nemu worried: んー……わすれちゃった。起きてるひとに、聞いて。 / Mm… I forgot. Ask somebody who's awake.
koharu calm: （……ふとんが足りないみたい。村長さんに、かけてきますね） / (…I'll just go and tuck the mayor in.)
koharu leaves 30
nemu calm-closed
daichi enters left surprised
daichi surprised: （おい！　鷺のやつ、こんなもんを落としてったぞ） / (Hey! Look what that heron dropped!)
kotori surprised: これ……書庫の{貸出票|かしだしひょう}です。綴り手さんの、その本の。 / That's… a loan card from the archive. For your book, binder.
kotori worried: 借りた人が、七人。みんな、綴り手。みんな、すぐに返しています。 / Seven people have borrowed it. All binders. They all brought it straight back.
kotori: 七つの名前が、ぜんぶ……{あなたの字}です。 / And all seven names are… in {your handwriting}.
quiet
wait 40
nemu calm: その本、おもしろいよ。とくに、さいご。 / I know that book. It's good. Especially the end.
kotori surprised: さいごって……まだ、まっ白ですよ？ / The end? But it's still blank!
nemu smile-closed: うん。まだね。 / Mm. It is now.
daichi smile: （あと、これもだ。鷺のくちばしに、字がはさまってた） / (And there was this, stuck in its beak.)
kotori: 『{あ}』。ま、た、{あ}……『またあ』？ / An "{M}". T, O, {M}… "Tom"?
daichi joy: {『またあ！？』}　おふくろだ！\nおれが飯を六杯おかわりすると、そう言う！ / {Tom!} That's our ox! What's he done now?
kotori surprised: （しーーっ！！） / (SHHH!!)
quiet
& nemu leaves 40
wait 50
daichi worried: （……ん？　さっきのちびは、どこ行った？） / (…Huh? Where's the little one gone?)
kotori calm: （おうちでしょうか。足あとをたどれば――） / (Home, I suppose. We can just follow her foot—)
music off 30
quiet
& daichi leaves 40
kotori leaves 40
camera 1.3 0 -200 70
wait 20
: ぬかるみは、足あとだらけだった。\n大地の。こはるの。ことりの。綴り手の。 / The mud was full of footprints.\nDaichi's. Koharu's. Kotori's. The binder's.
: {それで、ぜんぶだった}。 / {And that was all of them.}
curtain black 70
