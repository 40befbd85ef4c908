# Title: 呼べば来る / They Come When You Call
# Haruomi takes the binder along on his round of a hundred lamps, and keeps forgetting names, rather too conveniently. The last lamp is his wife's; behind it hangs one more.

place town_twilight
music HOME_yuu
haruomi enters left smile
curtain opens

haruomi: やあ、綴り手さん。散歩かね。なら、はしごを持っておくれ。 / Good evening, binder. Out for a stroll? Then you can carry the ladder.
haruomi: 灯りは、名前を呼べば来る。……おうめさん、お客さんだよ。 / A light comes if you call it by name. …Ume, dear. Company.
quiet
sound SE_055_gacha_kakeraSet
wait 30
haruomi sly: おうめさんはね、九つまで、隣の犬をうちの犬だと言い張った。犬のほうも、そう言っていた。 / Until she was nine, Ume told everyone the neighbours' dog was hers. So did the dog.
& haruomi walks centre 70
sound SE_055_gacha_kakeraSet
wait 60
haruomi smile: 源太。傘で屋根から飛んだ。三回。三回とも、傘のせいにした。 / Genta. Jumped off the roof with an umbrella. Three times. Each time he blamed the umbrella.
& haruomi walks right 70
wait 60
haruomi calm: 次は……はて。だれだったかな。 / And this is… Now then. Who was it?
haruomi: 飴を鼻に詰めて、お医者を呼んだ子なんだが。いやあ、年だねえ。 / The one with the toffee up his nose. They had to fetch the doctor. Dear me. I'm getting old.
: 名前は、灯りの紙に、大きく書いてあった。 / The name was written on the lamp in very large letters.
quiet
wait 40
: あなたは、呼んだ。 / You called it.
quiet
sound SE_055_gacha_kakeraSet
wait 40
haruomi surprised: おや。来たね。 / Well I never. He came.
quiet
music off 60
wipe out
haruomi leaves 1
weather fireflies
wipe in
haruomi enters left worried
: 老人は、それから四十七人ぶん、ど忘れをした。 / After that the old man forgot another forty-seven.
haruomi smile: いや、助かった。百番めは、忘れないよ。……キヌ。ただいま。 / You're a great help. I shan't forget the hundredth. …Kinu. I'm home.
quiet
sound SE_055_gacha_kakeraSet
wait 60
: その奥に、もうひとつ、灯りがあった。\n火は、入っていない。紙だけが、新しい。 / Behind it hung one more lamp. It wasn't lit.\nThe paper was new.
: 『はるおみ』 / "Haruomi."
quiet
wait 70
haruomi calm: ああ。それは、まだいい。住んでいるうちは、呼ばないんだ。 / Ah. Not that one. We don't call them while they're still at home.
haruomi smile: ……だが、そのときは、大きな声で頼むよ。耳が、遠くてね。 / …But when it's time, do speak up, would you? I'm a little deaf.
quiet
wait 60
haruomi sly: さ、晩めしだ。ええと……きみ、名前はなんといったかな。 / Now then, supper. Let me see… what was your name again?
: 冗談だった。\nあなたの茶碗には、もう、名前が書いてあった。 / He was joking.\nIt was already written on your bowl.
quiet
music HOME_yuu
& haruomi leaves 60
place CardBig_10002 fades
wait 120
curtain black 90
