# Title: 橋の数えかた / How to Count Bridges
# There is one bridge too many. Kei has a delivery on it, and Ayame keeps hold of him by a whistle.

shake boom random 18 5 30
number edge = right + 130
number outside = left + -130
place bridges_twilight
camera 1.3 -200 -60 1
music MERRY
curtain opens 60

quiet
camera 1 0 0 120
eighth enters -360 -10 60
crossers enters -540 62 20
& crossers moves -300 86 200
: 七つ橋の町には、橋が八つあった。 / The town of Seven Bridges had eight bridges.
crossers leaves 50
landingstage enters 0 -410 1
botan enters outside joy
botan joy-points: 数えるね！　ひとーつ、せーの、{どーん}！ / I'll count them! One, and… {BOOM!}
sound SE_305_HitHeavy
& boom enters 100 190 4
& screen shakes boom
curtain white 4
curtain opens 16
kotori enters edge surprised 6
smoke enters 100 150 20
boom leaves 20
kotori: 減らさないでください！ / Please don't subtract!
& smoke leaves 50
botan smile: 花火で数えると、忘れないよ？ / You never forget a number if it explodes.
ayame enters centre smile-shows
sevenbridges enters 0 420 20
ayame: この町では、歌で数えるんですよ。橋ひとつに、一番ずつ。 / We count them by singing. One verse for every bridge.
& home enters 413 426 20
ayame: 七番をうたい終わるころには、家に着いています。 / When you've sung the seventh, you're home.
& home leaves 20
& onemore enters 413 420 40
ayame worried: それが、このごろ……うたい終わっても、まだ橋の上なんです。 / Only, lately, you finish the seventh, and there's still a bridge under your feet.
kotori worried: 渡った人は、どうなったんですか？ / What happened to those who crossed it?
ayame worried-away: まだ、だれも。豆腐屋さんに、先生に、床屋さん……。 / Nobody's back yet. The tofu seller, the schoolmaster, the barber…
& sevenbridges leaves 20
& onemore leaves 20
& ayame leaves 20
quiet
wildmayor enters 70 -100 20
barber enters 270 -60 20
& barber steps -20 0 14
wait 20
sound SE_004_Tap
halfmayor enters 70 -100 14
wildmayor leaves 10
botan surprised: 床屋さんはね、町長さんの{途中}で行っちゃった！ / The barber left in the {middle of the mayor}!
quiet
barber leaves 14
barberaway enters -150 96 8
barberaway moves -320 108 70
barberaway leaves 30
: 橋のたもとで、町長が手をふった。\n右半分だけ、さっぱりしていた。 / On the bank, the mayor gave a wave.\nHis right half looked very smart.
quiet
wait 40
halfmayor leaves 20
quiet
sound SE_306_Swing
kei enters centre above calm 1
kei walks centre 14
kei calm-shows: ……届けに来た。 / …Delivery.
kotori surprised: わっ、上から！？ / Wah! From the roof?!
kei: 港の老人から、綴り手に。 / From an old man at the harbour. For the binder.
sunless enters 0 -50 14
: 『{暮藍のは、数に入れるな}』 / "{The one in Kureai doesn't count.}"
& sunless leaves 14
kotori smile: ふふっ。……景さん、遠いところを、ありがとうござ―― / Ha ha. …You came such a long way, Kei! Thank y—
kei serious: 礼はいらない。 / Don't.
botan joy-laughs: かっこいいーっ！ / You're so cool!
kei serious-away: それも、いらない。 / Don't do that, either.
kei calm-shows: もう一通ある。宛先は、{八つめの橋}だ。 / There's one more. It's addressed to {the eighth bridge}.
quiet
toeighth enters 0 -10 20
wait 50
& toeighth leaves 20
& botan leaves 20
& kotori leaves 20
& kei leaves 20
& eighth leaves 20
music off 60
place span_twilight fades
weather mist
kei enters 60 calm
ayame enters left serious
ayame: いけません。渡ったら、帰れないんですよ。 / You mustn't. Nobody comes back.
kei: 宛先がある。なら、行く。 / It has an address. So I go.
quiet
wait 40
ayame calm-shows: ……でしたら、わたしがここで、うたっています。聞こえたら、返事をください。 / …Then I'll sing. Here, where you can hear me. And you answer.
kei worried: 歌は、うたわない。 / I don't sing.
ayame smile-shows: 口笛でけっこうです。 / You may whistle.
kei worried-blush: …………一度だけだ。 / …………Once.
quiet
kei calm-away
kei walks offright 110
kei leaves 1
ayame calm-closed-shows
lights up 12
hersong enters -250 170 14
hersong moves 60 220 60
hersong leaves 14
keinear enters 400 -80 40
: 一番。橋のむこうから、口笛が返ってきた。 / The first verse. From the other side came a whistle.
quiet
botan enters 0 calm
botan worried: ……へただね。 / …He's terrible.
ayame smile-closed-shows: ええ、とっても。だから、あの人だとわかるんです。 / Awful. That's how I know it's him.
quiet
& keinear leaves 40
hersong enters -250 170 14
hersong moves 160 370 60
hersong leaves 14
keifar enters 440 -60 40
: 三番。口笛は、遠くなった。 / The third verse. The whistle was farther off.
quiet
& keifar leaves 40
hersong enters -250 170 14
& hersong moves 160 370 60
keigone enters 500 -50 50
hersong leaves 14
: 五番。風かもしれなかった。 / The fifth. It might have been the wind.
quiet
keigone leaves 60
hersong enters -250 170 14
hersong moves 300 370 80
hersong leaves 40
ayame worried-closed-shows
: 七番。……返事は、なかった。 / The seventh. …There was no answer.
quiet
wait 80
ayame calm: 息つぎ、ですね。きっと。 / He's taking a breath. I expect.
botan worried-leans: あやめ……。 / Ayame…
ayame calm-shows: もう一度、一番から―― / Let me just start again, from the—
quiet
wait 40
lights up
singer enters 400 -30 50
song enters 260 120 14
song moves 250 370 30
song moves -210 370 70
song leaves 20
: 霧の中で、だれかが、{八番}をうたいはじめた。 / In the mist, somebody began to sing {an eighth verse}.
: 『ねんねん　お日さま　ふとんの中――』 / "Hush, the sun has gone to bed…"
keisings enters 240 350 16
botan joy: わ、うまい！　景、いっぱい練習した！？ / Oh, he got good! Did he practise?
quiet
ayame serious
keisings leaves 20
& singer leaves 60
masked enters 380 0 90
ayame: ……{景さんでは、ありません}。 / …{That isn't Kei}.
sound SE_023_BossEncount
curtain black 50
