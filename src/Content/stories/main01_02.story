# Title: 百年前の客 / The Late Passenger
# Everything arrives at once, Haru relieves a colleague after a very long shift, and there is something on the back of a ticket.

place harbour_day
music MERRY
curtain opens 60

: 四十そうの舟が、いっぺんに着いた。 / Forty boats arrived at once.
& sound SE_027_SpecialGo 150
suzu enters centre worried
haru enters left joy
haru: 弁当も四十人前だ！　鐘も鳴ってる！　……なあ、鳴りすぎじゃねえか？ / With forty lunches! And the bell's ringing! …Isn't it ringing a lot?
suzu: たまっていた『りん』です。あと六十二回、あります。 / Those are the rings I missed. There are sixty-two to go.
kotori enters right smile
kotori: たいへん。今日は、お昼寝できませんね。 / Oh dear. No nap for you today, then.
suzu serious: ぎゃくです。六十二回、寝て、起きます。 / On the contrary. I must fall asleep and wake up sixty-two times.
suzu: ……いそがしいので、失礼します。 / …I am very busy. Please excuse me.
suzu leaves 20
haru smile: 働き者だなあ。 / Hard worker, that one.
haru calm: ……で。問題は、こいつだ。 / …And then there's him.
music off 40
& carp enters 60 -120 40
: 桟橋に、大きな鯉が横づけしていた。\nにじみは、もう抜けている。それでも、動かない。 / The great carp lay alongside the jetty, like a boat.\nThe blot had left him. He wasn't going anywhere.
kotori worried: 鯉さん？　もう、帰ってもいいんですよ？ / Mr Carp? You can go home now.
mio enters centre calm
mio: 口に、なにかくわえています。 / He is holding something in his mouth.
kotori surprised: 切符です！　『{最終便。夜渡ゆき。おひとり。前払い}』 / A ticket! "{Last ferry. To Yowatari. One person. Paid.}"
kotori worried: ……日付は、百年前です。 / …It's a hundred years old.
haru surprised: 百年前には、最終便があったのか。 / So there was a last ferry once.
haru calm: 客は金を払って、来なかった。で、親方は舟を出さずに、待ってた。 / And somebody paid for it and never came. So he held the boat.
mio: 百年は、すこし長いかと。 / A hundred years seems generous.
haru: 渡し守の決まりだ。金をもらったら、その客を乗せるまで岸を離れねえ。 / It's the first rule on the water. They've paid, so you don't leave without them.
quiet
haru serious
haru steps 70 0 30
wait 20
haru: ……親方。長い番、おつかれさんでした。 / …Master. That was a long shift.
haru serious-closed: 交代だ。この客は、天城の渡しが引き受ける。 / You're relieved. This one's with the Amagi ferry now.
quiet
& carp moves offright -120 200
wait 60
: 鯉は、泡をひとつ吐いた。\nそれから、百年ぶりに、岸を離れた。 / The carp let out a single bubble.\nThen, for the first time in a hundred years, he cast off.
: 桟橋の先から、『おそい』の声は、しなかった。\nはなをかむ音がした。 / Nobody at the end of the pier shouted "Too slow".\nSomebody there was blowing his nose.
music STORY
kotori smile: あ。泡のなかに、字がありますよ。『{た}』です。 / Oh! There's a letter in the bubble. An "{O}".
kotori: 茶屋であまった『ま』と、ならべると……『{また}』？ / If I put it after the T from the tea house, it says… "{TO}".
haru calm-closed: また。……また、なんだ？ / To. …To who?
haru calm
mio: 旗を揚げます。 / I am raising the flag.
haru worried: やめろ、澪さん。 / Mio, don't.
mio smile: 『また旅に出ます』と、猫の置き手紙。……{またたび}。 / "To sea, or not to sea."
quiet
wait 50
mio calm: 旗を、下ろします。 / I am lowering the flag.
mio leaves 20
kotori: これも『あとで』の引き出しに、しまっておきますね。 / I'll put it in my drawer. The one marked "later".
haru smile: なにが入ってんだ、そこ。 / What's in there?
kotori: いまはわからなくて、あとでわかるもの、ぜんぶです。 / Everything that I don't understand yet.
haru sly: 重そうだな。 / Sounds heavy.
kotori worried-blush: ……最近、閉まりません。 / …It doesn't close any more.
kotori leaves 20
haru calm
haru walks centre 50
haru: おーい、ことり、切符！　……行っちまった。ん？　裏に、なんか書いてあるな。 / Hey, Kotori, you forgot the ticket! …Huh. There's something on the back.
music off 30
camera 1.25 0 80 50
quiet
wait 20
: 走り書きだった。\n『{船を待たせてください}。いま、走っています』 / It was a scrawl.\n"{Please hold the boat}. I'm running."
quiet
sound SE_026_Move 150
wait 60
curtain black 90
