# Title: 昼寝の心得 / Rules for a Nap
# Suzu practises waking up, six times a day, which requires lying down first. Everything is whispered; there is no music at all.

place shrine_day
suzu enters 0 calm
curtain opens 90

suzu calm: ……お静かに。これから、昼寝です。お仕事です。 / …Quiet, please. I'm going to have a nap. On duty.
& bell enters 240 -150 20
suzu serious-points: 心得、その一。鈴は、枕の右。左だと、寝返りで鳴ります。 / Rule one. The bell goes to the right of the pillow. I roll to the left.
& cakes enters -290 -170 20
suzu serious: その二。おやつは、寝る前に。あとだと、楽しみで眠れません。 / Rule two. Cakes come before. If they come after, I lie there thinking about them.
& camera 1.4 -290 -150 40
: おやつは、二人分あった。 / There was cake for two.
& camera 1 0 0 30
& cakes leaves 30
suzu serious-leans: その三。綴り手さんは、起こす係です。寝てはいけません。 / Rule three. You're the one who wakes me. So no sleeping.
suzu calm: ……『それが、お仕事？』という顔ですね。 / …You're making a "that's work?" face.
suzu serious-shows: いちばん大事な『りん』は、朝いちばんの『りん』です。それで、みんなが起きます。 / The most important ring is the one first thing in the morning. It gets everybody up.
suzu calm-points: でも、ここはもう、お昼です。朝いちばんが、まだ来ません。 / But it's already noon here. First thing in the morning hasn't come yet.
suzu calm: だから、起きる練習をしています。六回ずつ。 / So I practise getting up. Six times a day.
suzu smile: 起きるには、まず寝ないと。 / And before you get up, you have to lie down.
: すきのない理屈だった。 / You could find nothing wrong with that.
quiet
napbed enters 0 -1100 1
napbed moves 0 -330 40
suzu calm-closed-sits: では。おやすみなさい。 / Well then. Good night.
quiet
suzu calm-closed-sleeps
weather petals
wait 70
suzu surprised
suzu: 起きました！　いまの、いくつ数えるあいだでしたか。 / I'm up! How long was that?
three enters -330 below 1
& three moves -330 70 24
: 三つ。 / You held up three fingers.
suzu worried: 三つ……。それは、まばたきです。 / Three… That's not a nap. That's a blink.
quiet
three moves -330 below 20
wait 30
effect sepia 40
suzu calm-closed-sleeps
suzu: ……ひいおばあちゃんは、一回だけ、寝すごしました。百年前に。 / …My great-grandmother overslept. Only once. A hundred years ago.
quiet
suzu surprised-sits
backs enters 0 0 50
suzu worried-sits: 起きたら、お日さまが止まっていて。……みんな、なんにも言わなかったそうです。 / When she woke up, the sun had stopped. …And nobody said anything to her. Nobody at all.
quiet
wait 50
backs leaves 50
effect off 40
suzu worried-sits
& camera 1.25 40 -20 90
wait 60
& bell moves 370 -150 40
binderbag enters 250 -120 40
: あなたは、枕の右に座った。 / You sat down to the right of the pillow.
suzu calm-sits: ……そこは、鈴の場所です。 / …That's where the bell goes.
suzu smile-closed-sits: ……でも、いいです。 / …But you can stay.
quiet
suzu calm-closed-sleeps
wait 120
sound SE_055_gacha_kakeraSet
bell steps 0 14 8
bell steps 0 -14 16
wait 30
: 風が、鈴を鳴らした。 / The wind rang the bell.
suzu calm-closed-sleeps: ……まだです。 / …Not yet.
curtain black 120
