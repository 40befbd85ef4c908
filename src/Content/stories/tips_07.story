# Title: 宿のこわい話 / Ghost Stories at the Inn
# Tales to freeze the blood, told around Chiyo's brazier. Touma knows the worst of all.

number edge = right + 100
number wall = left + -100
place inn_night
music off 1
weather embers
curtain opens 90

chiyo enters edge smile
botan enters wall joy
chiyo: 長い夜ですもの。こわいお話でも、いたしましょうか。 / It is a long night. Shall we tell some frightening stories?
botan: はいっ！　わたしから！ / Me! Me first!
botan serious: むかしむかし、あるところに……火薬が、しけっていた。 / Once upon a time… the gunpowder was damp.
quiet
wait 40
botan worried: ……こわかった！ / …That was so scary!
jin enters 210 calm 20
jin: 甘いな。……ある客が、影を引き取りに来た。\nだが、その影は、もう歩いて帰ったあとだった。 / Amateur. …A customer came to collect his shadow.\nIt had already walked home.
botan surprised: ひえっ。 / Eek!
chiyo calm: では、わたしも。先日、お客さまが一人、お発ちになりました。 / My turn. The other day a guest left us.
chiyo smile-closed: 宿帳には、まだ、どなたもお泊まりではなかったのですけれど。 / According to the register, nobody had arrived yet.
quiet
wait 50
jin worried: ……おい。それ、本当の話だろ。 / …Hang on. That one's true, isn't it?
chiyo smile: うふふ。 / Hee hee.
touma enters -210 calm 30
touma: すまないな。俺も、ひとつ知っている。 / Sorry. I know one as well.
touma serious: 遠い、遠い国の話だ。朝から晩まで、ふつうに暮らしている人たちがいる。 / It's about a land far, far away. The people there live quite ordinary lives.
touma: 茶を飲み、洗濯をして、ふと、空を見る。すると―― / They drink tea. They do the washing. And one day somebody looks up, and…
quiet
wait 70
touma serious: 太陽が、動いている。 / The sun is moving.
sound SE_023_BossEncount
& camera 1.15 0 40 20
botan surprised: いやああああ！ / AAAAAH!
jin surprised: だ、だれも触ってないのにか！？ / W-without anybody touching it?!
touma: だれも、触ってない。 / Without anybody touching it.
chiyo worried: ……それで、その国の方々は。 / …And what did the people do?
touma calm: それが、いちばんこわいところだ。 / That's the worst part.
quiet
wait 50
& camera 1 0 0 60
touma calm: 『もうこんな時間か』と言って、晩めしを食う。 / They said "Is it that late already?" And had dinner.
quiet
wait 60
: その夜は、四人で、ひとつの部屋に寝た。 / That night all four of them slept in one room.
curtain black 60
