# Title: 呼べば来る / They Come When You Call
# Haruomi takes the binder along on his round of a hundred lamps, and keeps forgetting names, rather too conveniently. The last lamp is his wife's; behind it hangs one more.

number called = right + 400
number calling = right + 230
place town_twilight
landingstage enters 0 -410 1
music HOME_yuu
haruomi enters -480 smile
lampladder enters -120 -60 1
curtain opens

haruomi smile-points: やあ、綴り手さん。散歩かね。なら、はしごを持っておくれ。 / Good evening, binder. Out for a stroll? Then you can carry the ladder.
quiet
bindertakes enters offright 60 1
bindertakes moves 90 60 24
& bindertakes moves offright 60 40
lampladder moves offright -60 40
umedark enters -230 260 30
haruomi smile: 灯りは、名前を呼べば来る。……おうめさん、お客さんだよ。 / A light comes if you call it by name. …Ume, dear. Company.
quiet
sound SE_055_gacha_kakeraSet
umelamp enters -230 260 20
umedark leaves 1
wait 20
umecomes enters -60 -90 40
haruomi sly: おうめさんはね、九つまで、隣の犬をうちの犬だと言い張った。犬のほうも、そう言っていた。 / Until she was nine, Ume told everyone the neighbours' dog was hers. So did the dog.
quiet
& umecomes leaves 20
gentadark enters 190 260 20
sound SE_055_gacha_kakeraSet
& gentalamp enters 190 260 20
& gentadark leaves 1
gentacomes enters 430 800 1
gentacomes moves 430 20 30
sound SE_218_down
gentacomes moves 430 800 1
gentacomes moves 430 20 30
sound SE_218_down
gentacomes moves 430 800 1
& gentacomes moves 430 20 30
sound SE_218_down
haruomi smile: 源太。傘で屋根から飛んだ。三回。三回とも、傘のせいにした。 / Genta. Jumped off the roof with an umbrella. Three times. Each time he blamed the umbrella.
& gentacomes leaves 20
& gorodark enters 540 260 20
haruomi calm: 次は……はて。だれだったかな。 / And this is… Now then. Who was it?
haruomi calm-away
wait 20
& whowas enters -60 270 20
haruomi calm: 飴を鼻に詰めて、お医者を呼んだ子なんだが。いやあ、年だねえ。 / The one with the toffee up his nose. They had to fetch the doctor. Dear me. I'm getting old.
& whowas leaves 20
& camera 1.4 345 180 50
: 名前は、灯りの紙に、大きく書いてあった。 / The name was written on the lamp in very large letters.
quiet
binderpoints enters offright 130 1
binderpoints moves called 130 24
& callgoro enters calling 416 12
: あなたは、呼んだ。 / You called it.
quiet
sound SE_055_gacha_kakeraSet
gorolamp enters 540 260 20
gorodark leaves 1
& callgoro leaves 20
wait 30
& binderpoints moves offright 110 24
camera 1 0 0 40
gorocomes enters 40 -60 40
haruomi surprised: おや。来たね。 / Well I never. He came.
quiet
music off 60
haruomi sly-closed
wait 40
wipe out
gorocomes leaves 1
haruomi leaves 1
umelamp leaves 1
gentalamp leaves 1
gorolamp leaves 1
place bridges_twilight
lampstreet enters 0 260 1
weather fireflies
wipe in
haruomi enters -400 worried
& forgets enters -80 330 20
: 老人は、それから四十七人ぶん、ど忘れをした。 / After that the old man forgot another forty-seven.
& forgets leaves 20
& kinudark enters 0 130 20
haruomi smile: いや、助かった。百番めは、忘れないよ。……キヌ。ただいま。 / You're a great help. I shan't forget the hundredth. …Kinu. I'm home.
quiet
callkinu enters -150 374 16
sound SE_055_gacha_kakeraSet
kinulamp enters 0 130 30
kinudark leaves 1
callkinu leaves 20
kinucomes enters 280 -60 50
haruomi smile-closed
wait 110
kinucomes leaves 40
ownlamp enters 330 130 50
: その奥に、もうひとつ、灯りがあった。\n火は、入っていない。紙だけが、新しい。 / Behind it hung one more lamp. It wasn't lit.\nThe paper was new.
& camera 1.7 330 130 60
: 『はるおみ』 / "Haruomi."
quiet
wait 70
camera 1 0 0 50
haruomi calm: ああ。それは、まだいい。住んでいるうちは、呼ばないんだ。 / Ah. Not that one. We don't call them while they're still at home.
callsyou enters 130 180 30
haruomi smile-leans: ……だが、そのときは、大きな声で頼むよ。耳が、遠くてね。 / …But when it's time, do speak up, would you? I'm a little deaf.
quiet
wait 60
picture stays
callsyou leaves 1
weather clear
landingstage leaves 1
lampstreet leaves 1
kinulamp leaves 1
ownlamp leaves 1
place room_twilight
counter enters 0 -350 1
ricebowl enters 150 -10 1
hisbowl enters -150 -60 1
haruomi enters -330 sly 1
picture fades 50
haruomi sly: さ、晩めしだ。ええと……きみ、名前はなんといったかな。 / Now then, supper. Let me see… what was your name again?
& camera 1.25 60 20 50
: 冗談だった。\nあなたの茶碗には、もう、名前が書いてあった。 / He was joking.\nIt was already written on your bowl.
quiet
bindertakes enters offright 0 1
bindertakes moves 400 0 30
wait 40
music HOME_yuu
picture stays
bindertakes leaves 1
hisbowl leaves 1
camera 1 0 0 1
haruomi leaves 1
counter leaves 1
ricebowl leaves 1
place CardBig_10002
picture fades 60
wait 80
curtain black 90
