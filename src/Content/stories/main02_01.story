# Title: 二番までの田植え歌 / Two Verses of Planting
# The village can't stop planting rice, Koharu's feet remember the third verse, and it turns out not to be a dance.

shake splash up 16 6 30
shake shadow random 8 6 50
number near = left + 200
number danceleft = left + 70
number danceright = right + -70
place terrace_day
music MERRY
paddy enters 0 -205 1
planters enters 470 -95 1
daichi enters left smile-closed 1
sheaf enters near -90 1
curtain opens 60

quiet
& planters steps -70 0 160
songring enters 250 248 20
singing enters 250 416 6
singing moves 369 367 8
singing moves 418 248 8
singing moves 369 129 8
singing moves 250 80 8
singing moves 131 129 8
singing moves 82 248 8
singing moves 131 367 8
singing moves 250 416 8
& singing leaves 10
: 棚田の里は、田植えのさいちゅうだった。\nもう、四十日も。 / On the Terraces they were planting rice.\nThey had been at it for forty days.
& sheaf leaves 12
& songring leaves 12
daichi joy-laughs: おう、綴り手さん！　飯は食ったか！ / Binder! Have you eaten?
quiet
& paddy leaves 14
& planters leaves 14
daichi leaves 14
place road_day fades
daichi enters left smile 1
kotori enters right worried
& seedlings enters 0 -215 30
kotori worried-leans: こんにちは、大地さん。あの……どうして、道に苗が？ / Hello, Daichi. Um… why is there rice in the road?
daichi smile: 田んぼが終わったからな！ / We'd finished the paddies!
& house enters 0 -10 30
planter enters 30 325 30
kotori worried: 屋根にも、生えてますけど。 / And on the roofs?
daichi joy-points: 道が終わったからな！ / We'd finished the road!
& house leaves 20
planter leaves 20
mayor enters 0 -110 20
daichi worried-leans: ……さっき、村長に植えた。 / …We've just done the mayor.
kotori surprised: やめましょう！？ / Then stop?!
mayor leaves 20
songring enters 0 190 20
daichi worried: やめどきがねえんだ。田植え歌は二番までだろ。二番が終わると、また一番だ。 / We can't. The song's got two verses. And when you've done the second, what comes next? The first.
quiet
singing enters 0 358 6
singing moves 119 309 8
singing moves 168 190 8
singing moves 119 71 8
singing moves 0 22 8
singing moves -119 71 8
singing moves -168 190 8
singing moves -119 309 8
singing moves 0 358 8
& singing leaves 8
& songring leaves 16
rest enters 0 190 20
daichi calm-away: むかしは三番があったらしい。『今日は、ここまで』って歌だったとさ。 / They say there used to be a third one. It went, "That'll do for today."
& rest leaves 16
& daichi surprised
stranger: 上から失礼しまーす！ / Coming through from above!
kite enters 330 1000 1
& kite moves 200 250 14
sound SE_305_HitHeavy
screen shakes splash
tsubasa enters centre above joy 6
tsubasa walks centre 6
tsubasa joy-laughs: 着水！　苗はぜんぶ、よけました！　……屋根のは、ごめんなさい！ / Splashdown! I missed all the rice! …Except the roof. Sorry about the roof!
kite leaves 14
tsubasa smile-gives: 港から速達です！　天城のおじいさんから、綴り手さんへ！ / Express from the harbour! Old Mr Amagi to the binder!
express enters 0 -85 14
: 『{夕日は、まだか}』 / "{Where's my sunset?}"
express leaves 14
kotori worried: ……旅に出て、まだ二日です。 / …We've only been gone for two days.
& daichi calm
tsubasa smile: つぎは、村長さんあてです！　ええと……どの苗ですか？ / And one for the mayor! Er… which of these is the mayor?
mayor enters 230 -110 20
daichi smile-points: いちばん育ちのいいやつだ。 / The one that's coming up nicely.
& tsubasa leaves 10
mayor leaves 20
place bamboo_day fades
& seedlings leaves 1
& paddy enters 0 -205 20
& daichi surprised
koharu enters centre joy
koharu joy: あのっ！　わたし、三番、おどれます！ / Excuse me! I can dance the third verse!
thirdverse enters 0 435 20
koharu joy-shows: 歌は消えちゃっても、足がおぼえてるんです。いち、に、さん、はいっ！ / The words are gone, but my feet still know it. And one, and two, and—!
quiet
koharu joy
& thirdverse leaves 20
& koharu steps -70 0 14
wait 16
& koharu steps 140 0 14
wait 16
koharu surprised-leans
koharu shakes splash
& sound SE_218_down
& spray enters -130 -160 10
koharu steps -200 -190 10
koharu surprised: わわっ！ / Whoa!
& spray leaves 20
together enters 75 288 20
koharu worried-blush: ……だれもいっしょに踊ってくれないと、ここで転ぶんです。かならず。 / …I always trip there. Unless somebody dances with me.
sheaf enters danceleft -90 14
daichi joy-laughs: なんだ、そんなことか。よし、みんな、手を止めろ！ / Is that all? Right, everybody! Put down your rice!
kotori surprised-blush: え、わたしもですか！？ / M-me too?
music off 40
quiet
& together leaves 20
sheaf moves danceleft -420 24
sheaf leaves 1
picture stays
daichi leaves 1
koharu leaves 1
kotori leaves 1
paddy leaves 1
yard enters 0 -331 1
dancers enters -150 -100 1
picture fades 40
: 三歩すすんで、くるりと回る。\nしゃがんで、なにかを、そっとかける。 / Three steps and a slow turn.\nKneel. Draw something up, very gently.
quiet
dancers steps 50 30 10
dancers steps 50 -30 10
footfall1 enters -50 -446 6
wait 14
dancers steps 50 30 10
dancers steps 50 -30 10
footfall2 enters 50 -446 6
wait 14
dancers steps 50 30 10
dancers steps 50 -30 10
footfall3 enters 150 -446 6
wait 14
spin enters 150 -345 14
dancersleft enters 150 -100 1
dancers leaves 1
wait 18
dancers enters 150 -100 1
dancersleft leaves 1
wait 18
dancersleft enters 150 -100 1
dancers leaves 1
wait 18
dancers enters 150 -100 1
dancersleft leaves 1
wait 38
picture stays
dancers leaves 1
footfall1 leaves 1
footfall2 leaves 1
footfall3 leaves 1
spin leaves 1
daichi enters danceleft smile-sits 1
kotori enters danceright smile-sits 1
koharu enters centre smile-sits 1
daichi steps 0 130 1
kotori steps 0 130 1
koharu steps 0 130 1
picture fades 30
& airquilt enters 0 -330 20
& airquilt2 enters danceleft -330 20
airquilt3 enters danceright -330 20
& airquilt moves 0 -140 60
& airquilt2 moves danceleft -140 60
airquilt3 moves danceright -140 60
& daichi smile-closed-sits
& kotori smile-closed-sits
koharu smile-closed-sits
: ……目をとじる。それで、おしまいだった。 / …Close your eyes. And that was all.
koharu surprised-sits: ……あれ？　これ、踊りじゃ、ないです。 / …Wait. That isn't a dance.
quiet
& airquilt leaves 20
& airquilt2 leaves 20
& airquilt3 leaves 20
& daichi leaves 20
& kotori leaves 20
tatami enters 60 -340 1
& yard leaves 30
bedtime enters 0 -116 30
wait 20
koharu calm-sits
koharu steps 220 0 30
coverlet enters 330 -96 20
wait 20
& koharu steps -220 0 70
coverlet moves 60 -96 70
koharu smile-sits: 小さい子に、ふとんをかけてあげてるんです。 / That's someone tucking in a child.
quiet
wait 30
& bedtime leaves 40
& coverlet leaves 40
koharu leaves 40
paddy enters 0 -205 40
tatami leaves 1
& singing enters -260 -200 10
singing moves -200 60 40
: すると、田の水が、小さな声でうたった。 / And then the water in the paddies began to sing.
& singing leaves 30
lullaby enters 0 130 50
: 『ねんねん　お日さま　ふとんの中\nあとは　ふくろう　読んでおく』 / "Hush, the sun has gone to bed,\nOwls will read the rest instead.
: 『とじた絵本の　つづきはね\nおやすみ　おやすみ　{また}――』 / Close your book and leave your sorrow:\nI'll be here {again}—"
quiet
heron enters offright 1100 1
sound SE_306_Swing
screen shakes shadow
& curtain black40% 10
heron moves 250 160 24
& lullaby leaves 8
songbit enters -130 316 8
: 黒い{鷺|さぎ}が舞いおりて、歌を、ひと口で飲みこんだ。 / A great black heron came down, and swallowed the song whole.
quiet
& songbit moves 40 344 14
songbit leaves 14
& heron moves offleft 1100 20
curtain opens 20
heron leaves 1
& daichi enters left worried
kotori enters right surprised
daichi calm: ……また、なんだ？ / …Again what?
music MERRY
quiet
songring enters 0 190 14
singing enters 0 358 6
singing moves 119 309 8
singing moves 168 190 8
singing moves 119 71 8
singing moves 0 22 8
singing moves -119 71 8
singing moves -168 190 8
singing moves -119 309 8
singing moves 0 358 8
& singing leaves 8
sheaf enters near -90 14
: どこかで、だれかが、一番をうたいはじめた。 / Somewhere, somebody started on the first verse.
& songring leaves 16
kotori surprised-leans: 大地さん！　手！　手が、苗を持ってます！ / Daichi! Your hands! You're holding rice!
daichi worried: ほんとだ。けど、もう植えるところがねえぞ。田んぼも、道も、屋根も……。 / So I am. But where? Paddies are done. Road's done. Roofs are done…
quiet
koharu enters centre surprised
daichi calm
koharu calm
& camera 1.1 60 40 50
wait 40
kotori worried: ……どうして、みんなで、わたしを見るんですか？ / …Why is everybody looking at me?
daichi calm-leans: すまん、ことり。じっとしててくれ。 / Sorry, Kotori. Hold still.
quiet
sheaf moves 330 330 30
& sheaf leaves 8
sound SE_015_CardSet
sprout enters right 420 8
wait 30
kotori surprised-blush: ………… / …………
quiet
wait 40
curtain black 30
