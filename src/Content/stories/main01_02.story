# Title: 百年前の客 / The Late Passenger
# Everything arrives at once, Haru relieves a colleague after a very long shift, and there is something on the back of a ticket.

shake rattle random 8 5 50
number edge = right + 200
number afar = offleft + -500
number gone = offright + 600
number moored = right + -75
number blown = right + 385
number risen = right + 280
number mast = left + 135
number far = left + -205
number mate = left + 0
number beside = right + -250
number stern = left + 20
number oar = left + -170
number guest = left + 80
number bow = left + 290
place quay_day
music MERRY
fleet enters afar -150 1
landingstage enters 0 -410 1
curtain opens 60

& fleet walks centre 150
: 四十そうの舟が、いっぺんに着いた。 / Forty boats arrived at once.
& lunchtower enters 0 -30 14
haru enters left joy
haru joy-laughs: 弁当も四十人前だ！ / With forty lunches!
quiet
& lunchtower leaves 14
& sound SE_027_SpecialGo 150
ding enters 220 240 14
haru surprised: 鐘も鳴ってる！　……なあ、鳴りすぎじゃねえか？ / And the bell's ringing! …Isn't it ringing a lot?
suzu enters centre worried
suzu worried-shows: たまっていた『りん』です。あと六十二回、あります。 / Those are the rings I missed. There are sixty-two to go.
ding leaves 20
kotori enters right smile
kotori: たいへん。今日は、お昼寝できませんね。 / Oh dear. No nap for you today, then.
suzu serious: ぎゃくです。六十二回、寝て、起きます。 / On the contrary. I must fall asleep and wake up sixty-two times.
quiet
suzu calm-closed-sleeps
wait 40
& sound SE_027_SpecialGo
suzu serious
wait 16
suzu serious: ……いそがしいので、失礼します。 / …I am very busy. Please excuse me.
suzu leaves 20
haru smile: 働き者だなあ。 / Hard worker, that one.
quiet
& fleet leaves 30
& haru leaves 20
& kotori leaves 20
music off 40
greatcarp enters -110 -40 1
ferrylamp enters 170 270 1
mouthticket enters 392 -66 1
mosspost enters 225 -340 1
mossrope enters 175 -30 1
place berth_day fades
haru: ……で。問題は、こいつだ。 / …And then there's him.
: 桟橋に、大きな鯉が横づけしていた。\nにじみは、もう抜けている。それでも、動かない。 / The great carp lay alongside the jetty, like a boat.\nThe blot had left him. He wasn't going anywhere.
quiet
camera 1.5 300 0 60
wait 40
& haru enters left calm 20
camera 1 0 0 40
kotori enters edge worried
kotori worried-leans: 鯉さん？　もう、帰ってもいいんですよ？ / Mr Carp? You can go home now.
& haru walks far 30
mio enters mate calm
mio calm-points: 口に、なにかくわえています。 / He is holding something in his mouth.
& ferrylamp leaves 14
mouthticket moves 340 60 24
& mouthticket leaves 12
ticket enters 270 230 14
kotori surprised: 切符です！　『{最終便。夜渡ゆき。おひとり。前払い}』 / A ticket! "{Last ferry. To Yowatari. One person. Paid.}"
kotori worried: ……日付は、百年前です。 / …It's a hundred years old.
haru surprised: 百年前には、最終便があったのか。 / So there was a last ferry once.
ticket leaves 16
& awaited enters 90 262 16
awaited turns
haru calm: 客は金を払って、来なかった。で、親方は舟を出さずに、待ってた。 / And somebody paid for it and never came. So he held the boat.
mio calm: 百年は、すこし長いかと。 / A hundred years seems generous.
haru serious: 渡し守の決まりだ。金をもらったら、その客を乗せるまで岸を離れねえ。 / It's the first rule on the water. They've paid, so you don't leave without them.
quiet
& mio leaves 30
& kotori leaves 30
& awaited leaves 30
ferrylamp enters 170 270 30
haru serious-away
& haru walks -90 60
camera 1.2 130 0 60
wait 20
haru serious-away: ……親方。長い番、おつかれさんでした。 / …Master. That was a long shift.
haru serious-closed-points: 交代だ。この客は、天城の渡しが引き受ける。 / You're relieved. This one's with the Amagi ferry now.
quiet
mossrope moves 175 below 40
picture stays
camera 1 0 0 1
greatcarp enters moored -40 1
ferrylamp enters right 270 1
mosspost leaves 1
landingstage leaves 1
deck enters 0 -470 1
haruboat enters stern -290 1
haru enters oar serious-points 1
lights up 1
picture fades 40
wait 30
ferrylamp moves bow -56 70
wait 20
haru calm-closed-sits
bubble enters blown -70 14
& bubble moves risen 280 120
wait 70
& greatcarp walks gone 300
wait 150
emptyseat enters guest -165 40
: 鯉は、泡をひとつ吐いた。\nそれから、百年ぶりに、岸を離れた。 / The carp let out a single bubble.\nThen, for the first time in a hundred years, he cast off.
quiet
picture stays
haru leaves 1
ferrylamp leaves 1
haruboat leaves 1
emptyseat leaves 1
bubble leaves 1
greatcarp leaves 1
deck leaves 1
landingstage enters 0 -410 1
place quay_day
grandpablows enters 0 -110 1
picture fades 40
honk enters 370 260 14
: 桟橋の先から、『おそい』の声は、しなかった。\nはなをかむ音がした。 / Nobody at the end of the pier shouted "Too slow".\nSomebody there was blowing his nose.
quiet
& honk leaves 20
grandpablows leaves 20
music STORY
& haru enters left smile
kotori enters right smile
caught enters beside 80 20
kotori smile-leans: あ。泡のなかに、字がありますよ。『{た}』です。 / Oh! There's a letter in the bubble. An "{O}".
quiet
caught leaves 6
& letter2 enters 90 180 10
letter1 enters -90 180 20
kotori calm: 茶屋であまった『ま』と、ならべると……『{また}』？ / If I put it after the T from the tea house, it says… "{TO}".
haru calm-closed: また。……また、なんだ？ / To. …To who?
quiet
& letter1 leaves 20
letter2 leaves 20
mio enters 80 calm
jokeflag enters mast -700 1
& jokeflag moves mast 26 50
mio calm-shows: 旗を揚げます。 / I am raising the flag.
haru worried: やめろ、澪さん。 / Mio, don't.
mio smile: 『また旅に出ます』と、猫の置き手紙。……{またたび}。 / "To sea, or not to sea."
quiet
lights up
haru calm-away
wait 50
& jokeflag moves mast -700 90
mio calm: 旗を、下ろします。 / I am lowering the flag.
& jokeflag leaves 20
mio leaves 20
quiet
lights up
haru smile
drawer enters 0 -134 20
& letter1 enters -90 240 10
letter2 enters 90 240 10
& letter1 moves -60 -60 30
letter2 moves 60 -60 30
& letter1 leaves 10
letter2 leaves 10
kotori smile-leans: これも『あとで』の引き出しに、しまっておきますね。 / I'll put it in my drawer. The one marked "later".
haru smile-leans: なにが入ってんだ、そこ。 / What's in there?
kotori smile: いまはわからなくて、あとでわかるもの、ぜんぶです。 / Everything that I don't understand yet.
haru sly: 重そうだな。 / Sounds heavy.
& drawer shakes rattle
kotori worried-blush: ……最近、閉まりません。 / …It doesn't close any more.
quiet
& drawer leaves 20
kotori leaves 20
lights up
haru calm
haru walks centre 50
& heldticket enters 1 6 4
haru surprised-shows: おーい、ことり、切符！　……行っちまった。ん？　裏に、なんか書いてあるな。 / Hey, Kotori, you forgot the ticket! …Huh. There's something on the back.
music off 30
quiet
& haru leaves 20
& heldticket leaves 36
ticketfront enters 0 120 30
wait 60
& ticketfront leaves 8
ticketturn enters 0 120 8
& ticketturn leaves 8
ticketback enters 0 120 8
camera 1.15 0 65 60
: 走り書きだった。\n『{船を待たせてください}。いま、走っています』 / It was a scrawl.\n"{Please hold the boat}. I'm running."
quiet
sound SE_026_Move 150
wait 60
curtain black 90
