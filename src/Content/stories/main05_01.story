# Title: 橋の数えかた / How to Count Bridges
# There is one bridge too many. Kei has a delivery on it, and Ayame keeps hold of him by a whistle.

shake boom random 18 5 30
place bridges_twilight
music MERRY
curtain opens 60

: 七つ橋の町には、橋が八つあった。 / The town of Seven Bridges had eight bridges.
botan enters left joy
botan: 数えるね！　ひとーつ、せーの、{どーん}！ / I'll count them! One, and… {BOOM!}
sound SE_305_HitHeavy
& screen shakes boom
kotori enters right surprised 6
kotori: 減らさないでください！ / Please don't subtract!
botan smile: 花火で数えると、忘れないよ？ / You never forget a number if it explodes.
ayame enters centre smile
ayame: この町では、歌で数えるんですよ。橋ひとつに、一番ずつ。 / We count them by singing. One verse for every bridge.
ayame: 七番をうたい終わるころには、家に着いています。 / When you've sung the seventh, you're home.
ayame worried: それが、このごろ……うたい終わっても、まだ橋の上なんです。 / Only, lately, you finish the seventh, and there's still a bridge under your feet.
kotori worried: 渡った人は、どうなったんですか？ / What happened to those who crossed it?
ayame: まだ、だれも。豆腐屋さんに、先生に、床屋さん……。 / Nobody's back yet. The tofu seller, the schoolmaster, the barber…
botan surprised: 床屋さんはね、町長さんの{途中}で行っちゃった！ / The barber left in the {middle of the mayor}!
: 橋のたもとで、町長が手をふった。\n右半分だけ、さっぱりしていた。 / On the bank, the mayor gave a wave.\nHis right half looked very smart.
ayame leaves 20
sound SE_306_Swing
kei enters centre calm 6
kei: ……届けに来た。 / …Delivery.
kotori surprised: わっ、上から！？ / Wah! From the roof?!
kei: 港の老人から、綴り手に。 / From an old man at the harbour. For the binder.
: 『{暮藍のは、数に入れるな}』 / "{The one in Kureai doesn't count.}"
kotori smile: ふふっ。……景さん、遠いところを、ありがとうござ―― / Ha ha. …You came such a long way, Kei! Thank y—
kei serious: 礼はいらない。 / Don't.
botan joy: かっこいいーっ！ / You're so cool!
kei: それも、いらない。 / Don't do that, either.
kei calm: もう一通ある。宛先は、{八つめの橋}だ。 / There's one more. It's addressed to {the eighth bridge}.
botan leaves 20
ayame enters left serious
ayame: いけません。渡ったら、帰れないんですよ。 / You mustn't. Nobody comes back.
kei: 宛先がある。なら、行く。 / It has an address. So I go.
quiet
wait 40
ayame calm: ……でしたら、わたしがここで、うたっています。聞こえたら、返事をください。 / …Then I'll sing. Here, where you can hear me. And you answer.
kei worried: 歌は、うたわない。 / I don't sing.
ayame smile: 口笛でけっこうです。 / You may whistle.
kei worried-blush: …………一度だけだ。 / …………Once.
kei leaves 30
weather mist
music off 60
ayame walks centre 60
botan enters left calm
quiet
wait 30
ayame calm-closed
: 一番。橋のむこうから、口笛が返ってきた。 / The first verse. From the other side came a whistle.
botan worried: ……へただね。 / …He's terrible.
ayame smile-closed: ええ、とっても。だから、あの人だとわかるんです。 / Awful. That's how I know it's him.
: 三番。口笛は、遠くなった。\n五番。風かもしれなかった。 / The third verse. The whistle was farther off.\nThe fifth. It might have been the wind.
ayame worried-closed
: 七番。……返事は、なかった。 / The seventh. …There was no answer.
quiet
wait 70
ayame calm: 息つぎ、ですね。きっと。 / He's taking a breath. I expect.
kotori worried: あやめさん……。 / Ayame…
ayame: もう一度、一番から―― / Let me just start again, from the—
quiet
wait 40
: 霧の中で、だれかが、{八番}をうたいはじめた。 / In the mist, somebody began to sing {an eighth verse}.
: 『ねんねん　お日さま　ふとんの中――』 / "Hush, the sun has gone to bed…"
botan surprised: わ、うまい！　景、いっぱい練習した！？ / Oh, he got good! Did he practise?
quiet
ayame serious
wait 40
ayame: ……{景さんでは、ありません}。 / …{That isn't Kei}.
sound SE_023_BossEncount
curtain black 50
