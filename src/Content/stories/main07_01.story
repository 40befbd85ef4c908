# Title: 雪門の番人 / Guard of the Snow Gate
# Something outside the gate asks to be let in, in the guard's own voice. Nobody has asked it why.

number edge = right + 130
number aside = right + 220
number guard = left + -60
number flakes = left + 290
number read = right + -10
shake gate up 8 6 40
shake knock random 5 4 30
shake shiver random 4 4
place snowgate_night
music HOME_yoru
weather snow
curtain opens 60

: {夜渡|よわたり}の雪門には、番人がいる。\nだれも通さないのが仕事で、それを気にしている。 / The Snow Gate of Yowatari has a guard.\nIt's his job to let nobody pass. He feels bad about it.
quiet
weather clear
picture stays
place gateway_night
leftdoor enters -215 18 1
rightdoor enters 215 18 1
picture fades 60
touma enters guard calm
touma: 通さない。すまないな。 / You shall not pass. Sorry.
quiet
sound SE_302_HitBlow
& leftdoor shakes knock
& rightdoor shakes knock
touma calm-away
moonlit enters 0 -20 1
toumacopy enters 0 16 1
leftleaf enters -350 14 1
rightleaf enters 350 14 1
& leftdoor leaves 10
rightdoor leaves 10
wait 40
: 『そこをなんとか。すまないな』\n門の外で、{おなじ声}が言った。 / "Please let me in. Sorry," said {the same voice},\nfrom the other side of the gate.
quiet
& toumacopy leaves 30
coldface enters 0 24 30
wait 50
sound SE_305_HitHeavy
& leftdoor enters -215 18 8
rightdoor enters 215 18 8
leftleaf leaves 1
rightleaf leaves 1
coldface leaves 1
moonlit leaves 1
touma worried: ……三日、この調子だ。 / …It's been like this for three days.
kotori enters right surprised
kotori: にじみが、冬馬さんの声を……！？ / A blot? With your voice?
touma worried-leans: 自分に頼まれると、ことわりにくい。わりと、話も合う。 / It's hard to say no to oneself. And we get on rather well.
& binderbag enters 190 -225 20
heldbook enters read -60 20
touma serious-points: ……その本を、しまってくれないか。 / …Could you put that book away?
kotori: え？ / Sorry?
touma serious-shows: あたたかい。{収集品がとける}。 / It's warm. {My collection is melting}.
touma calm-shows: 雪の結晶だ。形で集めている。二千三百六片…… / Snowflakes. I collect them by shape. I have two thousand three hundred and six.
flakemelts enters flakes 315 14
quiet
melted enters flakes 60 6
sound SE_024_TreasureCount
& melted steps 0 -500 30
wait 20
touma worried-shows: ……二千三百五片。 / …And five.
melted leaves 1
flakemelts leaves 14
kotori worried: しまいます！　いますぐ、しまいます！ / I'm putting it away! Right now!
quiet
warmbook enters read -60 1
heldbook leaves 1
warmbook moves 190 130 20
& warmbook moves 190 -110 20
warmbook leaves 20
kotori calm
& binderbag leaves 20
shizuka enters centre worried
shizuka: おそれいります。\nこちらで、{夜明け}を待たせていただいても、よろしいでしょうか。 / I do beg your pardon. Might I wait here for {daybreak}?
touma calm-points: いつもの席が、あいている。 / Your usual seat is free.
quiet
picture stays
leftdoor leaves 1
rightdoor leaves 1
touma leaves 1
place hearth_night
brazier enters 236 -150 1
shizuka calm-sits
lights up 50
kotori calm-leans: 夜明けに、なにかあるんですか？ / What happens at daybreak?
duelatdawn enters -400 250 14
shizuka calm-shows: 決闘でございます。曾祖母の代に、申しこまれまして。わたくしで四代目です。 / A duel. My great-grandmother accepted it. I am the fourth generation to turn up.
duelatdawn leaves 14
& teafortwo enters -190 -180 20
shizuka smile-sits: お相手のかたとは、毎回、お茶をいただいております。 / My opponent and I generally have tea.
kotori calm: もう、戦わなくてもいいのでは……？ / Then do you really need to fight?
quiet
lights up
shizuka surprised-sits
wait 50
shizuka worried-sits: ……考えたことも、ございませんでした。申しわけございません。 / …It had never occurred to me. I'm so very sorry.
quiet
lights up
sound SE_302_HitBlow
kotori surprised
wait 30
picture stays
shizuka leaves 1
brazier leaves 1
teafortwo leaves 1
place gateway_night
leftdoor enters -215 18 1
rightdoor enters 215 18 1
touma enters guard serious-away 1
picture fades 40
sound SE_302_HitBlow
moonlit enters 0 -20 1
kotoricopy enters 0 16 1
leftleaf enters -350 14 1
rightleaf enters 350 14 1
& leftdoor leaves 10
rightdoor leaves 10
: 『綴り手さん、こちらです！　外は安全ですよ！』 / "This way, binder! It's perfectly safe out here!"
kotori surprised-leans: {わたし！？}　いえ、わたしはここです！ / {Me?!} No, I'm in here!
: 『わたしも、ここです！』 / "So am I!"
kotori worried-leans: ……どうしましょう。とっても、わたしです。 / …Oh dear. She's very good.
quiet
& kotoricopy leaves 30
coldface enters 0 24 30
wait 50
& leftdoor enters -215 18 12
rightdoor enters 215 18 12
leftleaf leaves 1
rightleaf leaves 1
coldface leaves 1
moonlit leaves 1
& kotori walks aside 20
shizuka enters centre calm
shizuka calm-away: では、わたくしが。……外のおかた。失礼ですが、ひとつだけ。 / Allow me. …You there, outside. Forgive me, may I ask you one thing?
music off 50
whyin enters 300 355 12
shizuka: {なぜ、中に入りたいのですか}？ / {Why do you want to come in?}
quiet
wait 40
whyin leaves 12
picture stays
shizuka leaves 1
touma leaves 1
kotori leaves 1
camera 1.15 0 10 1
picture fades 50
coldface enters 0 24 1
& coldface shakes shiver
snowing enters 30 50 1
leftleaf enters -350 14 1
rightleaf enters 350 14 1
& leftdoor leaves 30
rightdoor leaves 30
breath enters 0 -76 20
wait 20
: 『…………』 / "…………"
warmwish enters 385 255 30
: 『…………{さむい}』\nだれの真似でもない、小さな声だった。 / "…………{I'm cold}."\nIt was a small voice, and nobody else's.
quiet
wait 120
picture stays
warmwish leaves 1
breath leaves 1
coldface calms
coldface leaves 1
snowing leaves 1
leftdoor enters -215 18 1
rightdoor enters 215 18 1
leftleaf leaves 1
rightleaf leaves 1
camera 1 0 0 1
touma enters guard calm 1
kotori enters right calm 1
lights up 1
picture fades 40
threenights enters flakes 295 20
touma calm: ……三日だ。 / …Three days.
touma worried-closed: 三日、『通さない』としか言わなかった。一度も、聞かなかった。 / For three days I told him no. I never once asked him that.
threenights leaves 20
touma serious: 門を開ける。 / I'm opening the gate.
kotori surprised: でも、にじみですよ！？　危ないです！ / But it's a blot! It's dangerous!
touma serious-points: だから、盾がある。 / That's what the shield is for.
quiet
kotori leaves 30
shizuka enters edge serious
shizuka serious-shows: ……あらかじめ、おわび申しあげます。 / …I apologise in advance.
quiet
lights up
snowing enters 30 50 1
touma calm-away
sound SE_305_HitHeavy
& screen shakes gate
leftleaf enters -350 14 1
rightleaf enters 350 14 1
& leftdoor leaves 20
rightdoor leaves 20
wait 20
& leftleaf moves -430 14 50
& rightleaf moves 430 14 50
& snowing leaves 30
& bearlight enters 16 90 50
bear enters 0 100 50
wait 40
snowload enters 0 100 20
: 門が、きしんで開いた。\n雪の中に、{山のようなもの}が立っていた。 / The gate creaked open.\nIn the snow stood {something the size of a hill}.
quiet
wait 40
comein enters flakes 310 16
touma calm-points: ……入れ。{待たせて、すまなかった}。 / …Come in. {Sorry to have kept you waiting}.
quiet
wait 60
sound SE_023_BossEncount
curtain white 40
