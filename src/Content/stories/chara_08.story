# Title: 宛先は俺 / Addressee: Me
# Kei, who vanishes before anyone can thank him, has to deliver a letter to himself.

place town_twilight
curtain opens 40

kei enters left serious
kei: ……綴り手。立ち会え。 / …Binder. I need a witness.
kei: 一通、残った。宛先が、俺だ。 / There's one left over. It's addressed to me.
kei worried: 三番町のばあさんからだ。六年、手紙を届けてる。……中身は、わかる。 / From the old lady in Third Street. I've delivered her post for six years. …I know what's in it.
kei worried-closed: 礼だ。 / Thanks.
: 景は、礼を言われるのが大の苦手だった。\n戸が開くころには、いつも屋根の上にいる。 / Kei can't bear being thanked. By the time a door opens he is always on the roof.
kei serious: だが、届けるのが掟だ。……行くぞ。 / But a letter gets delivered. That's the law. …Come on.
quiet
wipe out
kei leaves 1
wipe in
kei enters right serious
sound SE_019_TragedyCountDown
wait 14
sound SE_019_TragedyCountDown
wait 30
: 景は、自分の家の戸を叩いた。 / Kei knocked at his own door.
quiet
wait 60
kei calm: 留守だ。 / Nobody home.
quiet
kei walks left 30
sound SE_019_TragedyCountDown
wait 40
kei: 裏も、留守だ。残念だな。 / Nobody at the back, either. Pity.
: あなたは手紙を取り、\n景の手に、のせた。 / You took the letter, and put it into his hand.
kei surprised: ……。 / …
kei worried: ……汚いぞ。 / …That was low.
quiet
sound SE_059_gacha_cardopen
wait 20
: 『景さま。戸を開けると、いつもいらっしゃらないので、お手紙にします』 / "Dear Kei, you're always gone when I open the door, so I am writing to you."
kei worried-closed: 来るぞ……。 / Here it comes…
: 『いつも届けてくださる手紙は、お向かいの家のものです』 / "The letters you bring me are for the house across the street."
quiet
wait 50
kei surprised: ……は？ / …What?
: 『六年間、ずっとです』 / "They always have been. For six years."
kei: ……上から見ると、同じ瓦なんだ。 / …They've got the same roof.
: 『お届けにあがるたび、お茶をよばれました。日が暮れたら、祝言です。お向かいで』 / "Each time I took them over, he asked me in for tea. We are getting married at nightfall. Across the street."
quiet
wait 50
kei calm: ……それだけか。 / …Is that all?
kei: 礼が、書いてない。 / She doesn't say thank you.
: どこにも、書いていなかった。 / She didn't, anywhere.
kei: ……苦情だな。 / …It's a complaint, then.
kei smile: 苦情なら、受け取る。 / A complaint I can accept.
quiet
kei leaves 8
sound SE_306_Swing
wait 50
music HOME_yuu
: 返事は、黒い羽根が一枚。\nお向かいの家に、届いていた。 / His reply was a single black feather.\nIt was delivered to the house across the street.
curtain black 90
