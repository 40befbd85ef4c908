# Title: 二番までの田植え歌 / Two Verses of Planting
# The village can't stop planting rice, Koharu's feet remember the third verse, and it turns out not to be a dance.

shake splash up 16 6 30
shake shadow random 8 6 50
place field_day
music MERRY
curtain opens 60

: 棚田の里は、田植えのさいちゅうだった。\nもう、四十日も。 / On the Terraces they were planting rice.\nThey had been at it for forty days.
daichi enters left joy
daichi: おう、綴り手さん！　飯は食ったか！ / Binder! Have you eaten?
kotori enters right worried
kotori: こんにちは、大地さん。あの……どうして、道に苗が？ / Hello, Daichi. Um… why is there rice in the road?
daichi smile: 田んぼが終わったからな！ / We'd finished the paddies!
kotori: 屋根にも、生えてますけど。 / And on the roofs?
daichi: 道が終わったからな！ / We'd finished the road!
daichi worried: ……さっき、村長に植えた。 / …We've just done the mayor.
kotori surprised: やめましょう！？ / Then stop?!
daichi: やめどきがねえんだ。田植え歌は二番までだろ。二番が終わると、また一番だ。 / We can't. The song's got two verses. And when you've done the second, what comes next? The first.
daichi calm: むかしは三番があったらしい。『今日は、ここまで』って歌だったとさ。 / They say there used to be a third one. It went, "That'll do for today."
stranger: 上から失礼しまーす！ / Coming through from above!
sound SE_305_HitHeavy
screen shakes splash
tsubasa enters centre joy 6
tsubasa: 着水！　苗はぜんぶ、よけました！　……屋根のは、ごめんなさい！ / Splashdown! I missed all the rice! …Except the roof. Sorry about the roof!
tsubasa: 港から速達です！　天城のおじいさんから、綴り手さんへ！ / Express from the harbour! Old Mr Amagi to the binder!
: 『{夕日は、まだか}』 / "{Where's my sunset?}"
kotori: ……旅に出て、まだ二日です。 / …We've only been gone for two days.
tsubasa smile: つぎは、村長さんあてです！　ええと……どの苗ですか？ / And one for the mayor! Er… which of these is the mayor?
daichi smile: いちばん育ちのいいやつだ。 / The one that's coming up nicely.
tsubasa leaves 10
koharu enters centre joy
koharu: あのっ！　わたし、三番、おどれます！ / Excuse me! I can dance the third verse!
koharu: 歌は消えちゃっても、足がおぼえてるんです。いち、に、さん、はいっ！ / The words are gone, but my feet still know it. And one, and two, and—!
& koharu steps -70 0 14
wait 16
& koharu steps 140 0 14
wait 16
koharu shakes splash
koharu surprised: わわっ！ / Whoa!
koharu worried-blush: ……だれもいっしょに踊ってくれないと、ここで転ぶんです。かならず。 / …I always trip there. Unless somebody dances with me.
daichi joy: なんだ、そんなことか。よし、みんな、手を止めろ！ / Is that all? Right, everybody! Put down your rice!
kotori surprised-blush: え、わたしもですか！？ / M-me too?
music off 40
quiet
& daichi steps 60 0 30
& kotori steps -60 0 30
wait 40
: 三歩すすんで、くるりと回る。\nしゃがんで、なにかを、そっとかける。 / Three steps and a slow turn.\nKneel. Draw something up, very gently.
& daichi smile-closed
& kotori smile-closed
koharu smile-closed
: ……目をとじる。それで、おしまいだった。 / …Close your eyes. And that was all.
koharu surprised: ……あれ？　これ、踊りじゃ、ないです。 / …Wait. That isn't a dance.
koharu calm: 小さい子に、ふとんをかけてあげてるんです。 / That's someone tucking in a child.
quiet
wait 40
: すると、田の水が、小さな声でうたった。 / And then the water in the paddies began to sing.
: 『ねんねん　お日さま　ふとんの中\nあとは　ふくろう　読んでおく』 / "Hush, the sun has gone to bed,\nOwls will read the rest instead.
: 『とじた絵本の　つづきはね\nおやすみ　おやすみ　{また}――』 / Close your book and leave your sorrow:\nI'll be here {again}—"
daichi calm: ……また、なんだ？ / …Again what?
sound SE_306_Swing
screen shakes shadow
curtain black40% 10
kotori surprised
koharu worried: あっ、大きな鳥が……。 / Oh! That bird—
: 黒い{鷺|さぎ}が舞いおりて、歌を、ひと口で飲みこんだ。 / A great black heron came down, and swallowed the song whole.
curtain opens 20
music MERRY
: どこかで、だれかが、一番をうたいはじめた。 / Somewhere, somebody started on the first verse.
kotori: 大地さん！　手！　手が、苗を持ってます！ / Daichi! Your hands! You're holding rice!
daichi worried: ほんとだ。けど、もう植えるところがねえぞ。田んぼも、道も、屋根も……。 / So I am. But where? Paddies are done. Road's done. Roofs are done…
quiet
daichi calm
koharu calm
wait 40
kotori worried: ……どうして、みんなで、わたしを見るんですか？ / …Why is everybody looking at me?
daichi: すまん、ことり。じっとしててくれ。 / Sorry, Kotori. Hold still.
curtain black 30
