# Title: 夜明けに、松の下で / At Dawn, under the Pine
# Shizuka and Shion have inherited a duel "at dawn", in the fourth generation. Neither wants it. They meet to see whether it is dawn. The binder is the second.

number gone = offleft + -420
place duel_night
cloud enters 10 250 1
weather snow
music THREAT
curtain opens 90

: 雪。松。\n向かいあう、二つの影。 / Snow. Pines.\nTwo figures, face to face.
shizuka enters -440 serious-shows 40
shion enters 440 serious 40
shizuka: {氷見|ひみ}家四代、静。……お寒いなか、申しわけございません。 / Shizuka, fourth of the house of Himi. …I'm so sorry about the cold.
& flask enters 436 -80 20
shion serious: {霧雨|きりさめ}家四代、紫苑。……お茶を持ってきました。 / Shion, fourth of the house of Kirisame. …I've brought a flask.
music off 60
& flask leaves 20
binderoffers enters offright -152 1
binderoffers moves 150 -152 30
challenge enters 20 54 20
shizuka calm: 綴り手さま、立会人、恐れ入ります。果たし状を、お改めくださいませ。 / Binder, it's very good of you to be our second. Would you examine the challenge?
quiet
sound SE_059_gacha_cardopen
& camera 1.35 0 40 40
wait 50
: 『夜明けに、松の下で。{遺恨|いこん}は、』\nその先は、雨で読めない。 / "At dawn, under the pine. The offence being"\nRain had got at the rest.
& challenge leaves 20
& binderoffers moves offright -152 30
camera 1 0 0 40
itwas enters 10 304 14
shion worried: 曾祖父は、『傘のことだ』と。 / My great-grandfather said it was about the umbrella.
itwas leaves 8
itwasnt enters -10 304 14
shizuka worried: 曾祖母は、『傘ではない』と。 / My great-grandmother said it was {not} about the umbrella.
itwasnt leaves 8
dawnduel enters 0 270 20
shizuka serious: では。……夜明けで、ございましょうか。 / Well, then. …Would you call this dawn?
quiet
wait 50
dawnduel leaves 20
lights up
& shizuka calm-away
shion calm-away
wait 80
: 三人で、空を見た。 / All three of you looked at the sky.
notdawn enters 0 270 14
shion smile: まだ、ですね。 / Not yet.
shizuka smile: まだ、でございますね。残念です。 / Not yet. What a shame.
notdawn leaves 20
music HOME_yoru
& shizuka calm-sits
& shion calm-sits
picnic enters 0 -170 30
: 敷物が出た。{羊羹|ようかん}も出た。 / Out came a rug. Out came the cake.
shion worried-sits: 静さん、手に、まめが。……稽古ですか。 / Your hands are blistered. …Have you been practising?
shizuka calm-sits: はい。十二年、ひとつの太刀ばかりを。 / I have. One single cut, for twelve years.
shion calm-sits: 奇遇です。私も、受けをひとつだけ。 / How funny. I've been practising one single parry.
shizuka calm-leans: どのような？ / What is it like?
shion worried-blush-sits: ……間に合わない受けです。わずかに。 / …It comes too late. Just.
shizuka surprised: ……。 / …
& nearmiss enters 0 240 20
shizuka worried-blush-sits: わたくしのは……届かない太刀で。わずかに。 / Mine… falls short. Just.
: 長い勝負に、なりそうだった。 / It promised to be a long fight.
nearmiss leaves 20
wait 20
& oldregret enters 0 250 30
shizuka calm-sits: 曾祖母は、昔、勝ったことがあるのです。別の方に。詫びは、勝ってから言うつもりで。 / My great-grandmother once won a duel. Against somebody else. She meant to apologise to him afterwards.
quiet
wait 70
oldregret leaves 20
shizuka worried-closed-sits: ……ですから、うちでは、先に詫びます。 / …So in our family we do it first.
& picnic leaves 30
& music off 60
lights up
& shizuka calm
& shion calm
wait 30
quiet
wait 20
curtain white20% 110
: 東の空が、うっすらと、白んだ。 / In the east the sky turned pale.
quiet
& shizuka surprised-shows
shion surprised
dawnduel enters 0 200 20
wait 100
dawnduel leaves 20
& curtain opens 120
cloud moves gone 250 200
: 月から、雲がのいただけだった。 / It was only the moon, coming out from behind a cloud.
quiet
notdawn enters 0 70 14
& shion smile-closed
shizuka smile-closed
wait 50
shizuka smile-closed: ……まことに、残念です。 / …What a very great shame.
notdawn leaves 20
brolly enters 10 280 14
shion smile: 残念です。……雪が強くなりました。傘、入りますか。 / A great shame. …It's snowing harder. Would you like to share my umbrella?
quiet
wait 40
brolly leaves 14
offence enters 0 270 14
shizuka worried-blush: ……それは、遺恨に、なりませんでしょうか。 / …Mightn't that give offence?
quiet
wait 30
offence leaves 20
& shion leaves 30
& shizuka leaves 30
homeward enters -330 -165 40
& camera 1.18 -150 -80 100
wait 120
curtain black 90
