# Title: 宿のこわい話 / Ghost Stories at the Inn
# Tales to freeze the blood, told around Chiyo's brazier. Touma knows the worst of all.

number edge = right + 100
number wall = left + -100
place inn_night
music off 1
weather embers
firebox enters centre -160 1
chiyo enters edge smile-sits 1
botan enters wall joy-sits 1
& curtain opens 90

chiyo smile-sits: 長い夜ですもの。こわいお話でも、いたしましょうか。 / It is a long night. Shall we tell some frightening stories?
botan joy-sits: はいっ！　わたしから！ / Me! Me first!
botan serious-leans: むかしむかし、あるところに……火薬が、しけっていた。 / Once upon a time… the gunpowder was damp.
wait 40
botan worried-sits: ……こわかった！ / …That was so scary!
jin enters 230 calm-sits 20
jin calm-leans: 甘いな。……ある客が、影を引き取りに来た。\nだが、その影は、もう歩いて帰ったあとだった。 / Amateur. …A customer came to collect his shadow.\nIt had already walked home.
myshadow enters -60 -100 20
& myshadow moves offleft -100 90
wait 50
botan surprised-sits: ひえっ。 / Eek!
myshadow leaves 1
chiyo calm-leans: では、わたしも。先日、お客さまが一人、お発ちになりました。 / My turn. The other day a guest left us.
chiyo smile-closed-sits: 宿帳には、まだ、どなたもお泊まりではなかったのですけれど。 / According to the register, nobody had arrived yet.
wait 50
jin worried-sits: ……おい。それ、本当の話だろ。 / …Hang on. That one's true, isn't it?
chiyo smile-sits: うふふ。 / Hee hee.
touma enters -230 calm-sits 30
touma: すまないな。俺も、ひとつ知っている。 / Sorry. I know one as well.
quiet
& touma leaves 30
& jin leaves 30
& botan leaves 30
& chiyo leaves 30
firebox leaves 30
weather clear
place road_day fades
bigsun enters -260 250 1
touma: 遠い、遠い国の話だ。朝から晩まで、ふつうに暮らしている人たちがいる。 / It's about a land far, far away. The people there live quite ordinary lives.
touma: 茶を飲み、洗濯をして、ふと、空を見る。すると―― / They drink tea. They do the washing. And one day somebody looks up, and…
quiet
wait 60
& bigsun moves 260 250 240
wait 60
touma: 太陽が、動いている。 / The sun is moving.
quiet
bigsun leaves 1
place inn_night
weather embers
firebox enters centre -160 1
chiyo enters edge worried-sits 1
botan enters wall surprised 1
jin enters 230 surprised-sits 1
touma enters -230 serious-sits 1
sound SE_023_BossEncount
& camera 1.15 0 40 20
botan surprised-away: いやああああ！ / AAAAAH!
jin surprised: だ、だれも触ってないのにか！？ / W-without anybody touching it?!
touma serious-sits: だれも、触ってない。 / Without anybody touching it.
chiyo worried-sits: ……それで、その国の方々は。 / …And what did the people do?
touma calm-sits: それが、いちばんこわいところだ。 / That's the worst part.
wait 50
& camera 1 0 0 60
touma calm-sits: 『もうこんな時間か』と言って、晩めしを食う。 / They said "Is it that late already?" And had dinner.
& botan surprised-sleeps
& jin worried-sleeps
& chiyo calm-sleeps
touma calm-sleeps
wait 60
: その夜は、四人で、ひとつの部屋に寝た。 / That night all four of them slept in one room.
curtain black 60
