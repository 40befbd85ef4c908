# Title: 雪門の番人 / Guard of the Snow Gate
# Something outside the gate asks to be let in, in the guard's own voice. Nobody has asked it why.

shake gate up 8 6 40
place snowgate_night
music HOME_yoru
weather snow
curtain opens 60

: {夜渡|よわたり}の雪門には、番人がいる。\nだれも通さないのが仕事で、それを気にしている。 / The Snow Gate of Yowatari has a guard.\nIt's his job to let nobody pass. He feels bad about it.
touma enters left calm
touma: 通さない。すまないな。 / You shall not pass. Sorry.
: 『そこをなんとか。すまないな』\n門の外で、{おなじ声}が言った。 / "Please let me in. Sorry," said {the same voice},\nfrom the other side of the gate.
touma worried: ……三日、この調子だ。 / …It's been like this for three days.
kotori enters right surprised
kotori: にじみが、冬馬さんの声を……！？ / A blot? With your voice?
touma: 自分に頼まれると、ことわりにくい。わりと、話も合う。 / It's hard to say no to oneself. And we get on rather well.
touma serious: ……その本を、しまってくれないか。 / …Could you put that book away?
kotori: え？ / Sorry?
touma: あたたかい。{収集品がとける}。 / It's warm. {My collection is melting}.
touma calm: 雪の結晶だ。形で集めている。二千三百六片……二千三百五片。 / Snowflakes. I collect them by shape. I have two thousand three hundred and six. …And five.
kotori worried: しまいます！　いますぐ、しまいます！ / I'm putting it away! Right now!
shizuka enters centre worried
shizuka: おそれいります。\nこちらで、{夜明け}を待たせていただいても、よろしいでしょうか。 / I do beg your pardon. Might I wait here for {daybreak}?
touma: いつもの席が、あいている。 / Your usual seat is free.
kotori: 夜明けに、なにかあるんですか？ / What happens at daybreak?
shizuka: 決闘でございます。曾祖母の代に、申しこまれまして。わたくしで四代目です。 / A duel. My great-grandmother accepted it. I am the fourth generation to turn up.
shizuka smile: お相手のかたとは、毎回、お茶をいただいております。 / My opponent and I generally have tea.
kotori calm: もう、戦わなくてもいいのでは……？ / Then do you really need to fight?
quiet
shizuka surprised
wait 50
shizuka: ……考えたことも、ございませんでした。申しわけございません。 / …It had never occurred to me. I'm so very sorry.
: 『綴り手さん、こちらです！　外は安全ですよ！』 / "This way, binder! It's perfectly safe out here!"
kotori surprised: {わたし！？}　いえ、わたしはここです！ / {Me?!} No, I'm in here!
: 『わたしも、ここです！』 / "So am I!"
kotori worried: ……どうしましょう。とっても、わたしです。 / …Oh dear. She's very good.
shizuka calm: では、わたくしが。……外のおかた。失礼ですが、ひとつだけ。 / Allow me. …You there, outside. Forgive me, may I ask you one thing?
music off 50
shizuka: {なぜ、中に入りたいのですか}？ / {Why do you want to come in?}
quiet
wait 90
: 『…………』 / "…………"
: 『…………{さむい}』\nだれの真似でもない、小さな声だった。 / "…………{I'm cold}."\nIt was a small voice, and nobody else's.
quiet
& kotori worried
wait 60
touma calm: ……三日だ。 / …Three days.
touma worried: 三日、『通さない』としか言わなかった。一度も、聞かなかった。 / For three days I told him no. I never once asked him that.
quiet
touma steps -60 0 40
wait 20
touma serious: 門を開ける。 / I'm opening the gate.
kotori surprised: でも、にじみですよ！？　危ないです！ / But it's a blot! It's dangerous!
touma: だから、盾がある。 / That's what the shield is for.
shizuka serious: ……あらかじめ、おわび申しあげます。 / …I apologise in advance.
sound SE_305_HitHeavy
screen shakes gate
: 門が、きしんで開いた。\n雪の中に、{山のようなもの}が立っていた。 / The gate creaked open.\nIn the snow stood {something the size of a hill}.
quiet
wait 40
touma calm: ……入れ。{待たせて、すまなかった}。 / …Come in. {Sorry to have kept you waiting}.
sound SE_023_BossEncount
curtain white 40
