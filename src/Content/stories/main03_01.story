# Title: 呼んでいない名 / A Name Not Called
# The vale answers every call with the same name. A painter and a smith each read the binder's book in their own way.

shake clang left 8 4 24
number edge = right + 190
number mouth = left + 142
number ahead = left + 520
number hermouth = right + -138
number hercry = right + -100
number herside = right + -410
number outside = left + -190
number near = left + 230
place quarry_day
music MERRY
ren enters left serious-leans 1
hailer enters mouth 178 1
curtain opens 60

outcry enters mouth 206 6
tokita enters ahead 390 10
& tokitaaway enters ahead 240 30
& tokitagone enters ahead 130 60
ren serious-leans: {朱鷺田|ときた}、{蓮|れん}ーーっ！ / REN TOKITAAAA!
quiet
& outcry leaves 14
tokita leaves 14
tokitaaway leaves 14
tokitagone leaves 14
rings enters ahead 80 20
echofar enters ahead 110 14
echonear enters ahead 220 14
echo enters ahead 370 14
: 『……ネム……』と、谷がこたえた。 / "…Nemu…", replied the vale.
& hailer leaves 20
& rings leaves 30
& echofar leaves 30
& echonear leaves 30
& echo leaves 30
ren worried: ちがう。 / No.
kotori enters right smile
kotori: こんにちは。なにをなさってるんですか？ / Hello! What are you doing?
easel enters near 10 20
ren sly-points: 風景を描くまえには、風景に名乗る。画家の礼儀だよ。 / Before I paint a landscape, I introduce myself. It's only polite.
ren worried: それをこの谷は、十二回も人ちがいしてね。 / This one has mistaken me for someone else. Twelve times.
kotori smile: わたしも、いいですか？ / May I try?
quiet
easel leaves 14
kotori joy-leans
hercone enters offright 172 1
outcry enters offright 194 1
hercone turns
outcry turns
hercone enters hermouth 172 14
outcry enters hercry 178 6
lunchcall enters herside 390 10
& lunchaway enters herside 240 30
& lunchgone enters herside 130 60
kotori joy-leans: ……{お弁当}ーーっ！ / …LUUUNCH!
quiet
& outcry leaves 14
lunchcall leaves 14
lunchaway leaves 14
lunchgone leaves 14
rings enters herside 80 20
echofar enters herside 110 14
echonear enters herside 220 14
echo enters herside 370 14
: 『……ネム……』 / "…Nemu…"
& hercone leaves 20
& rings leaves 30
& echofar leaves 30
& echonear leaves 30
& echo leaves 30
kotori surprised
ren calm: 腹は、減っていないようだ。 / It isn't hungry, apparently.
quiet
picture stays
ren leaves 1
place bamboo_day
effect sepia 1
napper enters 0 -110 1
lights up 30
kotori surprised: ネムって……田んぼで寝ていた、あの子です！　足あとのない！ / Nemu… that's the girl we met in the rice fields! The one without footprints!
quiet
picture stays
napper leaves 1
effect off 1
place quarry_day
ren enters left calm 1
picture fades 30
gou enters centre calm
gou calm: ……うるさい。 / …Too loud.
& hammercross enters -56 48 14
& tooloud enters -214 136 14
gou calm-shows: と、{こいつ}が言ってる。 / {She} says.
& hammercross leaves 14
tooloud leaves 14
kotori surprised: ……金づちが、ですか？ / …Your hammer does?
gou calm-shows: 耳がいい。 / Good ears.
ren smile-points: ちょうどいい、豪。君の槌にも聞いてくれ。谷は、なぜ私を無視する？ / Excellent. Gou, do ask her why the valley ignores me.
gou calm-leans: …… / …
gou smile-shows
& hammerglad enters -56 48 14
haha enters -214 136 14
gou smile-shows: 笑ってる。 / She's laughing.
& hammerglad leaves 14
haha leaves 14
ren worried-away: ……聞かなければよかった。 / …I shouldn't have asked.
quiet
gou leaves 20
& ren calm
& ren walks outside 20
kotori walks edge 20
firstline enters 0 110 30
kotori calm-leans: お二人とも、見ていただけますか？　綴り手さんの本の、最初の一行です。 / Would you both look at something? It's the first line in the binder's book.
: 『空をまわすな。百年前の、きみより』 / "Do not let the sky turn. Yours, a hundred years ago."
ren worried-leans: これは……ひどい字だ。 / Good heavens. What dreadful handwriting.
kotori worried: 綴り手さんの字なんです……。 / It's the binder's…
ren smile-laughs: {味がある}。 / Full of character.
quiet
ren serious
firstline leaves 20
strokes enters 0 170 40
ren serious: ……待ちたまえ。この線は、一度で引いたものじゃない。 / …One moment. This wasn't written once.
quiet
& trace1 enters 0 170 6
& trace2 enters 0 170 6
& trace3 enters 0 170 6
& trace4 enters 0 170 6
& trace5 enters 0 170 6
& trace6 enters 0 170 6
& trace7 enters 0 170 6
tracers enters 0 170 10
strokes leaves 14
& trace1 moves -280 376 50
& trace2 moves -93 376 50
& trace3 moves 93 376 50
& trace4 moves 280 376 50
& trace5 moves -187 116 50
& trace6 moves 0 116 50
& trace7 moves 187 116 50
wait 54
ren serious-leans: 上から、なぞってある。二度、三度……{七度}だ。 / Somebody's gone over it. Twice, three times… {seven}.
ren: 一人めは、手がふるえている。七人めも、おなじところで、ふるえている。 / The first hand was shaking. So was the seventh. In the same places.
quiet
& trace1 moves 0 170 40
& trace2 moves 0 170 40
& trace3 moves 0 170 40
& trace4 moves 0 170 40
& trace5 moves 0 170 40
& trace6 moves 0 170 40
& trace7 moves 0 170 40
wait 44
& trace1 leaves 14
& trace2 leaves 14
& trace3 leaves 14
& trace4 leaves 14
& trace5 leaves 14
& trace6 leaves 14
& trace7 leaves 14
strokes enters 0 170 14
tracers leaves 1
kotori worried: ……貸出票にも、七人の名前が。 / …There were seven names on the loan card.
quiet
& ren calm
strokes leaves 20
& ren walks left 20
& kotori leaves 20
gou enters centre calm
gou calm: 貸せ。 / Give.
quiet
lights up
binderoffers enters offright -110 1
book enters offright -60 1
& book moves 190 -60 40
binderoffers moves 250 -110 40
wait 20
book moves 0 -130 24
smithholds enters 0 -130 6
& binderoffers moves offright -110 40
bookembers enters 0 -130 60
binderoffers leaves 1
gou surprised: ……熱いな。 / …Hot.
kotori enters right worried
kotori worried: 鐘つき番のすずさんも、あったかいって……。 / Suzu said it was warm. She slept on it.
& camera 1.2 0 0 50
gou serious-closed: 火を落とした炉だ。灰の下で、まだ{生きてる}。 / It's a forge at rest. Ash on top. Underneath, it's {still alive}.
& camera 1 0 0 20
kotori surprised: 本ですよ！？　火気厳禁ですよ！？ / It's a book! We have a rule about fire and books!
& bookembers leaves 20
& smithholds leaves 20
book leaves 20
kotori worried-shows: ……『あとで』に、します……。 / …Later. I'm filing it under "later"…
gou calm-shows: こいつが、谷に聞いてみると言ってる。さがれ。 / She wants a word with the valley. Stand back.
music off 20
quiet
& ren walks outside 30
& kotori walks edge 30
& gou walks -190 30
rock enters 330 -205 30
gou serious-points
hammerup enters 159 190 10
wait 40
& hammerup leaves 4
hammerdown enters 242 96 4
sound SE_302_HitBlow
flash
& screen shakes clang
hammerasks enters 120 333 10
wait 50
& hammerasks leaves 20
& hammerdown leaves 20
& rock leaves 20
& ren leaves 20
& kotori leaves 20
gou leaves 20
place hills_day fades
& hillcrest enters 0 -390 20
hammeraway enters 60 280 20
hammergone enters 0 150 20
wait 20
& hammeraway leaves 30
& hammergone leaves 30
rings enters -40 40 40
: 槌の音が、谷をのぼっていった。\nそして、声になって帰ってきた。 / The sound of the hammer went up the valley.\nIt came back as a voice.
& rings leaves 60
weeping enters 400 90 60
echofar enters 40 235 14
echonear enters -70 300 14
echo enters -420 370 14
plea enters -310 150 40
: 『ネム。……おねがい。{起きて}』 / "Nemu. …Please. {Wake up}."
quiet
& echofar leaves 40
& echonear leaves 40
& echo leaves 40
plea leaves 40
& kotori enters -130 worried
gou enters outside calm-closed
wait 30
gou calm-closed: ……泣いてるな。 / …She's crying.
kotori worried: こだまの、女の人が……。 / The woman in the echo…
quiet
kotori leaves 30
lights up
wethammer enters -100 0 30
hertear enters -146 20 6
hertear moves -146 -240 40
hertear leaves 4
hertear enters -6 20 6
hertear moves -6 -240 40
hertear leaves 4
gou calm-closed: ……こいつもだ。 / …The hammer, too.
curtain black 90
