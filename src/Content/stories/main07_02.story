# Title: 六つめの花びら / The Sixth Petal
# The gate's book knows seven binders, and knows something about their handwriting. Kotori has packed lunch.

number edge = right + 140
number guard = left + -140
place hearth_night
sleeper enters -20 -110 1
brazier enters 420 -150 1
music HOME_yoru
curtain opens 60

: 氷砕きは、火鉢のそばで丸くなっていた。\n門番小屋は、もう、いっぱいだった。 / The Icebreaker had curled up by the brazier.\nThere was no room left in the guardhouse.
touma enters guard calm
touma calm-points: 寝かせておく。……毛布が、十二枚いった。 / Let him sleep. …It took twelve blankets.
kotori enters edge smile-leans
kotori: 寝言、まだ冬馬さんの声ですね。 / He still talks in his sleep like you.
quiet
camera 1.12 0 -30 60
: 『……通さない……すまないな……』 / "…Not pass… sorry…"
camera 1 0 0 40
touma smile: いい番人になる。 / He'll make a good guard.
shizuka enters 150 worried
& found8 enters 0 428 20
icedletter enters -150 250 20
shizuka: お休みのところ、失礼いたします。氷のかけらに、字が。『{う}』でございます。 / Forgive me for intruding. There was a letter frozen in the ice. A "{W}".
kotori calm: ま、た、あ、し、た、あ、お、{う}……。 / T, O, M, O, R, R, O, {W}…
shizuka surprised-shows: 『……{会おう}』！　{果たし状}でございます！ / "{To Morrow}"! A person! It's {a challenge to a duel}!
kotori worried: 果たし状でしょうか……。 / Is it?
shizuka serious-shows: 『また足、たあ。会おう』。足を洗って待て、という意味かと。 / Whoever Morrow may be, I apologise to him in advance.
touma calm: 受けるな。席が足りない。 / Tell him we're out of chairs.
shizuka calm: では、お断りのお手紙を。……失礼いたします。 / Then I shall write and decline. …Do excuse me.
& found8 leaves 20
& icedletter leaves 20
shizuka leaves 30
gatebook enters 0 130 20
touma calm-points: 綴り手。通るまえに、名前を。門の決まりだ。 / Binder. Sign here, before you go through. It's the rule.
quiet
binderwrites enters offright 130 1
binderwrites moves 330 130 30
& signature enters 190 -30 40
binderwrites moves 440 130 40
sound SE_004_Tap
binderwrites moves offright 130 24
: 綴り手は、門の帳面に名前を書いた。 / The binder signed the book of the gate.
kotori surprised-leans: ……え？ / …Oh?
kotori: これ……綴り手さんの字じゃ、ないです。 / That… isn't your handwriting.
touma calm: 本人の字だ。いま、見ていた。 / It is. I watched.
& signature leaves 14
& gatebook leaves 14
sevencard enters 0 130 20
kotori worried: だって、最初の頁の一行は……貸出票の七人は……。 / But the line on the first page… and the seven names on the card…
& sevencard leaves 14
gatebook enters 0 130 14
touma calm-points: 七人なら、ここにもいる。 / Those seven are in here, too.
quiet
& touma leaves 20
& kotori leaves 20
camera 1.35 0 100 70
kotori: ……{七つとも、ちがう字}です。 / …{Seven names. Seven different hands.}
quiet
wait 30
camera 1 0 0 40
& gatebook leaves 14
hands enters 0 130 14
kotori: あの本に書くと、{だれが書いても、あの字になる}んです！ / It's the book! Whoever holds the pen, {the hand is the book's}!
quiet
hands leaves 20
kotori enters edge joy
kotori joy-laughs: あれは、あなたの字じゃない！\n綴り手さん、{あなたが書いたんじゃありません}！ / You never wrote that line! Binder, {it wasn't you}!
touma enters guard smile
touma smile: よかったな。 / Good.
pressed enters 0 130 20
touma calm-points: ……この頁を、見てくれ。七人めの名前の横だ。 / …Look at this page. Next to the seventh name.
kotori smile-leans: 雪の結晶……押し花みたいに。あら、花びらが、五つ？ / A snowflake. Pressed, like a flower. But it only has five petals?
touma calm: 六つあった。七人めが降りてきて、この頁を見て、泣いた。それで、ひとつ、とけた。 / It had six. The seventh binder came back down, and looked at it, and wept. One melted.
touma worried-away: 『すまない』と言われた。俺も『すまない』と言った。……{わけを、聞けばよかった}。 / He said he was sorry. I said I was sorry. …{I should have asked him why}.
quiet
music off 60
& kotori leaves 20
touma leaves 20
petal enters 60 620 1
& petal moves -60 380 110
camera 1.5 -130 130 110
: 雪がひとひら、頁に落ちた。 / A flake of snow came down on the page.
touma: ……{だれも、息をするな}。 / …{Nobody breathe}.
quiet
petal moves -190 200 90
petal leaves 10
& sixth enters -190 200 10
wait 50
: それは、六つめの場所に、\nぴたりとおさまった。 / It had settled exactly\nwhere the sixth petal used to be.
quiet
wait 40
camera 1 0 0 50
& sixth leaves 20
pressed leaves 20
music HOME_yoru
& kotori enters edge calm
touma enters guard smile-closed
touma smile-closed: …… / …
touma calm: 七人とも、{一時間で}降りてきた。 / They were back {within the hour}. All seven of them.
touma calm-leans: 一時間あれば、足りる。……たぶん、あんたたちも。 / An hour is all it takes. …You'll see.
quiet
lights up
kotori serious
wait 40
lunchboxes enters 170 -112 12
kotori serious: いいえ。お弁当、{二時間ぶん}、作ってきました。 / No. I've packed lunch for {two hours}.
curtain black 60
