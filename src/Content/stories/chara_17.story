# Title: おひさま反対 / No to the Sun
# Hikaru collects signatures against the sun, because fireflies shine only until morning. Nemu knows the second volume, which nobody has written yet.

place field_night
weather fireflies
music HOME_yoru
curtain opens

hikaru enters left serious
hikaru: 綴り手さん、しょめい、おねがいします！　『おひさま反対』！ / Sign here please, binder! It's a petition! "No to the Sun"!
: 百の署名が、もう並んでいた。\n『タロウ』『タロウ』『タロウ』『タロウ』…… / A hundred had signed already.\n"Taro. Taro. Taro. Taro…"
hikaru smile: みんな、自分で書いたんだよ。ぼくは、筆を持ってただけ。 / They did it all by themselves! I only held the brush.
hikaru worried: だって、本にあったんだ。『ホタルは、朝まで光ります』って。 / It's in my book, you see. "Fireflies shine until morning."
hikaru: 朝『まで』だよ。……じゃあ、そのあとは？ / *Until.* …So then what?
quiet
wait 40
nemu enters right calm-closed 40
nemu: ふあ……。それ、二巻にあるよ。 / Yaaawn… That's in volume two.
hikaru surprised: 二巻なんて、ないよ！　図書館で聞いたもん！ / There isn't a volume two! I asked at the library!
nemu calm: うん。まだ、だれも書いてないから。 / No. Nobody's written it yet.
hikaru: （綴り手さん。ネムちゃん、これ、寝てる？） / (Binder. Is she asleep?)
nemu calm-closed: 寝てるよ。 / Yes.
nemu: 読むね。『第二巻。ホタルの、おひる』。 / I'll read it to you. "Volume Two. Fireflies by Day."
music off 60
quiet
wait 40
nemu: 『朝になると、ホタルは、葉っぱのうらで寝ます』 / "In the morning a firefly goes to bed under a leaf."
nemu: 『消えたのでは、ありません。おひるが、明るすぎるのです』 / "It hasn't gone out. It's only that the day is so bright."
nemu smile-closed: 『暗くなったら、また起きます。なんべんでも』 / "When it gets dark, it gets up again. As often as you like."
quiet
wait 60
hikaru calm: ……なんべんでも？ / …As often as you like?
nemu calm: うん。そこ、えんぴつで線がひいてある。二本。 / Yes. Somebody's underlined that. Twice.
hikaru smile: いい本だね。だれが書くの？ / It's a good book. Who's going to write it?
nemu: ええと……『ほたるがわ』……うーん。字が、きたなくて。 / Let's see… "Hotaru"… something. The handwriting's awful.
hikaru surprised-blush: き、きたなくないもん！ / It is not!
music HOME_yoru
hikaru smile: ネムちゃんも、しょめいする？ / Do you want to sign, too?
nemu calm: ううん。……わたし、朝、ちょっと見てみたいな。 / No, thanks. …I'd quite like to see a morning.
quiet
wait 50
hikaru serious: ……じゃあ、書きなおす。『おひさまへ。くるときは、そーっときてください』。 / …Then I'll change it. "Dear Sun, if you come, please come on tiptoe."
hikaru joy: タロウ！　これでいいひとー！ / Taros! All in favour?
quiet
& hikaru leaves 30
& nemu leaves 30
flash
sound SE_027_SpecialGo
place CardBig_17002 fades
wait 60
: 百匹が、いっせいに光った。 / A hundred lights went on.
curtain black 90
