# Title: 石に彫る / Cut in Stone
# The mountain comes back with a small stone that nobody ever fetched. Somebody finds it comfortable.

shake thud up 18 6 30
shake fright random 12 6 30
number edge = right + 130
number outside = left + -130
number near = left + 230
number hears = left + 325
number between = left + 440
place hills_day
music HOME_hiru
maw enters -330 40 1
heap enters -330 -420 1
curtain opens 60

yawn enters -328 -236 10
morsel enters -328 -236 8
wait 20
morsel moves 60 -210 12
& chunk enters 60 -200 1
morsel leaves 1
chunk moves 330 -190 10
& spat enters 330 -190 1
chunk leaves 1
sound SE_305_HitHeavy
& screen shakes thud
headstone enters -328 -236 8
headstone moves -90 -70 14
headstone moves 70 -350 12
wait 40
: 石喰みは、山をひとつ、吐きだした。\n少しだけ、小さくなっていた。 / The Quarry Maw gave the mountain back.\nIt was a slightly smaller mountain.
quiet
& yawn leaves 30
& maw leaves 30
& heap leaves 30
& headstone leaves 30
spat leaves 30
place quarry_day fades
easel enters near 10 20
ren enters left serious
ren serious-points: 構図が変わった。……描きなおしだ。 / The composition has changed. …I shall have to start again.
kotori enters right smile
kotori: あんなに大きな声で呼んだかいが、ありましたね。谷、なんて言ってます？ / Does it know your name now?
easel leaves 14
rings enters 110 10 20
tokitagone enters 110 80 14
tokitaaway enters between 180 14
tokita enters hears 320 14
ren smile: 『……トキタ……』とね。 / "…Tokita…", it says.
& rings leaves 30
& tokitagone leaves 30
& tokitaaway leaves 30
& tokita leaves 30
ren worried-away: 呼び捨てだった。 / No "Mister".
quiet
& ren walks outside 20
kotori walks edge 20
gou enters -220 calm
& slab enters 130 -312 20
stone enters 118 -170 20
gou calm: 腹のなかに、こいつがあった。 / This was in its belly.
kotori joy-leans: わあ、つるつるの石！　小さくて、かわいい。なにに使うんで―― / Oh, how smooth! And so small and pretty! What is it f—
quiet
music off 60
lights up
& ren calm
& camera 1.2 60 0 60
wait 50
kotori worried: ……あ。 / …Oh.
& camera 1 0 0 60
gou calm-closed: うちの{曾|ひい}じいさんの仕事だ。石屋だった。 / My great-grandfather's work. He cut stone.
quiet
gou leaves 20
lights up
orderbook enters 0 130 30
kotori worried-leans: ……帳面が、残ってますね。『墓石、ひとつ。子ども。名は――{あとで}』 / …His order book says: "Headstone, one. For a child. Name: {later}."
quiet
wait 40
ren calm: 君が、よく書く言葉だ。 / That's your word.
kotori worried-shows: ……はい。こういうふうにも、使うんですね。 / …Yes. I didn't know it could be used like this.
quiet
orderbook leaves 30
picture stays
ren leaves 1
kotori leaves 1
effect sepia 1
bigstone enters -290 -320 1
bigstone2 enters 530 -320 1
weather snow
picture fades 40
wait 20
fetcher enters offleft -190 1
fetcher2 enters offright -190 1
& fetcher moves -290 -190 50
fetcher2 moves 530 -190 50
& bigstone moves -290 -150 14
bigstone2 moves 530 -150 14
& bigstone moves offleft -150 70
& fetcher moves offleft -190 70
& bigstone2 moves offright -150 70
fetcher2 moves offright -190 70
weather clear
wait 40
snowcap enters 118 -170 60
wait 60
& snowcap leaves 40
moss enters 118 -170 40
wait 60
picture stays
place quarry_day
bigstone leaves 1
bigstone2 leaves 1
fetcher leaves 1
fetcher2 leaves 1
moss leaves 1
effect off 1
ren enters outside calm 1
kotori enters edge worried 1
gou enters -220 calm 1
picture fades 40
gou calm: 百年、取りに来てない。 / Nobody came for it. A hundred years.
ren worried: 気の毒に。石屋は丸損だ。 / Poor man. A bad customer.
gou smile: いや。{いい客だ}。 / No. {A good one}.
ren surprised: 払ってもいないのに？ / He never paid!
gou calm-closed: 石屋が待ちぼうけなら、だれも死んでない。 / Long as the mason's still waiting, nobody's died.
quiet
lights up
kotori smile-closed
wait 60
music STORY
ren calm-leans: ……君の槌の言ったことかい？ / …Did the hammer say that?
gou calm: 俺だ。 / I did.
quiet
ren leaves 20
lights up
gou walks left 40
onstone enters 118 -170 40
: 石の上に、だれか寝ていた。 / Somebody was asleep on the stone.
nemu smile-closed: んー……ひんやり。ちょうどいい大きさ……。 / Mmm… nice and cool. Just my size…
& screen shakes thud
kotori surprised-leans: {降りてください！！} / {GET OFF THAT!!}
quiet
lights up
onstone leaves 8
nemu enters -100 calm 10
nemu calm: ……だれかの？ / …Is it taken?
gou serious: 予約ずみだ。 / Reserved.
nemu calm: だれの？ / Who for?
quiet
wait 40
gou calm: ……{漬物}だ。いま決めた。 / …{Pickles}. I've just decided.
quiet
lights up
& stone leaves 12
slab leaves 12
tub enters 170 -260 12
stone enters 170 640 1
stone moves 170 -10 12
sound SE_305_HitHeavy
& screen shakes thud
nemu smile: おいしくなるね。 / They'll be good.
kotori smile-closed: ……はい。きっと、とっても。 / …Yes. I'm sure they will.
quiet
& gou walks outside 20
& tub leaves 20
& stone leaves 20
nemu leaves 20
& letter4 enters 150 -390 14
cracked enters 0 -370 14
& nemu enters 0 calm-closed-sleeps 14
nemu steps 0 -40 1
wait 50
letter4 moves 300 110 50
gou calm-points: ついでだ。石の割れ目に、これがあった。 / This was in a crack.
quiet
lights up
kotori smile-shows
letter1 enters edge 20 6
letter1 moves -312 386 16
letter2 enters edge 20 6
letter2 moves -172 386 14
letter3 enters edge 20 6
letter3 moves -22 386 12
letter4 moves 128 386 20
unread enters 375 396 20
kotori smile-shows: 『{し}』！　つなげると……ま、た、あ、し。 / An "{O}"! So now we have T, O, M, O…
gou calm: {また、足}？ / {Tomato}.
kotori worried-shows: 足……。なんの足でしょう。 / There's no A in it. Or…
quiet
unread leaves 14
letter1 moves edge 20 14
letter1 leaves 4
letter2 moves edge 20 14
letter2 leaves 4
letter3 moves edge 20 14
letter3 leaves 4
letter4 moves edge 20 14
letter4 leaves 4
kotori worried
gou calm-shows: こいつは、タコだと言ってる。 / She says tomato.
quiet
gou leaves 30
ren enters left joy
ren joy-laughs: できた！　題して『谷の昼寝』。 / Finished! "Nap in the Vale".
quiet
& cracked leaves 20
nemu leaves 20
& ren walks outside 20
nap enters 12 130 30
ren smile-points
signedhere enters 0 130 20
ren smile-points: 署名は……うむ、ここだ。 / Signed… yes, here.
kotori joy: わあ、ネムさんそっくり！　あれ、でも……。 / Oh, it's just like her! Only…
& shadowgap enters 0 130 30
kotori smile-laughs: ふふっ。蓮さん、ネムさんの影、描き忘れてますよ。 / Ha ha. You've left out her shadow, Ren.
quiet
lights up
music off 40
camera 1.2 12 100 50
wait 80
camera 1 0 0 30
kotori worried
& ren shakes fright
ren surprised-leans
ren steps 0 60 6
ren steps 0 -60 6
wait 40
ren worried: ことり君。私は、足をまちがえる。指の数も、まちがえる。 / My dear Kotori. I get feet wrong. I've been known to miscount fingers.
quiet
lights up
camera 1.15 0 40 70
ren surprised-leans: ……{影を忘れたことは、一度もない}。 / …I have never in my life {forgotten a shadow}.
curtain black 90
