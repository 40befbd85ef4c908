# Title: 宛先は俺 / Addressee: Me
# Kei, who vanishes before anyone can thank him, has to deliver a letter to himself.

shake knock right 8 4 16
place town_twilight
kei enters left serious
curtain opens 40

kei serious: ……綴り手。立ち会え。 / …Binder. I need a witness.
& letter enters 60 60 20
kei serious-points: 一通、残った。宛先が、俺だ。 / There's one left over. It's addressed to me.
& oldlady enters 380 -30 20
kei worried: 三番町のばあさんからだ。六年、手紙を届けてる。……中身は、わかる。 / From the old lady in Third Street. I've delivered her post for six years. …I know what's in it.
kei worried-closed: 礼だ。 / Thanks.
quiet
picture stays
kei leaves 1
letter leaves 1
oldlady leaves 1
place CardBig_8001
picture fades 30
: 景は、礼を言われるのが大の苦手だった。\n戸が開くころには、いつも屋根の上にいる。 / Kei can't bear being thanked. By the time a door opens he is always on the roof.
quiet
picture stays
place town_twilight
kei enters left serious 1
letter enters 60 60 1
picture fades 30
kei serious: だが、届けるのが掟だ。……行くぞ。 / But a letter gets delivered. That's the law. …Come on.
quiet
wipe out
kei leaves 1
letter leaves 1
place market_twilight
housedoor enters 260 10 1
wipe in
kei enters -120 serious-away
sound SE_019_TragedyCountDown
& housedoor shakes knock
wait 14
sound SE_019_TragedyCountDown
wait 30
: 景は、自分の家の戸を叩いた。 / Kei knocked at his own door.
quiet
wait 60
kei calm: 留守だ。 / Nobody home.
quiet
& housedoor leaves 20
kei calm-away
kei walks 120 40
housedoor enters -280 10 20
sound SE_019_TragedyCountDown
& housedoor shakes knock
wait 40
kei calm: 裏も、留守だ。残念だな。 / Nobody at the back, either. Pity.
quiet
letter enters offright 0 1
& binderoffers enters offright -70 1
& binderoffers moves 310 -70 40
letter moves 260 0 40
: あなたは手紙を取り、\n景の手に、のせた。 / You took the letter, and put it into his hand.
kei surprised: ……。 / …
kei worried: ……汚いぞ。 / …That was low.
quiet
& binderoffers moves offright -70 30
& housedoor leaves 20
kei walks -380 30
sound SE_059_gacha_cardopen
& letter leaves 10
letteropen enters 220 70 20
: 『景さま。戸を開けると、いつもいらっしゃらないので、お手紙にします』 / "Dear Kei, you're always gone when I open the door, so I am writing to you."
kei worried-closed: 来るぞ……。 / Here it comes…
: 『いつも届けてくださる手紙は、お向かいの家のものです』 / "The letters you bring me are for the house across the street."
quiet
wait 50
kei surprised: ……は？ / …What?
: 『六年間、ずっとです』 / "They always have been. For six years."
& letteropen leaves 10
& tworoofs enters 170 60 20
kei worried-points: ……上から見ると、同じ瓦なんだ。 / …They've got the same roof.
& tworoofs leaves 20
& teapair enters 230 -40 30
: 『お届けにあがるたび、お茶をよばれました。日が暮れたら、祝言です。お向かいで』 / "Each time I took them over, he asked me in for tea. We are getting married at nightfall. Across the street."
quiet
wait 50
& teapair leaves 20
letteropen enters 220 70 20
kei calm: ……それだけか。 / …Is that all?
kei calm-leans: 礼が、書いてない。 / She doesn't say thank you.
: どこにも、書いていなかった。 / She didn't, anywhere.
kei calm: ……苦情だな。 / …It's a complaint, then.
kei smile: 苦情なら、受け取る。 / A complaint I can accept.
quiet
letteropen leaves 10
kei steps 0 1100 10
sound SE_306_Swing
kei leaves 1
wait 30
music HOME_yuu
& housedoor enters 0 10 40
teapair enters 0 -110 40
feather enters 0 620 1
feather moves 70 420 40
feather moves -60 260 50
feather moves 0 100 50
: 返事は、黒い羽根が一枚。\nお向かいの家に、届いていた。 / His reply was a single black feather.\nIt was delivered to the house across the street.
curtain black 90
