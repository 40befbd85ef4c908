# Title: いま読んでいるところ / The Part You're In
# Nemu reads from a book that nobody has written yet: this story, one line ahead. Its pictures show what then happens to the binder, whose shadow is on the wall.

shake trip random 16 4 24
place wall_night
myshadow enters 150 -60 1
curtain opens 120

: 夜の図書館。{灯|あか}りが、ひとつ。\n壁に、あなたの影が、ひとつ。 / The library at night. One lamp.\nOn the wall, your shadow.
quiet
binderwaves enters 540 below 1
& binderwaves moves 540 10 30
wait 16
shadowwaves enters 150 -60 8
myshadow leaves 8
wait 40
& binderwaves moves 540 below 30
wait 10
myshadow enters 150 -60 8
shadowwaves leaves 8
myshadow moves 380 -60 40
& readbook enters -334 -160 40
nemu enters -340 calm-closed 40
nemu calm: 『ネムは、あくびをした』。ふあ……。 / "Nemu yawned." Yaaawn…
: それは、膝の本に書いてあるらしかった。 / She seemed to be reading that out of a book.
nemu calm: いらっしゃい、綴り手さん。いま、あなたが来たとこ。 / Hello, binder. I've just got to the part where you come in.
& pagetrip enters -10 110 30
nemu calm: 『綴り手は、{踏み台|ふみだい}につまずいた』 / "The binder tripped over the footstool."
quiet
wait 50
stool enters 230 -200 1
& screen shakes trip
myshadow leaves 4
shadowtrips enters 370 -190 4
sound SE_302_HitBlow
wait 70
nemu smile-laughs: ね。 / See?
quiet
pagetrip leaves 20
& stool leaves 30
& shadowtrips leaves 20
myshadow enters 380 -60 20
nemu calm: この本、まだ、だれも書いてないの。だから、返さなくていいんだよ。 / Nobody's written this one yet. So it's never overdue.
& pagebear enters -10 110 16
nemu surprised: 『そこへ、クマが出た！』 / "Suddenly there was a bear!"
quiet
wait 60
: 出なかった。 / There wasn't.
nemu worried: ……二枚、めくってた。 / …I turned two pages at once.
quiet
pagebear leaves 8
sound SE_059_gacha_cardopen
pagesweets enters -10 110 8
wait 16
nemu sly: 『綴り手は、ネムに、あめ玉をくれた』 / "The binder gave Nemu a sweet."
: 本に、そんな行はなかった。 / There was no such line in the book.
nemu sly-closed: 『二個くれた』 / "Two sweets."
quiet
binderoffers enters offright -170 1
& binderoffers moves 150 -170 30
& sweets enters 110 -100 30
myshadow leaves 8
shadowgives enters 380 -60 8
: 二個あげた。 / You gave her two.
quiet
& sweets moves -260 -100 40
nemu smile: ほんとだ。よくできた本。 / So it's true! What a good book.
quiet
pagesweets leaves 10
sweets leaves 10
& binderoffers moves offright -170 30
shadowgives leaves 8
myshadow enters 380 -60 8
music HOME_yoru
& readbook moves -334 -220 20
nemu calm-sits: でもね、わたし、本のおしまい、読んだことないの。いつも、とちゅうで寝ちゃう。 / I've never read the end of one, you know. I always fall asleep.
nemu: 起きると、べつの本なんだ。……みんな、あのあと、どうしたのかな。 / And when I look up, it's a different book. …I wonder what became of them all.
wait 60
readbook leaves 20
emptybook enters -10 40 40
: ネムは、うしろのほうを、そっと開いた。 / She opened the book at the back, just a little.
nemu surprised: ……まっ白。 / …It's blank.
quiet
wait 50
nemu smile: よかった。まだ、なんにでもなるね。 / Oh, good. Then it can still be anything.
quiet
emptybook leaves 30
& dreambear enters -90 196 30
nemu calm-sleeps: 綴り手さん……クマのとこ、きたら……おこして……。 / Binder… wake me up… when we get to the bear…
& music off 120
& dreambear leaves 60
& camera 1.2 -150 0 160
wait 130
: ネムは眠った。\nあなたは、本をのぞいた。 / Nemu fell asleep.\nYou looked into the book.
quiet
myshadow leaves 1
nemu leaves 1
camera 1 0 0 1
place page_night fades
wait 40
: 『ネムは眠った。綴り手は、本をのぞいた。\nそれから、起こさないように、そっと灯りを / "Nemu fell asleep. The binder looked into the book,\nand then, so as not to wake her, put out the
curtain black70% 4
wait 50
curtain black 60
