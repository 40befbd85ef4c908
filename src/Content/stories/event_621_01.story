# Title: 蛍の値段 / The Price of a Firefly
# Firefly Market: Hikaru runs the busiest stall of all, and sells nothing.

number edge = right + 110
number musing = left + 430
number beads = edge + -330
place market_night
music MERRY
weather fireflies
stall enters left 10 1
crowd enters 330 -210 1
hikaru enters left joy 1
curtain opens 60

hikaru joy-laughs: いらっしゃい、いらっしゃーい！　タロウだよ！　百匹いるよ！ / Step right up! Taros! One hundred Taros!
& crowd leaves 40
minori enters edge smile
minori smile-points: にぎやかねえ。坊や、それで売り物はどれ？ / My, what a crowd. And which of them is for sale?
hikaru smile: ない！ / None!
minori surprised: ……蛍市よ、ここ。 / …This is the Firefly Market.
& taro enters -160 120 20
hikaru serious-shows: タロウは売らない。家族だもん。 / I don't sell Taros. They're family.
minori calm: じゃあ、何を商っているのかしら。 / Then what exactly do you trade in?
hikaru sly: じまん。 / Bragging.
quiet
& taro leaves 20
& camera 1.5 -390 120 30
sound SE_004_Tap
wait 60
& camera 1 0 0 40
minori calm-shows: 仕入れ、なし。在庫、減らず。行列、四十人。 / Nothing bought. Nothing used up. Forty people in the queue.
minori worried: 二十年この道で、こんなに筋のいい商売は初めて見たわ……。 / Twenty years in the trade, and I have never seen a sounder business…
hikaru smile-leans: みのり姉ちゃんなら、いくらで買う？　タロウ。 / How much would you pay, Minori? For a Taro.
& askingprice enters beads 236 14
abacus enters beads 40 20
minori sly-gives: あら、目利きを頼むの？　高いわよ。ええと、餌代に、灯り代に―― / You want a valuation? Those cost extra. Let me see: food, lighting…
quiet
music off 40
taro enters -300 300 10
taro moves beads 110 70
bead enters beads 32 30
wait 20
: 蛍が一匹、そろばんにとまった。\n玉のひとつが、ぽうっと光った。 / A firefly settled on her abacus.\nOne of the beads began to glow.
minori surprised-gives: ……合わない。この子がいると、玉がひとつ多いの。 / …It won't add up. With him there, I have one bead too many.
hikaru calm: じいちゃんがさ、タロウは朝まで光るって。 / Grandpa says a Taro shines until morning.
minori calm-gives: 朝って、いつ？ / And when is morning?
hikaru calm-away: 知らない。来たことないもん。 / Dunno. There's never been one.
& askingprice leaves 14
ifmorning enters musing 300 20
hikaru worried: ……来たら、どうなるのかな。 / …What happens to them if it comes?
quiet
& bead leaves 30
wait 40
& ifmorning leaves 20
askingprice enters beads 236 14
& camera 1.15 60 40 80
minori calm-closed-gives: ……この子たちは、帳簿の外ね。 / …These I'll keep out of the books.
& abacus leaves 30
& taro moves 190 180 60
& askingprice moves beads -700 60
minori calm-leans: 値札をつけたものはね、いつか、かならず売れてしまうの。 / Put a price on a thing, and sooner or later somebody pays it.
music HOME_yoru
& camera 1 0 0 60
hikaru surprised: でも、場所代は？　おれ、お金ないよ。 / But what about my stall fee? I haven't any money.
& askingprice leaves 1
minori smile: じまんをひとつ。とびきりのを。 / One brag. Your finest.
& taro moves -160 120 40
hikaru joy-points: まかせて！　えっとね、この右から三番目のタロウはね―― / All right! So, this one here, third Taro from the right…
minori walks 530 20
& minori smile-sits
& crowd enters 0 -230 60
taros enters centre 260 60
: 長い話だった。行列は、だれひとり帰らなかった。 / It was a very long story. Nobody left the queue.
music off 60
curtain black 60
