# Title: 百の灯り / A Hundred Lamps
# Haruomi lights his street and has a story for each name on the lamps. The last one is blank.

place town_twilight
music HOME_yuu
curtain opens

haruomi enters left smile
haruomi: やあ、綴り手さん。散歩かね。なら、はしごを持っておくれ。 / Good evening, binder. Out for a stroll? Then you can carry the ladder.
haruomi: この通りの灯りは、百。どの灯りにも、そこの家の名前が書いてある。 / There are a hundred lamps in this street, and every one has somebody's name on it.
quiet
sound SE_055_gacha_kakeraSet
wait 30
: 『うめ』に、火が入った。 / "Ume" caught the flame.
haruomi sly: おうめさん。隣の犬を、うちの犬だと言い張ってね。九つまで。犬のほうも、そう言っていた。 / Ume. Until she was nine she told everyone the neighbours' dog was hers. So did the dog.
& haruomi walks centre 70
sound SE_055_gacha_kakeraSet
wait 70
: 『げんた』。 / "Genta."
haruomi: 源太。傘で屋根から飛んだ。三回だ。毎回、傘のせいにした。 / Genta. Jumped off the roof with an umbrella. Three times. Each time he blamed the umbrella.
& haruomi walks right 70
sound SE_055_gacha_kakeraSet
wait 70
: 『さよ』。 / "Sayo."
haruomi calm: おさよは、留守だ。もう、長いこと。……だが、帰り道が暗いと、いやだろう？ / Sayo's away. Has been for a long time. …But nobody likes coming home in the dark.
haruomi smile: 消すほう？　それも仕事だがね。頼まれたことがない。だから、半人前の灯し屋だよ。 / Putting them out? That's the other half of the trade. Nobody's ever asked me to. So I'm half a lamplighter.
quiet
music off 60
wipe out
haruomi leaves 1
weather fireflies
wipe in
haruomi enters left calm
: 九十七。九十八。九十九。 / Ninety-seven. Ninety-eight. Ninety-nine.
haruomi smile: で、しまいの一灯。うちの前だ。 / And here's the last. My own front door.
: その紙は、白かった。 / The paper on it was blank.
haruomi: ああ。雨で流れたんだな。すぐに書くよ。 / Ah. The rain's had it. I'll write it again. Won't take a moment.
quiet
wait 80
haruomi calm: ……はて。 / …Now then.
haruomi: 『父さん』。『灯りのじいさん』。『そこの、はしごの人』……。 / "Father." "Lamp-grandad." "You there, with the ladder"…
haruomi worried: いや、なに。ここまで出ているんだ。しばらく、だれも使わなかったものでね。 / No, no, it's on the tip of my tongue. It's just that nobody's used it for a while.
quiet
wait 60
: あなたは、筆を借りた。 / You asked for the brush.
quiet
wait 50
: 『はるおみ』 / "Haruomi."
quiet
wait 50
sound SE_055_gacha_kakeraSet
haruomi surprised
wait 60
haruomi smile-closed: ……ああ。この子なら、よく知っているよ。 / …Oh, him. I know that boy.
haruomi smile: 暗いのが、こわくてね。灯りがつくまで、うちに入れなかった。 / Afraid of the dark. Wouldn't go in until somebody had lit the lamp.
music HOME_yuu
quiet
& haruomi leaves 60
place CardBig_10002 fades
wait 150
curtain black 90
