# Title: 蛍の値段 / The Price of a Firefly
# Firefly Market: Hikaru runs the busiest stall of all, and sells nothing.

place town_night
music MERRY
weather fireflies
curtain opens 60

hikaru enters left joy
hikaru: いらっしゃい、いらっしゃーい！　タロウだよ！　百匹いるよ！ / Step right up! Taros! One hundred Taros!
minori enters right smile
minori: にぎやかねえ。坊や、それで売り物はどれ？ / My, what a crowd. And which of them is for sale?
hikaru smile: ない！ / None!
minori surprised: ……蛍市よ、ここ。 / …This is the Firefly Market.
hikaru serious: タロウは売らない。家族だもん。 / I don't sell Taros. They're family.
minori: じゃあ、何を商っているのかしら。 / Then what exactly do you trade in?
hikaru sly: じまん。 / Bragging.
quiet
sound SE_004_Tap
wait 30
minori calm: 仕入れ、なし。在庫、減らず。行列、四十人。 / Nothing bought. Nothing used up. Forty people in the queue.
minori worried: 二十年この道で、こんなに筋のいい商売は初めて見たわ……。 / Twenty years in the trade, and I have never seen a sounder business…
hikaru smile: みのり姉ちゃんなら、いくらで買う？　タロウ。 / How much would you pay, Minori? For a Taro.
minori sly: あら、目利きを頼むの？　高いわよ。ええと、餌代に、灯り代に―― / You want a valuation? Those cost extra. Let me see: food, lighting…
quiet
music off 40
wait 20
: 蛍が一匹、そろばんにとまった。\n玉のひとつが、ぽうっと光った。 / A firefly settled on her abacus.\nOne of the beads began to glow.
minori surprised: ……合わない。この子がいると、玉がひとつ多いの。 / …It won't add up. With him there, I have one bead too many.
hikaru calm: じいちゃんがさ、タロウは朝まで光るって。 / Grandpa says a Taro shines until morning.
minori: 朝って、いつ？ / And when is morning?
hikaru: 知らない。来たことないもん。 / Dunno. There's never been one.
hikaru worried: ……来たら、どうなるのかな。 / …What happens to them if it comes?
quiet
wait 40
& camera 1.15 150 40 80
minori calm-closed: ……この子たちは、帳簿の外ね。 / …These I'll keep out of the books.
minori calm: 値札をつけたものはね、いつか、かならず売れてしまうの。 / Put a price on a thing, and sooner or later somebody pays it.
music HOME_yoru
& camera 1 0 0 60
hikaru surprised: でも、場所代は？　おれ、お金ないよ。 / But what about my stall fee? I haven't any money.
minori smile: じまんをひとつ。とびきりのを。 / One brag. Your finest.
hikaru joy: まかせて！　えっとね、この右から三番目のタロウはね―― / All right! So, this one here, third Taro from the right…
: 長い話だった。行列は、だれひとり帰らなかった。 / It was a very long story. Nobody left the queue.
music off 60
curtain black 60
