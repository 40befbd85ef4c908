# Title: 石に彫る / Cut in Stone
# The mountain comes back with a small stone that nobody ever fetched. Somebody finds it comfortable.

place quarry_day
music HOME_hiru
curtain opens 60

: 石喰みは、山をひとつ、吐きだした。\n少しだけ、小さくなっていた。 / The Quarry Maw gave the mountain back.\nIt was a slightly smaller mountain.
ren enters left serious
ren: 構図が変わった。……描きなおしだ。 / The composition has changed. …I shall have to start again.
kotori enters right smile
kotori: あんなに大きな声で呼んだかいが、ありましたね。谷、なんて言ってます？ / Does it know your name now?
ren smile: 『……トキタ……』とね。 / "…Tokita…", it says.
ren worried: 呼び捨てだった。 / No "Mister".
gou enters centre calm
gou: 腹のなかに、こいつがあった。 / This was in its belly.
kotori: わあ、つるつるの石！　小さくて、かわいい。なにに使うんで―― / Oh, how smooth! And so small and pretty! What is it f—
quiet
music off 60
wait 50
kotori worried: ……あ。 / …Oh.
gou: うちの{曾|ひい}じいさんの仕事だ。石屋だった。 / My great-grandfather's work. He cut stone.
kotori: ……帳面が、残ってますね。『墓石、ひとつ。子ども。名は――{あとで}』 / …His order book says: "Headstone, one. For a child. Name: {later}."
quiet
wait 40
ren calm: 君が、よく書く言葉だ。 / That's your word.
kotori: ……はい。こういうふうにも、使うんですね。 / …Yes. I didn't know it could be used like this.
gou: 百年、取りに来てない。 / Nobody came for it. A hundred years.
ren: 気の毒に。石屋は丸損だ。 / Poor man. A bad customer.
gou smile: いや。{いい客だ}。 / No. {A good one}.
ren surprised: 払ってもいないのに？ / He never paid!
gou: 石屋が待ちぼうけなら、だれも死んでない。 / Long as the mason's still waiting, nobody's died.
quiet
wait 60
music STORY
ren calm: ……君の槌の言ったことかい？ / …Did the hammer say that?
gou calm: 俺だ。 / I did.
ren leaves 20
& nemu enters left smile-closed 40
wait 50
: 石の上に、だれか寝ていた。 / Somebody was asleep on the stone.
nemu: んー……ひんやり。ちょうどいい大きさ……。 / Mmm… nice and cool. Just my size…
kotori surprised: {降りてください！！} / {GET OFF THAT!!}
nemu calm: ……だれかの？ / …Is it taken?
gou serious: 予約ずみだ。 / Reserved.
nemu: だれの？ / Who for?
quiet
wait 40
gou calm: ……{漬物}だ。いま決めた。 / …{Pickles}. I've just decided.
nemu smile: おいしくなるね。 / They'll be good.
kotori smile-closed: ……はい。きっと、とっても。 / …Yes. I'm sure they will.
gou: ついでだ。石の割れ目に、これがあった。 / This was in a crack.
kotori smile: 『{し}』！　つなげると……ま、た、あ、し。 / An "{O}"! So now we have T, O, M, O…
gou: {また、足}？ / {Tomato}.
kotori: 足……。なんの足でしょう。 / There's no A in it. Or…
gou: こいつは、タコだと言ってる。 / She says tomato.
quiet
& kotori walks right 40
gou leaves 30
nemu calm-closed
wait 20
ren enters centre joy
ren: できた！　題して『谷の昼寝』。署名は……うむ、ここだ。 / Finished! "Nap in the Vale". Signed… yes, here.
kotori joy: わあ、ネムさんそっくり！　あれ、でも……。 / Oh, it's just like her! Only…
kotori smile: ふふっ。蓮さん、ネムさんの影、描き忘れてますよ。 / Ha ha. You've left out her shadow, Ren.
quiet
ren surprised
wait 40
nemu leaves 60
music off 40
ren calm: ことり君。私は、足をまちがえる。指の数も、まちがえる。 / My dear Kotori. I get feet wrong. I've been known to miscount fingers.
camera 1.2 0 100 50
ren serious: ……{影を忘れたことは、一度もない}。 / …I have never in my life {forgotten a shadow}.
curtain black 90
