# Title: 呼んでいない名 / A Name Not Called
# The vale answers every call with the same name. A painter and a smith each read the binder's book in their own way.

shake clang left 8 4 24
place quarry_day
music MERRY
curtain opens 60

ren enters left serious
ren: {朱鷺田|ときた}、{蓮|れん}ーーっ！ / REN TOKITAAAA!
: 『……ネム……』と、谷がこたえた。 / "…Nemu…", replied the vale.
ren worried: ちがう。 / No.
kotori enters right smile
kotori: こんにちは。なにをなさってるんですか？ / Hello! What are you doing?
ren sly: 風景を描くまえには、風景に名乗る。画家の礼儀だよ。 / Before I paint a landscape, I introduce myself. It's only polite.
ren worried: それをこの谷は、十二回も人ちがいしてね。 / This one has mistaken me for someone else. Twelve times.
kotori: わたしも、いいですか？　……{お弁当}ーーっ！ / May I try? …LUUUNCH!
: 『……ネム……』 / "…Nemu…"
ren calm: 腹は、減っていないようだ。 / It isn't hungry, apparently.
kotori surprised: ネムって……田んぼで寝ていた、あの子です！　足あとのない！ / Nemu… that's the girl we met in the rice fields! The one without footprints!
gou enters centre calm
gou: ……うるさい。 / …Too loud.
gou: と、{こいつ}が言ってる。 / {She} says.
kotori: ……金づちが、ですか？ / …Your hammer does?
gou: 耳がいい。 / Good ears.
ren smile: ちょうどいい、豪。君の槌にも聞いてくれ。谷は、なぜ私を無視する？ / Excellent. Gou, do ask her why the valley ignores me.
gou: …… / …
gou: 笑ってる。 / She's laughing.
ren calm: ……聞かなければよかった。 / …I shouldn't have asked.
kotori calm: お二人とも、見ていただけますか？　綴り手さんの本の、最初の一行です。 / Would you both look at something? It's the first line in the binder's book.
: 『空をまわすな。百年前の、きみより』 / "Do not let the sky turn. Yours, a hundred years ago."
ren worried: これは……ひどい字だ。 / Good heavens. What dreadful handwriting.
kotori worried: 綴り手さんの字なんです……。 / It's the binder's…
ren smile: {味がある}。 / Full of character.
quiet
camera 1.2 -90 60 40
wait 20
ren serious: ……待ちたまえ。この線は、一度で引いたものじゃない。 / …One moment. This wasn't written once.
ren: 上から、なぞってある。二度、三度……{七度}だ。 / Somebody's gone over it. Twice, three times… {seven}.
ren: 一人めは、手がふるえている。七人めも、おなじところで、ふるえている。 / The first hand was shaking. So was the seventh. In the same places.
kotori worried: ……貸出票にも、七人の名前が。 / …There were seven names on the loan card.
& camera 1 0 0 40
gou: 貸せ。 / Give.
gou surprised: ……熱いな。 / …Hot.
kotori: 鐘つき番のすずさんも、あったかいって……。 / Suzu said it was warm. She slept on it.
gou serious: 火を落とした炉だ。灰の下で、まだ{生きてる}。 / It's a forge at rest. Ash on top. Underneath, it's {still alive}.
kotori surprised: 本ですよ！？　火気厳禁ですよ！？ / It's a book! We have a rule about fire and books!
kotori worried: ……『あとで』に、します……。 / …Later. I'm filing it under "later"…
gou calm: こいつが、谷に聞いてみると言ってる。さがれ。 / She wants a word with the valley. Stand back.
music off 20
quiet
wait 30
sound SE_302_HitBlow
& screen shakes clang
wait 70
: 槌の音が、谷をのぼっていった。\nそして、声になって帰ってきた。 / The sound of the hammer went up the valley.\nIt came back as a voice.
: 『ネム。……おねがい。{起きて}』 / "Nemu. …Please. {Wake up}."
quiet
& ren calm
& kotori worried
wait 60
gou calm-closed: ……泣いてるな。 / …She's crying.
kotori: こだまの、女の人が……。 / The woman in the echo…
quiet
wait 30
gou: ……こいつもだ。 / …The hammer, too.
curtain black 90
