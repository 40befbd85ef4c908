# Title: 六つめの花びら / The Sixth Petal
# The gate's book knows seven binders, and knows something about their handwriting. Kotori has packed lunch.

place snowgate_night
weather snow
music HOME_yoru
curtain opens 60

: 氷砕きは、火鉢のそばで丸くなっていた。\n門番小屋は、もう、いっぱいだった。 / The Icebreaker had curled up by the brazier.\nThere was no room left in the guardhouse.
touma enters left calm
touma: 寝かせておく。……毛布が、十二枚いった。 / Let him sleep. …It took twelve blankets.
kotori enters right smile
kotori: 寝言、まだ冬馬さんの声ですね。 / He still talks in his sleep like you.
: 『……通さない……すまないな……』 / "…Not pass… sorry…"
touma smile: いい番人になる。 / He'll make a good guard.
shizuka enters centre worried
shizuka: お休みのところ、失礼いたします。氷のかけらに、字が。『{う}』でございます。 / Forgive me for intruding. There was a letter frozen in the ice. A "{W}".
kotori calm: ま、た、あ、し、た、あ、お、{う}……。 / T, O, M, O, R, R, O, {W}…
shizuka surprised: 『……{会おう}』！　{果たし状}でございます！ / "{To Morrow}"! A person! It's {a challenge to a duel}!
kotori worried: 果たし状でしょうか……。 / Is it?
shizuka serious: 『また足、たあ。会おう』。足を洗って待て、という意味かと。 / Whoever Morrow may be, I apologise to him in advance.
touma calm: 受けるな。席が足りない。 / Tell him we're out of chairs.
shizuka calm: では、お断りのお手紙を。……失礼いたします。 / Then I shall write and decline. …Do excuse me.
shizuka leaves 30
touma: 綴り手。通るまえに、名前を。門の決まりだ。 / Binder. Sign here, before you go through. It's the rule.
quiet
wait 60
: 綴り手は、門の帳面に名前を書いた。 / The binder signed the book of the gate.
kotori surprised: ……え？ / …Oh?
kotori: これ……綴り手さんの字じゃ、ないです。 / That… isn't your handwriting.
touma: 本人の字だ。いま、見ていた。 / It is. I watched.
kotori worried: だって、最初の頁の一行は……貸出票の七人は……。 / But the line on the first page… and the seven names on the card…
touma: 七人なら、ここにもいる。 / Those seven are in here, too.
quiet
camera 1.2 90 60 50
wait 30
kotori: ……{七つとも、ちがう字}です。 / …{Seven names. Seven different hands.}
quiet
wait 50
kotori surprised: あの本に書くと、{だれが書いても、あの字になる}んです！ / It's the book! Whoever holds the pen, {the hand is the book's}!
kotori joy: あれは、あなたの字じゃない！\n綴り手さん、{あなたが書いたんじゃありません}！ / You never wrote that line! Binder, {it wasn't you}!
& camera 1 0 0 50
touma smile: よかったな。 / Good.
touma calm: ……この頁を、見てくれ。七人めの名前の横だ。 / …Look at this page. Next to the seventh name.
kotori smile: 雪の結晶……押し花みたいに。あら、花びらが、五つ？ / A snowflake. Pressed, like a flower. But it only has five petals?
& kotori calm
touma: 六つあった。七人めが降りてきて、この頁を見て、泣いた。それで、ひとつ、とけた。 / It had six. The seventh binder came back down, and looked at it, and wept. One melted.
touma worried: 『すまない』と言われた。俺も『すまない』と言った。……{わけを、聞けばよかった}。 / He said he was sorry. I said I was sorry. …{I should have asked him why}.
quiet
music off 60
wait 40
: 雪がひとひら、頁に落ちた。 / A flake of snow came down on the page.
touma surprised: ……{だれも、息をするな}。 / …{Nobody breathe}.
quiet
wait 100
: それは、六つめの場所に、\nぴたりとおさまった。 / It had settled exactly\nwhere the sixth petal used to be.
touma smile-closed: …… / …
music HOME_yoru
touma calm: 七人とも、{一時間で}降りてきた。 / They were back {within the hour}. All seven of them.
touma: 一時間あれば、足りる。……たぶん、あんたたちも。 / An hour is all it takes. …You'll see.
quiet
kotori serious
wait 40
kotori: いいえ。お弁当、{二時間ぶん}、作ってきました。 / No. I've packed lunch for {two hours}.
curtain black 60
