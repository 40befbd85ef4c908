# Title: 百年ぶりの影 / First Shadow in a Hundred Years
# The letters go back where they belong, somebody answers the question, and the page is turned.

number leaf = right + 176
number edge = right + 180
number wing = left + -215
number nearer = right + 90
place observatory_night
lens enters 330 150 1
curtain opens 120

quiet
wait 30
mouthful enters 330 0 10
& lens leaves 70
mouthful moves 330 below 60
: 望遠鏡は、やっと、目をとじた。\n口から、言葉がひとつ落ちた。 / The telescope closed its eye at last,\nand dropped what it had been holding.
mouthful leaves 1
rei enters wing calm-away 40
kotori enters edge calm 40
kotori calm-gives: 玲さん。……{お返しします}。 / Captain. …I think {these are yours}.
quiet
lights up
& kotori calm
sheet enters 0 130 30
rei calm
wait 20
scrap enters -412 600 1
scrap moves -412 165 60
sound SE_015_CardSet
sunback enters 230 300 40
wait 30
: 『{朝まで}、目を覚まさないでしょう』 / "{Until morning}, she will not wake."
quiet
rei surprised
wait 130
rei: ……朝まで。 / …Until morning.
quiet
& scrap leaves 40
& sunback leaves 40
sheet leaves 40
rei worried-closed-sits: 私は、綴り手の弟子だった。{字を読むのが、仕事だった}。 / I was a binder's apprentice. {Reading was what I did}.
kotori worried-leans: ……ほんとうに、ひどい字ですから。 / …It really is dreadful handwriting.
rei worried-away: あの日、最終の渡しに……間に合ってさえいれば。 / If I had only… caught the last ferry.
haru enters centre calm 30
haru calm-shows: {間に合ってたぜ}。 / {You had}.
quiet
lights up
rei surprised
ticketback enters 0 -80 20
haru: 百年前の切符だ。『船を待たせてください。いま、走っています』。……あんただろ。 / It's a hundred years old. "Please hold the boat. I'm running." …That's you, isn't it?
quiet
ticketback leaves 20
& rei leaves 20
& kotori leaves 20
haru leaves 20
place quay_night fades
effect sepia 20
boardwalk enters 0 -410 1
runner enters farright -90 1
& runner moves farleft -90 260
rei: ……桟橋が、暗かった。もう出たのだと思って、{湾を走ってまわった}。 / …The pier was dark. I thought it had gone. {I ran round the bay}.
quiet
runner leaves 20
boardwalk leaves 1
effect off 20
place observatory_night fades
& rei enters wing worried
& kotori enters edge calm
haru enters centre smile
haru smile-gives: 待ってたよ、百年。……切符、まだ使えるぜ。 / It waited for you. A hundred years. …Ticket's still good, you know.
quiet
haru leaves 40
lights up
sheet enters 0 130 20
& scrap enters -412 165 20
sunback enters 230 300 20
kotori calm-leans: それから、ここです。この行の下に、字のあとが、{九つ}。 / And there's this. Under the doctor's line there are {nine} empty places.
kotori smile-shows: 『あとで』の引き出しを……{引き出しごと}、持ってきました。 / I've brought everything I had under "later". {I brought the drawer}.
quiet
lights up
& rei calm
& kotori leaves 20
camera 1.08 0 20 50
sound SE_055_gacha_kakeraSet
nine1 enters -270 -6 14
sound SE_055_gacha_kakeraSet
nine2 enters 0 -6 14
sound SE_055_gacha_kakeraSet
nine3 enters 270 -6 14
wait 30
: ま。た。あ。し。た。\nあ。お。う。ね。 / T. O. M. O. R. R. O. W.\nAnd a question mark.
quiet
camera 1 0 0 50
nemu enters edge calm 60
nemu calm: 寝るまえに、わたしが書いたの。玲が、おそかったから。 / I wrote that, before I went to sleep. Because you were late.
quiet
& nine1 leaves 20
& nine2 leaves 20
& nine3 leaves 20
& scrap leaves 20
& sunback leaves 20
sheet leaves 20
nemu walks nearer 40
nemu calm-leans: ……{へんじ}、まだ？ / …Is there {an answer}?
quiet
wait 50
rei worried: ……読めない。こんな言葉は、もう、だれも……。 / …I don't know this word. Nobody knows it any more…
nemu smile: 知ってるよ。歌の、さいごだもん。 / You do. It's how the song ends.
quiet
lights up
rei worried-closed
wait 60
song enters 0 300 60
rei: 『とじた絵本の　つづきはね\nおやすみ　おやすみ　また――』 / "Close your book and leave your sorrow:\nI'll be here again—"
quiet
song leaves 60
wait 90
rei calm: ……{あした}。 / …{tomorrow}.
quiet
lights up 40
wait 50
music STORY
nemu smile-closed: うん。……おやすみ、玲。 / Mm. …Good night, Rei.
rei smile-closed: おやすみ、ネム。……{また、あした}。 / Good night, Nemu. …{See you tomorrow}.
quiet
lights up
nemu smile-sleeps
nemu leaves 120
rei calm-away
wait 40
kotori enters edge worried
firstline enters 0 130 20
kotori worried-leans: ……綴り手さん。その本の、最初の頁。{二枚}、くっついてます。 / …Binder. The first page in your book. It's {two pages}. They're stuck together.
quiet
& rei leaves 30
kotori leaves 30
camera 1.15 60 50 90
: 七人が読んで、だれもめくらなかった頁だった。 / Seven people had read that page.\nNobody had ever turned it.
quiet
wait 60
bindertakes enters offright 80 1
bindertakes moves leaf 80 50
wait 30
sound SE_059_gacha_cardopen
pageturn enters 0 130 30
& bindertakes leaves 10
firstline leaves 10
: {あなたは、頁をめくった}。 / {You turned the page}.
quiet
curtain white 90
pageturn leaves 1
camera 1 0 0 1
place peak_dawn
camera 1.5 290 175 1
curtain opens 150
: 空が、{指一本ぶん}、まわった。 / The sky turned, {by the breadth of a finger}.
quiet
queue enters 100 -150 30
camera 1 0 0 90
& queue steps -200 0 120
: 朝が届いたのは、いちばん高い窓だけだった。\nにじみの列は、{ひとつ前へ進んだ}。 / The morning reached only the highest window.\nAnd the blots, in their long queue, {moved up by one}.
quiet
picture stays
queue leaves 1
place chamber_dawn
dreamer enters -330 -60 1
picture fades 60
camera 1.3 -140 0 80
wait 40
camera 1 0 0 50
rei enters right calm 40
dreamer leaves 30
nemu enters -330 calm-closed 40
quiet
wait 50
nemu calm: ……ふあ。……玲。{つづき、あった}？ / …Yawn. …Rei? {Did they have the next one}?
quiet
lights up
rei worried-blush
wait 90
rei: ……あった。 / …They did.
nemu worried-leans: わたし、寝すぎた？ / Did I oversleep?
rei smile-closed: ……すこしだけ。 / …A little.
sound SE_306_Swing
kei enters 60 calm 6
bookparcel enters -60 -120 10
kei calm-shows: ……{再配達}だ。受取人、{起床}。 / …{Second attempt}. Addressee {awake}.
kei leaves 6
quiet
& bookparcel moves 0 120 40
& rei leaves 30
nemu leaves 30
second enters 0 120 20
bookparcel leaves 30
wait 60
second leaves 40
readers enters 0 -30 60
: 包みのひもが、ほどける音がした。\n床に、影がふたつならんだ。{大きいのと、小さいの}。 / A string came off a parcel. On the floor two shadows\nleaned together, a tall one and {a small one}.
quiet
curtain black 90
wait 40
: そして、{あした}になった。 / And then it was {tomorrow}.
quiet
readers leaves 1
place quay_day
landingstage enters 0 -410 1
music HOME_hiru
weather petals
curtain opens 60
haru enters left joy
finger enters 240 66 30
haru joy-points: ルリが数えた。この速さなら、朝凪の夕日は{四年後}だってよ！ / Ruri's done the sum! At this speed, we'll have our sunset in {four years}!
finger leaves 20
kotori enters right worried
kotori worried-leans: おじいさん、怒ってませんか？ / Oh dear. Is your grandfather furious?
harugrandpa enters 0 -100 14
: 『{ゆっくりでいいぞ}！』\n桟橋の先で、しわがれた声がどなった。 / "{Take your time!}"\nsomebody bellowed from the end of the pier.
haru smile-away: ……待つのは、平気なんだ。いつまでか、わかんなかっただけで。 / …He never minded waiting. He just wanted to know how long.
& harugrandpa leaves 12
quiet
& kotori leaves 20
haru leaves 20
plans enters 0 130 30
: 茶屋の黒板に、みんなが予定を書いた。\n花火（暗くなりしだい）。決闘（明るくなりしだい。お菓子持参）。 / People wrote their plans on the tea house wall. Fireworks (as soon\nas it's dark). Duel (as soon as it's light. Bring cake).
: 講演『はじめてのまちがい』黄昏院朔。\n{月末}、集金。 / "My First Mistake", a lecture by S. Tasogarein.\n{End of the month}: pay up, dears.
quiet
plans leaves 20
rei enters left calm 40
: 玲は、{百年ぶりの非番}だった。 / Rei had {a day off}. It was her first in a hundred years.
nemu enters offright joy 1
nemu walks 60 30
nemu joy-laughs: 玲！　わたし、影ふみで、{負けた}！ / Rei! I played shadow tag! I {lost}!
rei smile: ……そうか。負けたか。 / …You lost. Well, well.
quiet
nemu walks -180 30
nemu surprised-leans: あ。玲、{白髪}。 / Oh. Rei, you've got {a grey hair}.
rei surprised: ……ほんとうか！？ / …Have I?!
quiet
rei joy
wait 50
rei joy-laughs: {どこだ}！ / {Where?}
quiet
wait 30
& rei leaves 30
nemu leaves 30
kotori enters right smile
kotori smile-shows: 『あとで』の引き出し、からっぽになりました。\n……あれ？　綴り手さん、最初の頁に……。 / My drawer's empty. I don't know what to do with… Oh? Binder, on the first page…
quiet
kotori leaves 20
welldone enters 0 130 40
: 『{よくできました}。百年後の、きみより』 / "{Well done.} Yours, in a hundred years."
quiet
& landingstage leaves 30
welldone leaves 30
weather clear
place CardBig_18002 fades
wait 40
kotori: ……百年ですって。たいへん。書くことが、いっぱいあります。 / …A hundred years. Goodness. We have such a lot to write.
kotori: では、綴り手さん。つづきは――{あした}！ / Well then, binder. To be continued… {tomorrow}!
curtain white 120
