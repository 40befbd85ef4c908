# Title: 昼寝の心得 / Rules for a Nap
# Suzu practises waking up, six times a day, which requires lying down first. Everything is whispered; there is no music at all.

shake stuck random 6 4 20
shake swing right 26 14 84
shake jingle right 16 6 26
place shrine_day
sunnest enters 385 235 1
suzu enters 0 calm
curtain opens 90

suzu calm: ……お静かに。これから、昼寝です。お仕事です。 / …Quiet, please. I'm going to have a nap. On duty.
& nappillow enters 0 -200 20
& bell enters 430 -190 20
suzu serious-points: 心得、その一。鈴は、枕の右。左だと、寝返りで鳴ります。 / Rule one. The bell goes to the right of the pillow. I roll to the left.
& cakes enters -480 -200 20
suzu serious: その二。おやつは、寝る前に。あとだと、楽しみで眠れません。 / Rule two. Cakes come before. If they come after, I lie there thinking about them.
& camera 1.25 -190 -60 40
: おやつは、二人分あった。 / There was cake for two.
& camera 1 0 0 30
& cakes leaves 30
napbed enters 0 below 1
& nappillow moves 0 -130 30
& napbed moves 0 -330 30
suzu serious-leans: その三。綴り手さんは、起こす係です。寝てはいけません。 / Rule three. You're the one who wakes me. So no sleeping.
suzu calm: ……『それが、お仕事？』という顔ですね。 / …You're making a "that's work?" face.
bell leaves 8
& ringmorning enters -390 290 30
suzu serious-shows: いちばん大事な『りん』は、朝いちばんの『りん』です。それで、みんなが起きます。 / The most important ring is the one first thing in the morning. It gets everybody up.
& ringmorning leaves 40
& bell enters 430 -190 20
suzu calm-points: でも、ここはもう、お昼です。朝いちばんが、まだ来ません。 / But it's already noon here. First thing in the morning hasn't come yet.
quiet
suzu calm-closed-sleeps
wait 20
bell leaves 1
& count1 enters -520 230 8
suzu joy-shows
suzu steps 0 90 6
sound SE_055_gacha_kakeraSet
& suzu shakes jingle
bellrings enters 0 -40 4
wait 26
bellrings leaves 4
suzu steps 0 -90 6
& count1 leaves 8
bell enters 430 -190 1
suzu calm-closed-sleeps
wait 12
bell leaves 1
& count2 enters -520 230 8
suzu joy-shows
suzu steps 0 90 6
sound SE_055_gacha_kakeraSet
& suzu shakes jingle
bellrings enters 0 -40 4
wait 26
bellrings leaves 4
suzu steps 0 -90 6
& count2 leaves 8
bell enters 430 -190 1
suzu calm-closed-sleeps
wait 12
bell leaves 1
& count3 enters -520 230 8
suzu joy-shows
suzu steps 0 90 6
sound SE_055_gacha_kakeraSet
& suzu shakes jingle
bellrings enters 0 -40 4
wait 26
bellrings leaves 4
suzu steps 0 -90 6
& count3 leaves 8
bell enters 430 -190 1
suzu calm-closed-sleeps
wait 12
bell leaves 1
& count4 enters -520 230 8
suzu joy-shows
suzu steps 0 90 6
sound SE_055_gacha_kakeraSet
& suzu shakes jingle
bellrings enters 0 -40 4
wait 26
bellrings leaves 4
suzu steps 0 -90 6
& count4 leaves 8
bell enters 430 -190 1
suzu calm-closed-sleeps
wait 12
bell leaves 1
& count5 enters -520 230 8
suzu joy-shows
suzu steps 0 90 6
sound SE_055_gacha_kakeraSet
& suzu shakes jingle
bellrings enters 0 -40 4
wait 26
bellrings leaves 4
suzu steps 0 -90 6
& count5 leaves 8
bell enters 430 -190 1
suzu calm-closed-sleeps
wait 12
bell leaves 1
& count6 enters -520 230 8
suzu joy-shows
suzu steps 0 90 6
sound SE_055_gacha_kakeraSet
& suzu shakes jingle
bellrings enters 0 -40 4
wait 26
bellrings leaves 4
suzu steps 0 -90 6
& count6 leaves 8
bell enters 430 -190 1
suzu calm-closed-sleeps
wait 12
suzu calm: だから、練習しています。起きて、『りん』。六回ずつ。 / So I practise. Up, and ring. Six times a day.
suzu smile: 起きるには、まず寝ないと。 / And before you get up, you have to lie down.
: すきのない理屈だった。 / You could find nothing wrong with that.
suzu calm-closed-sits: では。おやすみなさい。 / Well then. Good night.
quiet
suzu calm-closed-sleeps
weather petals
wait 40
one enters -400 below 1
one moves -400 70 16
snore1 enters -150 110 8
wait 24
two enters -400 70 1
one leaves 1
snore2 enters -190 210 8
wait 24
three enters -400 70 1
two leaves 1
snore3 enters -250 330 8
wait 24
& snore1 leaves 8
& snore2 leaves 8
& snore3 leaves 8
suzu surprised
suzu: 起きました！　いまの、いくつ数えるあいだでしたか。 / I'm up! How long was that?
: 三つ。 / You held up three fingers.
suzu worried: 三つ……。それは、まばたきです。 / Three… That's not a nap. That's a blink.
quiet
three moves -400 below 20
wait 30
effect sepia 40
picture stays
suzu leaves 1
sunnest leaves 1
place Calm_shrine_day
grannysleeps enters 0 24 1
oldsun enters -540 -200 1
picture fades 40
suzu: ……ひいおばあちゃんは、一回だけ、寝すごしました。百年前に。 / …My great-grandmother overslept. Only once. A hundred years ago.
quiet
oldsun moves -300 180 50
oldsun moves 80 330 50
oldsun moves 463 304 40
oldsun steps 70 -36 6
oldsun steps -70 36 10
wait 16
oldsun steps 70 -36 6
oldsun steps -70 36 10
oldsun shakes stuck
wait 30
grannysleeps leaves 6
grannyup enters 0 -70 6
wait 30
bell leaves 8
& grannyup leaves 8
grannyrings enters 0 -70 8
sound SE_055_gacha_kakeraSet
& grannyrings shakes swing
bellrings enters 196 0 8
wait 60
bellrings leaves 20
wait 30
twobacks enters 16 -50 50
suzu: 起きたら、お日さまが止まっていて。……みんな、なんにも言わなかったそうです。 / When she woke up, the sun had stopped. …And nobody said anything to her. Nobody at all.
quiet
twobacks leaves 50
sunnest enters 385 235 50
wait 40
picture stays
grannyrings leaves 1
oldsun leaves 1
bell enters 430 -190 1
place shrine_day
suzu enters 0 worried-sits 1
picture fades 40
effect off 40
& camera 1.25 40 -20 90
wait 60
& bell moves 262 -180 30
napbag enters 400 -124 40
: あなたは、枕の右に座った。 / You sat down to the right of the pillow.
suzu calm-sits: ……そこは、鈴の場所です。 / …That's where the bell goes.
suzu smile-closed-sits: ……でも、いいです。 / …But you can stay.
quiet
suzu calm-closed-sleeps
wait 120
breeze enters -300 200 20
breeze moves 330 120 40
& breeze leaves 20
sound SE_055_gacha_kakeraSet
& bellrings enters 262 -180 8
bell shakes swing
wait 40
bellrings leaves 20
: 風が、鈴を鳴らした。 / The wind rang the bell.
suzu calm-closed-sleeps: ……まだです。 / …Not yet.
quiet
& camera 1 0 0 60
ringmorning enters -390 290 60
wait 60
curtain black 120
