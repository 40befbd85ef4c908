# Title: 夜明けに、松の下で / At Dawn, under the Pine
# Shizuka and Shion have inherited a duel "at dawn", in the fourth generation. They meet to see whether it is dawn. The binder is the second.

number gone = offleft + -250
place duel_night
cloud enters 20 280 1
weather snow
music THREAT
curtain opens 90

: 雪。松。\n向かいあう、二つの影。 / Snow. Pines.\nTwo figures, face to face.
shizuka enters left serious-shows 40
shion enters right serious 40
shizuka: {氷見|ひみ}家四代、静。……お寒いなか、申しわけございません。 / Shizuka, fourth of the house of Himi. …I'm so sorry about the cold.
& flask enters 446 -80 20
shion serious: {霧雨|きりさめ}家四代、紫苑。……お茶を持ってきました。 / Shion, fourth of the house of Kirisame. …I've brought a flask.
music off 60
& flask leaves 20
challenge enters 0 30 30
shizuka calm: 綴り手さま、立会人、恐れ入ります。果たし状を、お改めくださいませ。 / Binder, it's very good of you to be our second. Would you examine the challenge?
quiet
sound SE_059_gacha_cardopen
& camera 1.5 0 40 40
wait 30
: 『夜明けに、松の下で。{遺恨|いこん}は、』\nその先は、雨で読めない。 / "At dawn, under the pine. The offence being"\nRain had got at the rest.
& challenge leaves 20
& camera 1 0 0 40
shion worried: 曾祖父は、『傘のことだ』と。 / My great-grandfather said it was about the umbrella.
shizuka worried: 曾祖母は、『傘ではない』と。 / My great-grandmother said it was {not} about the umbrella.
shizuka serious: では。……夜明けで、ございましょうか。 / Well, then. …Would you call this dawn?
quiet
lights up
& shizuka calm-away
shion calm-away
wait 80
: 三人で、空を見た。 / All three of you looked at the sky.
shion calm: まだ、ですね。 / Not yet.
shizuka smile: まだ、でございますね。残念です。 / Not yet. What a shame.
music HOME_yoru
& shizuka calm-sits
& shion calm-sits
picnic enters 0 -170 30
: 敷物が出た。{羊羹|ようかん}も出た。 / Out came a rug. Out came the cake.
shion worried-sits: 静さん、手に、まめが。……稽古ですか。 / Your hands are blistered. …Have you been practising?
shizuka calm-sits: はい。十二年、ひとつの太刀ばかりを。 / I have. One single cut, for twelve years.
shion calm-sits: 奇遇です。私も、受けをひとつだけ。 / How funny. I've been practising one single parry.
shizuka calm-leans: どのような？ / What is it like?
shion worried-blush-points: ……間に合わない受けです。わずかに。 / …It comes too late. Just.
shizuka surprised: ……。 / …
shizuka worried-blush-shows: わたくしのは……届かない太刀で。わずかに。 / Mine… falls short. Just.
: 長い勝負に、なりそうだった。 / It promised to be a long fight.
wait 30
shizuka calm-away: 曾祖母は、昔、勝ったことがあるのです。別の方に。詫びは、勝ってから言うつもりで。 / My great-grandmother once won a duel. Against somebody else. She meant to apologise to him afterwards.
wait 60
shizuka worried-closed: ……ですから、うちでは、先に詫びます。 / …So in our family we do it first.
picnic leaves 30
quiet
lights up
& music off 60
wait 40
& cloud moves gone 280 280
& curtain white20% 150
wait 110
: 東の空が、うっすらと、白んだ。 / In the east the sky turned pale.
quiet
& shizuka surprised-away
shion surprised-away
wait 90
curtain opens 90
: 月から、雲がのいただけだった。 / It was only the moon, coming out from behind a cloud.
quiet
wait 30
shizuka smile-closed: ……まことに、残念です。 / …What a very great shame.
& brolly enters 20 330 40
& shion walks 170 60
shion smile: 残念です。……雪が強くなりました。傘、入りますか。 / A great shame. …It's snowing harder. Would you like to share my umbrella?
quiet
wait 50
shizuka worried-blush: ……それは、遺恨に、なりませんでしょうか。 / …Mightn't that give offence?
quiet
lights up
& brolly moves 0 350 60
shizuka walks -170 60
wait 60
curtain black 90
