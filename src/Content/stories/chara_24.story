# Title: いま読んでいるところ / The Part You're In
# Nemu reads from a book that nobody has written yet: this story, one line ahead. The wall shows one shadow; nobody remarks on it.

shake trip random 16 4 24
place screens_night
myshadow enters 300 -60 1
curtain opens 120

: 夜の図書館。{灯|あか}りが、ひとつ。\n壁に、あなたの影が、ひとつ。 / The library at night. One lamp.\nOn the wall, your shadow.
& readbook enters -334 -160 40
nemu enters -340 calm-closed 40
nemu calm: 『ネムは、あくびをした』。ふあ……。 / "Nemu yawned." Yaaawn…
: それは、膝の本に書いてあるらしかった。 / She seemed to be reading that out of a book.
nemu calm: いらっしゃい、綴り手さん。いま、あなたが来たとこ。 / Hello, binder. I've just got to the part where you come in.
nemu calm: 『綴り手は、{踏み台|ふみだい}につまずいた』 / "The binder tripped over the footstool."
quiet
stool enters 60 -170 1
& screen shakes trip
& myshadow steps 60 -300 14
sound SE_302_HitBlow
wait 40
& myshadow steps -60 300 60
nemu smile-laughs: ね。 / See?
& stool leaves 30
nemu calm: この本、まだ、だれも書いてないの。だから、返さなくていいんだよ。 / Nobody's written this one yet. So it's never overdue.
nemu surprised: 『そこへ、クマが出た！』 / "Suddenly there was a bear!"
quiet
wait 60
: 出なかった。 / There wasn't.
nemu worried: ……二枚、めくってた。 / …I turned two pages at once.
quiet
sound SE_059_gacha_cardopen
wait 16
nemu sly: 『綴り手は、ネムに、あめ玉をくれた』 / "The binder gave Nemu a sweet."
: 本に、そんな行はなかった。 / There was no such line in the book.
nemu sly-closed: 『二個くれた』 / "Two sweets."
binderoffers enters offright -170 1
& binderoffers moves 150 -170 30
& sweets enters 110 -100 30
: 二個あげた。 / You gave her two.
& sweets moves -260 -100 40
nemu smile: ほんとだ。よくできた本。 / So it's true! What a good book.
sweets leaves 10
& binderoffers moves offright -170 30
music HOME_yoru
& readbook moves -334 -220 20
nemu calm-sits: でもね、わたし、本のおしまい、読んだことないの。いつも、とちゅうで寝ちゃう。 / I've never read the end of one, you know. I always fall asleep.
nemu: 起きると、べつの本なんだ。……みんな、あのあと、どうしたのかな。 / And when I look up, it's a different book. …I wonder what became of them all.
wait 60
readbook leaves 20
emptybook enters 200 20 40
: ネムは、うしろのほうを、そっと開いた。 / She opened the book at the back, just a little.
nemu surprised: ……まっ白。 / …It's blank.
quiet
wait 50
nemu smile: よかった。まだ、なんにでもなるね。 / Oh, good. Then it can still be anything.
& emptybook leaves 30
nemu calm-sleeps: 綴り手さん……クマのとこ、きたら……おこして……。 / Binder… wake me up… when we get to the bear…
& music off 120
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
curtain black 40
