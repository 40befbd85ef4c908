# Title: おかゆ戦争 / The Porridge War
# Touma has a cold. Daichi brings rice, Shion brings medicine, and both want the same pot.

place room_night
music MERRY
touma enters centre worried-sits 1
& curtain opens 60

: 雪門の番人が、風邪をひいた。\n門は、三人がかりで見張っている。 / The guard of the Snow Gate has caught a cold.\nIt takes three people to replace him.
touma worried-sits: すまないな。くしゃみで、雪崩が。 / Sorry. I sneezed. There was an avalanche.
daichi enters left joy
daichi joy-shows: 寝てろ、冬馬さん！　風邪には、米だ！ / Stay in bed, Touma! What a cold needs is rice!
shion enters right smile
shion smile-shows: いいえ。水です。患者さんは、たっぷり濡らさないと。 / No, no. Water. A patient must be kept nice and wet.
touma worried-sits: ……濡らす。 / …Wet.
daichi serious-leans: 米！ / Rice!
shion serious-leans: 水！ / Water!
& daichi steps 80 0 20
shion steps -80 0 20
daichi serious-leans: 力が出るのは、米！ / Rice makes you strong!
shion serious-leans: 芽が出るのは、水！ / Water makes you sprout!
touma worried-sits: 芽は、出さなくていい。 / I'd rather not sprout.
quiet
& daichi leaves 20
& shion leaves 20
touma leaves 20
& camera 1.2 0 20 40
table enters centre -415 20
hotpot enters centre -90 20
ricesack enters -170 200 15
sound SE_302_HitBlow
ricesack leaves 15
watering enters 230 210 15
sound SE_026_Move
wait 20
watering leaves 15
ricesack enters -170 200 10
sound SE_302_HitBlow
ricesack leaves 10
watering enters 230 210 10
sound SE_026_Move
wait 20
watering leaves 10
: 鍋はひとつしかなかった。\n米が入った。水が入った。また米が入った。また水が入った。 / There was only one pot.\nIn went rice. In went water. More rice. More water.
& camera 1 0 0 20
& table leaves 20
& hotpot moves centre -160 20
& touma enters centre worried-sits 20
& shion enters 320 serious 20
daichi enters -320 worried 20
daichi worried: ……なんか、どろどろになったぞ。 / …It's gone all mushy.
shion surprised-leans: これは……やわらかくて、温かくて、よく濡れている。 / Why, it's soft, and warm, and thoroughly wet.
daichi surprised: しかも、米だ。 / And it's rice.
wait 30
shion serious: 大発見では？ / Have we just made a discovery?
daichi joy-laughs: 名前をつけよう！ / Let's give it a name!
touma calm-sits: ……おかゆ、だな。 / …That's porridge.
wait 40
daichi worried: もうあるのか……。 / There's one already…
shion worried: しかも、うちの薬箱に、作りかたが……。 / The recipe is in my medicine box, too…
hotpot leaves 20
& porridge enters centre -170 20
touma smile-sits: だが、うまい。 / It's good, though.
touma smile-closed-sits: 看病は、ひさしぶりだ。門番は、見送るばかりでな。 / I haven't been looked after for a while. Mostly I stand there and watch people leave.
wait 40
& daichi steps -80 0 20
shion steps 80 0 20
daichi smile: おかわり、あるぞ。 / There's seconds.
shion smile: 百人ぶんほど。 / About a hundred of them.
music off 60
curtain black 60
