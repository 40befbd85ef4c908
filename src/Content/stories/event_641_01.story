# Title: いちばん高い葉っぱ / The Dearest Leaf
# Maple Fair, where leaves are money: for once Yura tells the truth, and nobody buys it.

number yuranear = -270
number minorinear = 262
place maples_twilight
music MERRY
curtain opens 60

leafprices enters centre -60 20
: 紅葉市では、葉っぱがお金になる。\n赤いほど、高い。 / At the Maple Fair, leaves are money.\nThe redder, the dearer.
quiet
leafprices leaves 20
table enters 0 -430 20
yura enters yuranear sly 30
& wishstall enters 310 210 20
wait 80
wishstall leaves 20
minori enters minorinear smile
yura sly-points
redheld enters 0 50 20
yura sly-points: ごきげんよう、みのりさん。これで、屋台をひとつ。屋根つきで。 / Good evening, Minori. One stall, please. With a roof.
& redheld moves 0 92 10
minori calm-gives: まあ、みごとな赤。どこで拾ったの？ / What a splendid red. Where did you find it?
yura sly-closed: 日ごろの行いがよくて。 / I lead a good life.
quiet
wait 20
rubbed enters 0 92 1
redheld leaves 1
rouge enters -170 0 1
& rouge moves -100 -164 14
minori sly-gives: 指で、ちょっとこすると……あら。口紅。 / And if one rubs it… oh dear. Lipstick.
yura surprised-blush-shows: お面がやりました。 / The mask did it.
& rubbed leaves 20
& rouge leaves 20
minori smile-closed: では、お面さんは出入り禁止ね。 / Then the mask is banned from the fair.
yura worried: 待って、待って！　もう一枚、あるの。こっちは本物。ほんとに、本物。 / Wait! I've got another. This one's real. Really real.
minori calm-shows: ゆらちゃん。その『ほんとに』は、今月九つめ。 / Yura, dear. That's your ninth "really" this month.
yura serious-away: ……じゃあ、いい。値段だけ、教えて。 / …Fine. Then just tell me what it's worth.
quiet
music off 60
yura worried-points
leafheld enters 0 60 50
: 手のひらにのっていたのは、緑の葉だった。 / On her palm lay a green leaf.
quiet
minori surprised
wait 40
minori surprised-gives
& leafheld moves 0 92 10
& camera 1.15 60 40 80
wait 40
minori surprised-gives: 緑……？　この山の葉は、百年、赤いまま散りもしないのに。 / Green…? The leaves on this hill have been red for a hundred years. They don't even fall.
yura worried: 絵の具じゃないよ。こすっていい。折ってもいい。……折るのは、やめて。 / It isn't paint. Rub it. Break it if you like. …Please don't break it.
minori calm-gives: どこで。 / Where?
quiet
effect sepia 40
picture stays
camera 1 0 0 1
leafheld leaves 1
table leaves 1
minori leaves 1
place stairs_twilight
yura enters left surprised 1
sproutstep enters 0 -20 1
picture fades 40
yura: 石段の、九百九十九段め。すきまから、こう、ひょろっと。 / On the stone stairs, step nine hundred and ninety-nine. From a crack. A skinny little thing.
yura worried-leans: 生えたの。だれも植えてないのに。……だれに言っても、信じないし。 / It grew. Nobody planted it. …And nobody believes me.
quiet
wait 40
picture stays
sproutstep leaves 1
place maples_twilight
table enters 0 -430 1
leafheld enters 0 92 1
yura enters yuranear worried 1
minori enters minorinear calm-gives 1
picture fades 40
effect off 40
minori calm-gives: だめ。これは、受け取れないわ。 / No. I can't take this.
quiet
yura worried-points
lights up
wait 30
& leafheld moves 0 60 10
minori calm
wait 30
yura worried-points: ……やっぱり。 / …I thought so.
minori smile: うちの市が、まるごと買えてしまうもの。 / It would buy the whole fair.
minori smile-closed: 返していらっしゃい、その子のそばへ。 / Take it back to where it belongs.
music STORY
quiet
picture stays
leafheld leaves 1
table leaves 1
minori leaves 1
place stairs_twilight
sproutstep enters 0 -20 1
yura enters -220 worried-points 1
leafback enters 50 60 1
lights up 1
picture fades 40
& yura steps 0 -170 40
leafback moves 50 -110 40
wait 20
yura smile-closed
yura steps 0 170 40
wait 40
picture stays
sproutstep leaves 1
leafback leaves 1
place maples_twilight
yura enters left calm 1
minori enters right smile 1
lights up 1
picture fades 40
& stallroof enters left -10 30
stallfront enters left -340 30
minori smile: 屋台は、貸してあげる。お代は、つけで。 / You may have your stall all the same. On credit.
yura surprised: つけ？　つけって……正直者にしか、しないんでしょ。 / On credit? But you only do that for honest faces.
minori sly-leans: ええ。だから、その顔。 / I do. So let me see it.
quiet
lights up
yura surprised-blush
& scarlet enters left 178 30
camera 1.15 -60 40 40
wait 60
sound SE_015_CardSet
redmask enters left -80 4
redmask moves left 190 10
scarlet leaves 1
wait 40
: ゆらは、あわててお面をかぶった。\nお面の耳が、まっ赤だった。 / Yura put her mask on in a hurry.\nEven the mask's ears were red.
music off 60
curtain black 60
