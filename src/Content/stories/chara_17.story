# Title: おひさま反対 / No to the Sun
# Hikaru collects signatures against the sun, because his book says that fireflies shine until morning. Nemu asks what stands on the next page.

place field_night
weather fireflies
music MERRY
curtain opens 60

& scrollpost enters 200 -110 20
petition enters 200 30 20
hikaru enters -260 serious
hikaru serious-points: 綴り手さん、署名して！　『おひさま反対』！ / Sign here, binder! It's a petition! "No to the Sun"!
& camera 1.4 100 0 40
: 百の署名が、もう並んでいた。\n『タロウ』『タロウ』『タロウ』『タロウ』…… / A hundred had signed already.\n"Taro. Taro. Taro. Taro…"
& camera 1 0 0 30
hikaru smile-shows: みんな、自分で書いたんだぞ。おれは、筆を持ってただけ。 / They did it all by themselves! I only held the brush.
& petition leaves 20
& scrollpost leaves 20
hikaru walks -440 50
& stump enters 10 -350 20
glowbook enters 10 -80 20
hikaru worried: だって、じいちゃんの本にあるんだ。『ホタルは、朝まで光ります』って。 / It's in Grandpa's book, see. "Fireflies shine until morning."
hikaru: 朝『まで』だよ。……そのあとは？ / {Until.} …So then what?
quiet
wait 40
nemu enters offright calm-closed 1
nemu walks 440 120
nemu calm-closed: ふあ……。つぎのページは？ / Yaaawn… What's on the next page?
hikaru surprised: え？ / Huh?
nemu calm-leans: その本。つぎのページに、なんて書いてあるの？ / In your book. What does it say on the next page?
hikaru worried: ……。 / …
hikaru worried-blush: ……めくってない。 / …I haven't turned it.
& feartheend enters -60 256 20
hikaru worried-away: だって、もし、『おわり』って書いてあったら……やだもん。 / What if it says "The End"? I don't want it to.
quiet
wait 40
feartheend leaves 20
nemu smile: じゃあ、わたしが見る。『おわり』だったら、べつのを夢で見てきてあげる。 / I'll look, then. If it says "The End", I'll go and dream you a better one.
music off 40
quiet
wait 30
sound SE_059_gacha_cardopen
& glowbook leaves 10
leafbook enters 10 -80 10
wait 50
nemu calm: 『朝になると、葉っぱのうらで、寝ます』 / "In the morning they go to bed under a leaf."
nemu smile-closed: 『暗くなったら、また起きます。なんべんでも』 / "When it gets dark they get up again. As often as you like."
quiet
wait 50
hikaru surprised-leans: ……寝てるだけ？ / …They're only asleep?
nemu calm-sits: うん。わたしと、いっしょ。 / Mm. Same as me.
& leafbook leaves 20
& stump leaves 20
music MERRY
hikaru joy-laughs: なーんだ！　じゃあ、ネムも署名しろよ！ / Is that all?! Hey, you can sign too, then!
nemu calm-away: んー、やめとく。……朝、ちょっと見てみたいから。 / Mm, no thanks. …I'd quite like to see a morning.
quiet
wait 40
& scrollpost enters 10 -110 30
tiptoe enters 10 30 30
hikaru serious-points: ……書きなおす。『おひさまへ。くるときは、そーっときてください』。 / …I'll change it. "Dear Sun, when you come, please come on tiptoe."
hikaru joy-shows: タロウ！　これでいいやつ、光れーっ！ / Taros! All in favour, light up!
quiet
& scrollpost leaves 30
& tiptoe leaves 30
& hikaru leaves 30
& nemu leaves 30
flash
sound SE_027_SpecialGo
place CardBig_17002 fades
wait 60
: 百匹が、いっせいに光った。 / A hundred lights went on.
curtain black 90
