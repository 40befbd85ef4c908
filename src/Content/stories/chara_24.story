# Title: いま読んでいるところ / The Part You're In
# Nemu reads from a book that nobody has written yet: this story, one line ahead. The wall shows one shadow; nobody remarks on it.

shake trip random 16 4 24
place room_night
curtain opens 120

: 夜の図書館。{灯|あか}りが、ひとつ。\n壁に、あなたの影が、ひとつ。 / The library at night. One lamp.\nOn the wall, your shadow.
nemu enters -200 calm-closed 40
nemu: 『ネムは、あくびをした』。ふあ……。 / "Nemu yawned." Yaaawn…
: それは、膝の本に書いてあるらしかった。 / She seemed to be reading that out of a book.
nemu calm: いらっしゃい、綴り手さん。いま、あなたが来たとこ。 / Hello, binder. I've just got to the part where you come in.
nemu: 『綴り手は、{踏み台|ふみだい}につまずいた』 / "The binder tripped over the footstool."
quiet
& screen shakes trip
sound SE_302_HitBlow
wait 30
nemu smile: ね。 / See?
nemu calm: この本、まだ、だれも書いてないの。だから、返さなくていいんだよ。 / Nobody's written this one yet. So it's never overdue.
nemu surprised: 『そこへ、クマが出た！』 / "Suddenly there was a bear!"
quiet
wait 40
: 出なかった。 / There wasn't.
nemu calm: ……二枚、めくってた。 / …I turned two pages at once.
quiet
sound SE_059_gacha_cardopen
wait 16
nemu sly: 『綴り手は、ネムに、あめ玉をくれた』 / "The binder gave Nemu a sweet."
: 本に、そんな行はなかった。 / There was no such line in the book.
nemu sly-closed: 『二個くれた』 / "Two sweets."
: 二個あげた。 / You gave her two.
nemu smile: ほんとだ。よくできた本。 / So it's true! What a good book.
music HOME_yoru
nemu calm: でもね、わたし、本のおしまい、読んだことないの。いつも、とちゅうで寝ちゃう。 / I've never read the end of one, you know. I always fall asleep.
nemu: 起きると、べつの本なんだ。……みんな、あのあと、どうしたのかな。 / And when I look up, it's a different book. …I wonder what became of them all.
quiet
wait 60
: ネムは、うしろのほうを、そっと開いた。 / She opened the book at the back, just a little.
nemu surprised: ……まっ白。 / …It's blank.
quiet
wait 50
nemu smile: よかった。まだ、なんにでもなるね。 / Oh, good. Then it can still be anything.
nemu calm-closed: 綴り手さん……クマのとこ、きたら……おこして……。 / Binder… wake me up… when we get to the bear…
& music off 120
quiet
& camera 1.2 -150 0 160
wait 130
: ネムは眠った。\nあなたは、本をのぞいた。 / Nemu fell asleep.\nYou looked into the book.
: 『ネムは眠った。綴り手は、本をのぞいた。\nそれから、起こさないように、そっと灯りを / "Nemu fell asleep. The binder looked into the book,\nand then, so as not to wake her, put out the
curtain black 40
