# Title: 宛先は俺 / Addressee: Me
# Kei, who vanishes before anyone can thank him, has to deliver a letter to himself.

shake knock right 8 4 16
place town_twilight
landingstage enters 0 -410 1
kei enters left serious
curtain opens 40

kei serious: ……綴り手。立ち会え。 / …Binder. I need a witness.
& keiletter enters 150 60 20
kei serious-points: 一通、残った。宛先が、俺だ。 / There's one left over. It's addressed to me.
quiet
keiletter leaves 10
keithanked enters 130 90 20
kei worried: 三番町のばあさんからだ。六年、手紙を届けてる。……中身は、わかる。 / From the old lady in Third Street. I've delivered her post for six years. …I know what's in it.
kei worried-closed: 礼だ。 / Thanks.
quiet
picture stays
kei leaves 1
keithanked leaves 1
landingstage leaves 1
place market_twilight
housedoor enters 0 -110 1
kei enters -350 serious-away 1
picture fades 30
wait 20
sound SE_019_TragedyCountDown
raps enters -110 60 4
& housedoor shakes knock
wait 40
raps leaves 8
& plumes enters -350 60 6
sound SE_306_Swing
kei leaves 6
plumes leaves 16
keihides enters 60 130 1
keihides moves 60 365 16
wait 20
openhouse enters 0 -110 20
housedoor leaves 1
oldlady enters 0 -170 16
wait 40
oldlady leaves 8
ladybows enters 0 -180 8
wait 80
: 景は、礼を言われるのが大の苦手だった。\n戸が開くころには、いつも屋根の上にいる。 / Kei can't bear being thanked. By the time a door opens he is always on the roof.
quiet
picture stays
openhouse leaves 1
ladybows leaves 1
keihides leaves 1
place town_twilight
landingstage enters 0 -410 1
kei enters left serious 1
keiletter enters 150 60 1
picture fades 30
kei serious: だが、届けるのが掟だ。……行くぞ。 / But a letter gets delivered. That's the law. …Come on.
quiet
wipe out
kei leaves 1
keiletter leaves 1
landingstage leaves 1
place market_twilight
keihouse enters 240 10 1
wipe in
& camera 1.4 350 60 40
wait 70
camera 1 0 0 30
kei enters -120 serious-away
sound SE_019_TragedyCountDown
raps enters 110 60 4
& keihouse shakes knock
wait 14
sound SE_019_TragedyCountDown
wait 30
raps leaves 8
: 景は、自分の家の戸を叩いた。 / Kei knocked at his own door.
quiet
wait 60
kei calm
notkei enters 240 170 12
kei calm: 留守だ。 / Nobody home.
quiet
notkei leaves 10
& keihouse leaves 20
kei calm-away
kei walks 180 40
keihouse enters -330 10 20
sound SE_019_TragedyCountDown
& keihouse shakes knock
wait 40
kei calm: 裏も、留守だ。残念だな。 / Nobody at the back, either. Pity.
quiet
keiletter enters offright 0 1
& binderoffers enters offright -90 1
& binderoffers moves 370 -90 40
keiletter moves 320 10 40
: あなたは手紙を取り、\n景の手に、のせた。 / You took the letter, and put it into his hand.
kei surprised: ……。 / …
kei worried: ……汚いぞ。 / …That was low.
quiet
& binderoffers moves offright -90 30
& keihouse leaves 20
& keiletter moves 180 10 30
kei walks left 30
sound SE_059_gacha_cardopen
& keiletter leaves 10
letteropen enters 180 90 20
: 『景さま。戸を開けると、いつもいらっしゃらないので、お手紙にします』 / "Dear Kei, you're always gone when I open the door, so I am writing to you."
kei worried-closed: 来るぞ……。 / Here it comes…
quiet
letteropen leaves 10
tworoofs enters 200 -40 20
smalllady enters -40 -130 16
smallman enters 440 -130 16
manletter enters -40 640 1
manletter moves -40 -160 24
wronghouse enters 200 130 14
: 『いつも届けてくださる手紙は、お向かいの家のものです』 / "The letters you bring me are for the house across the street."
quiet
wait 50
kei surprised: ……は？ / …What?
quiet
manletter enters -40 640 1
manletter moves -40 -160 16
manletter enters -40 640 1
manletter moves -40 -160 12
letterpile enters -40 -176 8
manletter leaves 1
: 『六年間、ずっとです』 / "They always have been. For six years."
kei worried-points: ……上から見ると、同じ瓦なんだ。 / …They've got the same roof.
quiet
wronghouse leaves 10
& smalllady walks 250 50
letterpile moves 250 -176 50
heart enters 345 90 16
wait 40
heart leaves 8
letterpile leaves 8
smalllady leaves 8
smallman leaves 8
tworoofs leaves 8
teapair enters 180 -50 30
: 『お届けにあがるたび、お茶をよばれました。日が暮れたら、祝言です。お向かいで』 / "Each time I took them over, he asked me in for tea. We are getting married at nightfall. Across the street."
quiet
wait 50
& teapair leaves 20
letteropen enters 180 90 20
kei calm: ……それだけか。 / …Is that all?
kei calm-leans: 礼が、書いてない。 / She doesn't say thank you.
: どこにも、書いていなかった。 / She didn't, anywhere.
kei calm: ……苦情だな。 / …It's a complaint, then.
kei smile: 苦情なら、受け取る。 / A complaint I can accept.
quiet
letteropen leaves 10
& plumes enters left 40 6
sound SE_306_Swing
kei leaves 8
wait 20
plumes leaves 20
music HOME_yuu
openhouse enters 0 -110 40
& oldlady enters -130 -270 20
oldman enters 130 -270 20
heart enters 0 -40 16
keihides enters 60 130 1
keihides moves 60 365 30
feather enters 250 330 10
feather moves 330 180 40
feather moves 190 60 50
feather moves 260 -70 50
: 返事は、黒い羽根が一枚。\nお向かいの家に、届いていた。 / His reply was a single black feather.\nIt was delivered to the house across the street.
quiet
keihides moves 60 130 30
curtain black 90
