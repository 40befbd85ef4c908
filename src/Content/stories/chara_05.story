# Title: 昼寝の心得 / Rules for a Nap
# Suzu practises waking up, six times a day, which requires lying down first. Everything is whispered; there is no music at all.

place shrine_day
curtain opens 90

suzu enters centre calm
suzu: ……お静かに。これから、昼寝です。お仕事です。 / …Quiet, please. I'm going to have a nap. On duty.
suzu serious: 心得、その一。鈴は、枕の右。左だと、寝返りで鳴ります。 / Rule one. The bell goes to the right of the pillow. I roll to the left.
suzu: その二。おやつは、寝る前に。あとだと、楽しみで眠れません。 / Rule two. Cakes come before. If they come after, I lie there thinking about them.
: おやつは、二人分あった。 / There was cake for two.
suzu: その三。綴り手さんは、起こす係です。寝てはいけません。 / Rule three. You're the one who wakes me. So no sleeping.
suzu calm: ……『それが、お仕事？』という顔ですね。 / …You're making a "that's work?" face.
suzu serious: いちばん大事な『りん』は、朝いちばんの『りん』です。それで、みんなが起きます。 / The most important ring is the one first thing in the morning. It gets everybody up.
suzu: でも、ここはもう、お昼です。朝いちばんが、まだ来ません。 / But it's already noon here. First thing in the morning hasn't come yet.
suzu: だから、起きる練習をしています。六回ずつ。 / So I practise getting up. Six times a day.
suzu smile: 起きるには、まず寝ないと。 / And before you get up, you have to lie down.
: すきのない理屈だった。 / You could find nothing wrong with that.
suzu calm-closed: では。おやすみなさい。 / Well then. Good night.
quiet
suzu steps 0 -150 50
weather petals
wait 70
suzu surprised
suzu steps 0 150 8
suzu: 起きました！　いまの、いくつ数えるあいだでしたか。 / I'm up! How long was that?
: 三つ。 / You held up three fingers.
suzu worried: 三つ……。それは、まばたきです。 / Three… That's not a nap. That's a blink.
quiet
wait 40
suzu calm: ……ひいおばあちゃんは、一回だけ、寝すごしました。百年前に。 / …My great-grandmother overslept. Only once. A hundred years ago.
suzu: 起きたら、お日さまが止まっていて。……みんな、なんにも言わなかったそうです。 / When she woke up, the sun had stopped. …And nobody said anything to her. Nobody at all.
quiet
& camera 1.25 0 40 90
wait 90
: あなたは、枕の右に座った。 / You sat down to the right of the pillow.
suzu calm: ……そこは、鈴の場所です。 / …That's where the bell goes.
suzu smile-closed: ……でも、いいです。 / …But you can stay.
quiet
suzu steps 0 -150 90
wait 90
sound SE_055_gacha_kakeraSet
wait 50
: 風が、鈴を鳴らした。 / The wind rang the bell.
suzu calm-closed: ……まだです。 / …Not yet.
curtain black 120
