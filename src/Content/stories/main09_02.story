# Title: 百年ぶりの影 / First Shadow in a Hundred Years
# The letters go back where they belong, somebody answers the question, and the page is turned.

place observatory_night
curtain opens 120

: 望遠鏡は、やっと、目をとじた。\n口から、言葉がひとつ落ちた。 / The telescope closed its eye at last,\nand dropped what it had been holding.
rei enters left calm 40
kotori enters right calm 40
kotori: 玲さん。……{お返しします}。 / Captain. …I think {these are yours}.
quiet
wait 30
sound SE_015_CardSet
wait 50
: 『{朝まで}、目を覚まさないでしょう』 / "She will not wake {until morning}."
quiet
rei surprised
wait 130
rei: ……朝まで。 / …Until morning.
quiet
wait 60
rei worried-closed: 私は、綴り手の弟子だった。{字を読むのが、仕事だった}。 / I was a binder's apprentice. {Reading was what I did}.
kotori worried: ……ほんとうに、ひどい字ですから。 / …It really is dreadful handwriting.
rei: あの日、最終の渡しに……間に合ってさえいれば。 / If I had only… caught the last ferry.
haru enters centre calm 30
haru: {間に合ってたぜ}。 / {You had}.
rei surprised
haru: 百年前の切符だ。『船を待たせてください。いま、走っています』。……あんただろ。 / It's a hundred years old. "Please hold the boat. I'm running." …That's you, isn't it?
rei worried: ……桟橋が、暗かった。もう出たのだと思って、{湾を走ってまわった}。 / …The pier was dark. I thought it had gone. {I ran round the bay}.
haru smile: 待ってたよ、百年。……切符、まだ使えるぜ。 / It waited for you. A hundred years. …Ticket's still good, you know.
quiet
haru leaves 40
wait 30
kotori calm: それから、ここです。この行の下に、字のあとが、{九つ}。 / And there's this. Under the doctor's line there are {nine} empty places.
kotori smile: 『あとで』の引き出しを……{引き出しごと}、持ってきました。 / I've brought everything I had under "later". {I brought the drawer}.
quiet
sound SE_055_gacha_kakeraSet
wait 16
sound SE_055_gacha_kakeraSet
wait 16
sound SE_055_gacha_kakeraSet
wait 30
: ま。た。あ。し。た。\nあ。お。う。ね。 / T. O. M. O. R. R. O. W.\nAnd a question mark.
nemu enters centre calm 60
nemu: 寝るまえに、わたしが書いたの。玲が、おそかったから。 / I wrote that, before I went to sleep. Because you were late.
nemu: ……{へんじ}、まだ？ / …Is there {an answer}?
quiet
wait 50
rei worried: ……読めない。こんな言葉は、もう、だれも……。 / …I don't know this word. Nobody knows it any more…
nemu smile: 知ってるよ。歌の、さいごだもん。 / You do. It's how the song ends.
quiet
rei worried-closed
wait 100
rei: 『とじた絵本の　つづきはね\nおやすみ　おやすみ　また――』 / "Close your book and leave your sorrow:\nI'll be here again—"
quiet
wait 150
rei calm: ……{あした}。 / …{tomorrow}.
quiet
wait 90
music STORY
nemu smile-closed: うん。……おやすみ、玲。 / Mm. …Good night, Rei.
rei smile-closed: おやすみ、ネム。……{また、あした}。 / Good night, Nemu. …{See you tomorrow}.
quiet
nemu leaves 120
wait 40
kotori worried: ……綴り手さん。その本の、最初の頁。{二枚}、くっついてます。 / …Binder. The first page in your book. It's {two pages}. They're stuck together.
: 七人が読んで、だれもめくらなかった頁だった。 / Seven people had read that page.\nNobody had ever turned it.
quiet
wait 60
: {あなたは、頁をめくった}。 / {You turned the page}.
quiet
sound SE_059_gacha_cardopen
& rei leaves 60
& kotori leaves 60
curtain white 90
place tower_dawn
curtain opens 150
: 空が、{指一本ぶん}、まわった。 / The sky turned, {by the breadth of a finger}.
: 朝が届いたのは、いちばん高い窓だけだった。\nにじみの列は、{ひとつ前へ進んだ}。 / The morning reached only the highest window.\nAnd the blots, in their long queue, {moved up by one}.
quiet
place observatory_dawn fades
rei enters left calm 40
nemu enters centre calm-closed 60
quiet
wait 50
nemu calm: ……ふあ。……玲。{つづき、あった}？ / …Yawn. …Rei? {Did they have the next one}?
quiet
rei worried-blush
wait 90
rei: ……あった。 / …They did.
nemu: わたし、寝すぎた？ / Did I oversleep?
rei smile-closed: ……すこしだけ。 / …A little.
kei enters right calm 6
kei: ……{再配達}だ。受取人、{起床}。 / …{Second attempt}. Addressee {awake}.
kei leaves 6
quiet
wait 40
: 包みのひもが、ほどける音がした。\n床に、影がふたつならんだ。{大きいのと、小さいの}。 / A string came off a parcel. On the floor two shadows\nleaned together, a tall one and {a small one}.
quiet
curtain black 90
wait 40
: そして、{あした}になった。 / And then it was {tomorrow}.
quiet
& rei leaves 1
nemu leaves 1
place harbour_day
music HOME_hiru
weather petals
curtain opens 60
haru enters left joy
kotori enters right smile
haru: ルリが数えた。この速さなら、朝凪の夕日は{四年後}だってよ！ / Ruri's done the sum! At this speed, we'll have our sunset in {four years}!
kotori worried: おじいさん、怒ってませんか？ / Oh dear. Is your grandfather furious?
: 『{ゆっくりでいいぞ}！』\n桟橋の先で、しわがれた声がどなった。 / "{Take your time!}"\nsomebody bellowed from the end of the pier.
haru smile-closed: ……待つのは、平気なんだ。いつまでか、わかんなかっただけで。 / …He never minded waiting. He just wanted to know how long.
haru leaves 20
kotori smile
: 茶屋の黒板に、みんなが予定を書いた。\n花火（暗くなりしだい）。決闘（明るくなりしだい。お菓子持参）。 / People wrote their plans on the tea house wall. Fireworks (as soon\nas it's dark). Duel (as soon as it's light. Bring cake).
: 講演『はじめてのまちがい』黄昏院朔。\n{月末}、集金。 / "My First Mistake", a lecture by S. Tasogarein.\n{End of the month}: pay up, dears.
: 玲は、{百年ぶりの非番}だった。 / Rei had {a day off}. It was her first in a hundred years.
rei enters left calm
nemu enters centre joy
nemu: 玲！　わたし、影ふみで、{負けた}！ / Rei! I played shadow tag! I {lost}!
rei smile: ……そうか。負けたか。 / …You lost. Well, well.
nemu surprised: あ。玲、{白髪}。 / Oh. Rei, you've got {a grey hair}.
rei surprised: ……ほんとうか！？ / …Have I?!
quiet
rei joy
wait 50
rei: {どこだ}！ / {Where?}
quiet
wait 30
& rei leaves 30
nemu leaves 30
kotori smile: 『あとで』の引き出し、からっぽになりました。\n……あれ？　綴り手さん、最初の頁に……。 / My drawer's empty. I don't know what to do with… Oh? Binder, on the first page…
: 『{よくできました}。百年後の、きみより』 / "{Well done.} Yours, in a hundred years."
quiet
kotori leaves 30
place CardBig_18002 fades
wait 40
kotori: ……百年ですって。たいへん。書くことが、いっぱいあります。 / …A hundred years. Goodness. We have such a lot to write.
kotori: では、綴り手さん。つづきは――{あした}！ / Well then, binder. To be continued… {tomorrow}!
curtain white 120
