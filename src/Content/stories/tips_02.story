# Title: タロウの名前 / The Name of Taro
# Kotori wants to register a hundred fireflies, and all of them have one name. It was Hikaru's brother's.

place field_night
music MERRY
weather fireflies
curtain opens 60

kotori enters right smile
hikaru enters left joy
taro enters -60 200 20
kotori smile-shows: では、登録をはじめます。お名前は？ / Then let's register them. Name?
hikaru joy: タロウ！ / Taro!
& taro moves 160 260 30
kotori smile: はい、タロウさん。次の方。 / Taro. Lovely. Next?
taro enters -60 200 10
hikaru joy: タロウ！ / Taro!
& taro moves 160 260 30
kotori worried: ……次の方。 / …Next?
taro enters -60 200 10
hikaru smile: それはタロウ。 / That one's Taro.
wipe out
taro leaves 1
taros enters centre 260 1
kotori worried-closed-sits
wipe in
kotori: きゅうじゅう、はち……タロウさん。 / Ninety-eight… Taro.
hikaru joy-points: こっちもタロウで、あいつはジロウ。 / This one's Taro too, and he's Jiro.
kotori surprised: ジロウさん！？ / Jiro?!
hikaru calm: 本人の希望。 / He asked for it.
kotori smile: ひかるくん。これだけいると、呼んだときに困りませんか？ / Hikaru, with so many of them, isn't it awkward when you call?
hikaru smile: ぜんぜん。呼んだら、だれか来るもん。 / Nope. When I call, somebody comes.
quiet
music off 60
taros leaves 60
wait 30
hikaru calm-away: タロウって、兄ちゃんの名前なんだ。 / Taro's my big brother's name, see.
hikaru: 道をさがしに行って、帰ってこなくて。呼んでも、しーんってなるの、やだったから。 / He went to look for the road, and didn't come back. I'd call, and it'd go all quiet. I hated that.
quiet
& camera 1.12 -120 40 80
wait 50
& taros enters centre 260 40
hikaru joy-laughs: だから、ふやした！ / So I got more!
music STORY
kotori calm-closed: ……登録の書きかたを、変えますね。 / …I'll change the entry.
kotori smile-shows: タロウさん。百匹、ではなくて――『百回ぶんの返事』。 / Taro. Not "one hundred fireflies". "One hundred answers."
hikaru surprised: ジロウは？ / And Jiro?
kotori serious: ジロウさんは、ジロウさんです。 / Jiro is Jiro.
& camera 1 0 0 60
hikaru joy: 綴り手さんも呼んでみて！　せーの！ / You try it too, binder! Ready?
& taros moves centre 160 40
flash
sound SE_057_gacha_allFlash
: 川いちめんの灯りが、いっせいにこちらを向いた。 / All the lights along the river turned their way.
music off 60
curtain white 60
