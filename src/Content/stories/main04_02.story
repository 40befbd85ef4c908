# Title: 値のつかないもの / Without a Price
# The Price King holds a clearance. The binder gets an hour that was used only once, and sees how the first blot was born.

place market_twilight
curtain opens 90

: 値札がはがれると、名前が帰ってきた。 / The price tags came off, and the names came back.
haruomi enters centre calm 40
quiet
wait 50
haruomi: ……{キヌ}。 / …{Kinu}.
quiet
wait 40
sound SE_027_SpecialGo
& weather embers
wait 40
haruomi smile-closed: ただいま。 / I'm home.
quiet
wait 50
haruomi leaves 30
music HOME_yuu
minori enters left sly
kotori enters right smile
kotori: よかったです……。それで、値札の王さまは？ / I'm so glad… And the Price King?
minori: そこで、自分に値札を貼ってる。{半額}だって。 / Over there. He's put one on himself. {Half price}.
kotori worried: ……買います？ / …Shall we buy him?
minori: いらない。けど、売れ残りは見せてもらうわ。……おや、これは？ / Certainly not. But I'll have a look at the leftovers. …Well, well. What's this?
: 『{一時間}。一度だけ使用。傷みあり』 / "{One hour.} Used once. Some wear."
kotori surprised: 時間って、売れるんですか！？ / You can sell an hour?!
minori serious: 売った人がいるから、ここにあるの。だれかが、いらないと思った一時間がね。 / Somebody did. It's an hour that somebody would rather not have had.
: 『お代は、{お気持ちで}』 / "Price: {whatever you feel}."
minori worried: ……いちばん高いのよ、それ。 / …Oh, that's the dearest price there is.
quiet
& minori leaves 30
kotori leaves 30
music off 30
weather clear
effect sepia 40
place observatory_night fades
camera 1.2 230 -60 1
wait 40
: 望遠鏡のある部屋だった。\n灯りが、ひとつ。寝台が、ひとつ。 / A room with a telescope.\nOne lamp. One bed.
stranger: はあ、はあ……。ただいま！　おそくなって、ごめ―― / Hah… hah… I'm back! Sorry I'm so l—
quiet
wait 70
stranger: ……ネム？ / …Nemu?
: 机の上に、医者の書き置きがあった。 / There was a note from the doctor on the desk.
sound SE_218_down
: 港の本屋の包みが、床に落ちた。\nひもは、結んだままだった。 / A parcel from a bookshop in the harbour fell to the floor.\nThe string was still tied.
music SORROW
stranger: うそ。……ネム。おねがい。起きて。 / No. …Nemu. Please. Wake up.
quiet
wait 60
sound SE_024_TreasureCount
camera 1.3 300 -170 80
: 涙がひとつ、紙に落ちた。\n墨が、にじんだ。 / A tear fell on the paper.\nThe ink ran.
wait 40
: そのにじみが、{顔を上げた}。 / And the blot {looked up}.
music off 1
sound SE_017_TragedyStart
flash
place market_twilight
camera 1 0 0 1
effect off 20
weather embers
kotori enters right worried
minori enters left calm
quiet
wait 40
kotori: ……いまの声。谷の、こだまの人です。 / …That voice. It was the woman in the echo.
kotori: あの、みのりさん。お代は……。 / Um, Minori… what do we owe?
quiet
sound SE_004_Tap
wait 20
sound SE_004_Tap
wait 40
minori worried: ……つかないね。 / …I can't.
minori smile: 商売を始めて、はじめてだわ。値がつかない。 / First time in my life. I can't put a price on it.
music HOME_yuu
kotori smile: あ、箱の底に、字も入ってます。『{た}』。ま、た、あ、し、{た}……。 / Oh, there's a letter in the box, too. An "{R}". T, O, M, O, {R}…
minori joy: {『また足した』}！　あはは、帳簿だ！　合うまで、何度でも足すのよ！ / {"To more!"} It's a toast! Ha! I like whoever wrote that. To more!
kotori: なるほど……！　では、台帳に『帳簿のこと』と…… / Of course! I'll write down: "a toast, unfin—"
haruomi enters centre calm
haruomi: さっきの部屋の灯りだけどね。 / About the lamp in that room.
kotori surprised: 晴臣さん、見えたんですか？ / You saw it too?
haruomi: いつも見えているよ。ほら、北の山の上だ。百年、消えたことがない。 / I always do. There, on the northern mountain. It hasn't gone out in a hundred years.
haruomi worried: あれだけは、名前を知らなくてね。……{呼んでやれないんだ}。 / It's the only one I don't have a name for. …{So I can't call it}.
quiet
music off 40
wait 30
kotori calm: …… / …
kotori: ……ネム、さん？ / …Nemu?
quiet
& minori leaves 50
& haruomi leaves 50
& kotori leaves 50
camera 1.3 0 175 90
wait 20
sound SE_027_SpecialGo
: 北の山で、灯りがひとつ、\n{返事をするように}またたいた。 / On the northern mountain a light flickered,\nthe way one does {when somebody says your name}.
curtain black 90
