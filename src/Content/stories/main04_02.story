# Title: 値のつかないもの / Without a Price
# The Price King holds a clearance. The binder gets an hour that was used only once, and sees how the first blot was born.

shake steps up 16 18 72
shake awake right 28 12 72
place market_twilight
weather embers
kinuout enters 350 330 1
kinutag enters 340 236 1
pricetags enters 0 130 1
curtain opens 90

quiet
& pricetags steps 0 900 90
kinutag moves 380 below 50
kinutag leaves 1
: 値札がはがれると、名前が帰ってきた。 / The price tags came off, and the names came back.
pricetags leaves 1
haruomi enters centre calm 40
quiet
wait 50
haruomi: ……{キヌ}。 / …{Kinu}.
quiet
kinuscall enters 220 -80 14
wait 20
kinuscall moves 300 -30 40
sound SE_027_SpecialGo
kinulight enters 350 330 60
kinuout leaves 1
kinuscall leaves 20
wait 30
haruomi smile-closed: ただいま。 / I'm home.
quiet
wait 40
haruomi smile-away
wait 50
& kinulight leaves 40
haruomi leaves 40
music HOME_yuu
minori enters left sly
kotori enters right smile
kotori: よかったです……。それで、値札の王さまは？ / I'm so glad… And the Price King?
king enters 0 -20 20
minori sly-points: そこで、自分に値札を貼ってる。{半額}だって。 / Over there. He's put one on himself. {Half price}.
kotori worried-leans: ……買います？ / …Shall we buy him?
& king steps 0 60 8
wait 8
king steps 0 -60 8
minori calm-closed: いらない。 / Certainly not.
king steps 0 -700 50
king leaves 1
hour enters 0 80 30
minori surprised: けど、売れ残りは見せてもらうわ。……おや、これは？ / But I'll have a look at the leftovers. …Well, well. What's this?
: 『{一時間}。一度だけ使用。傷みあり』 / "{One hour.} Used once. Some wear."
kotori surprised-leans: 時間って、売れるんですか！？ / You can sell an hour?!
minori serious: 売った人がいるから、ここにあるの。だれかが、いらないと思った一時間がね。 / Somebody did. It's an hour that somebody would rather not have had.
: 『お代は、{お気持ちで}』 / "Price: {whatever you feel}."
minori worried-shows: ……いちばん高いのよ、それ。 / …Oh, that's the dearest price there is.
quiet
& minori leaves 30
kotori leaves 30
music off 30
weather clear
camera 1.7 0 80 80
effect sepia 40
place observatory_night fades
& hour leaves 30
camera 1.15 120 0 1
: 望遠鏡のある部屋だった。 / A room with a telescope.
quiet
& sound SE_026_Move 70
& screen shakes steps
hurrier enters offright -140 1
hurrier moves offleft -140 120
hurrier leaves 1
picture stays
camera 1 0 0 1
place chamber_night
dreamer enters -330 -60 1
picture fades 60
: その上に、もうひと部屋。\n灯りが、ひとつ。寝台が、ひとつ。 / Above it, another.\nOne lamp. One bed.
quiet
hurrier enters offright -120 1
& hurrier moves 200 -120 70
wait 40
& hope enters 430 260 30
stranger: はあ、はあ……。ただいま！　おそくなって、ごめ―― / Hah… hah… I'm back! Sorry I'm so l—
quiet
hope leaves 40
stranger: ……ネム？ / …Nemu?
quiet
scrawl enters 60 130 30
: 机の上に、医者の書き置きがあった。 / There was a note from the doctor on the desk.
quiet
scrawl leaves 20
present enters 18 -50 1
& hurrier leaves 20
& latecomer enters -200 -90 20
present moves 80 -382 16
sound SE_218_down
wait 20
: 港の本屋の包みが、床に落ちた。\nひもは、結んだままだった。 / A parcel from a bookshop in the harbour fell to the floor.\nThe string was still tied.
music SORROW
quiet
camera 1.2 -210 -30 40
& jolts enters -450 -10 6
& latecomer shakes awake
dreamer shakes awake
& jolts leaves 10
wait 30
wakeup enters 60 190 14
stranger: うそ。……ネム。おねがい。起きて。 / No. …Nemu. Please. Wake up.
quiet
& jolts enters -450 -10 6
& latecomer shakes awake
dreamer shakes awake
& jolts leaves 10
wakeup leaves 20
snoring enters -430 190 20
wait 40
& latecomer leaves 30
weeper enters -200 -90 30
wait 60
snoring leaves 1
present leaves 1
weeper leaves 1
camera 1 0 0 1
scrawl enters 0 130 30
teardrop enters 300 620 1
teardrop moves 300 30 40
sound SE_024_TreasureCount
& teardrop leaves 8
stain enters 300 10 70
: 涙がひとつ、紙に落ちた。\n墨が、にじんだ。 / A tear fell on the paper.\nThe ink ran.
quiet
camera 1.4 200 40 50
stainlooks enters 295 10 10
wait 20
: そのにじみが、{顔を上げた}。 / And the blot {looked up}.
music off 1
quiet
& stain leaves 30
& stainlooks leaves 20
newborn enters 300 20 20
newborn steps 0 50 20
wait 30
sound SE_017_TragedyStart
flash
& newborn leaves 1
& scrawl leaves 1
& dreamer leaves 1
place market_twilight
camera 1 0 0 1
effect off 20
weather embers
kotori enters right worried
minori enters left calm-away
quiet
wait 50
kotori: ……いまの声。谷の、こだまの人です。 / …That voice. It was the woman in the echo.
hour enters 0 110 20
kotori: あの、みのりさん。お代は……。 / Um, Minori… what do we owe?
quiet
askingprice enters 50 -80 14
minori calm-shows
sound SE_004_Tap
wait 20
sound SE_004_Tap
wait 50
minori worried: ……つかないね。 / …I can't.
minori smile: 商売を始めて、はじめてだわ。値がつかない。 / First time in my life. I can't put a price on it.
music HOME_yuu
& hour leaves 20
askingprice leaves 20
& found5 enters 0 210 20
letter5 enters 0 50
kotori smile-leans: あ、箱の底に、字も入ってます。『{た}』。ま、た、あ、し、{た}……。 / Oh, there's a letter in the box, too. An "{R}". T, O, M, O, {R}…
minori joy-laughs: {『また足した』}！　あはは、帳簿だ！　合うまで、何度でも足すのよ！ / {"To more!"} It's a toast! Ha! I like whoever wrote that. To more!
kotori joy: なるほど……！　では、台帳に『帳簿のこと』と…… / Of course! I'll write down: "a toast, unfin—"
& found5 leaves 20
& letter5 leaves 20
haruomi enters centre calm
haruomi: さっきの部屋の灯りだけどね。 / About the lamp in that room.
kotori surprised: 晴臣さん、見えたんですか？ / You saw it too?
haruomi smile-away: いつも見えているよ。ほら、北の山の上だ。 / I always do. There, on the northern mountain.
quiet
& minori leaves 30
& kotori leaves 30
& haruomi leaves 30
weather clear
picture stays
place peak_night
lookout enters -300 -360 1
picture fades 60
& kotoriguides enters -200 -58 30
haruomismall enters -450 -40 30
haruomi: 百年、消えたことがない。 / It hasn't gone out in a hundred years.
haruomi: あれだけは、名前を知らなくてね。……{呼んでやれないんだ}。 / It's the only one I don't have a name for. …{So I can't call it}.
quiet
music off 40
wait 40
kotori: ……ネム、さん？ / …Nemu?
quiet
nemuscall enters -30 140 14
nemuscall moves 200 170 60
& nemuscall leaves 20
wait 30
sound SE_027_SpecialGo
answer enters 330 224 20
answer leaves 16
wait 10
answer enters 330 224 20
answer leaves 20
answer enters 330 224 30
: 北の山で、灯りがひとつ、\n{返事をするように}またたいた。 / On the northern mountain a light flickered,\nthe way one does {when somebody says your name}.
curtain black 90
