# Title: 狐の負け / The Fox Loses
# Rei bars the way and says what the morning costs. Saku has a history in which it doesn't, and Yura stakes her mask.

number outer = left + -170
number inner = left + 190
number near = centre + 130
number far = right + 150
number saying = left + 330
number going = left + 150
number replying = right + -150
number shadow = right + 170
number aside = right + 165
number gone = offright + 100
place stairs_twilight
fox enters 0 -30 1
music HOME_yuu
curtain opens 60

quiet
& fox steps 0 40 8
wait 8
fox steps 0 -40 8
kotorishade enters outer 20 20
yurashade enters shadow 20 20
fox turns
& fox moves offright 60 50
: 狐は負けて、影を返した。\nすこし、あわてていた。 / The fox lost, and gave the shadows back.\nIt was in something of a hurry.
fox leaves 1
kotori enters right worried-away
yura enters left smile
& camera 1.15 60 20 50
kotori: ゆらさん。わたしの影に……{耳}が、生えてるんですけど。 / Yura? My shadow has… {ears}.
& camera 1.15 -60 20 50
yura joy-away: ほんとだ。どうりで、わたしの影が書類をかかえてるわけだ。 / So it does. That explains why mine is carrying a filing cabinet.
& camera 1 0 0 40
kotori surprised-leans: 返してください！ / Give it back!
yura sly-laughs: やだ。勝負に勝ったらね。 / Win it back.
quiet
lights up
& kotorishade leaves 16
yurashade leaves 16
sound SE_026_Move
& kotorishade enters shadow 20 16
yurashade enters outer 20 16
yura surprised
kotori smile
wait 20
& kotorishade leaves 30
yurashade leaves 30
saku enters centre calm
& found7 enters 0 428 20
letter7 enters 240 80 14
saku calm-points: 狐が、尾のあいだに字をかくしていた。『{お}』だ。 / The fox had a letter hidden among its tails. An "{O}".
kotori calm: ま、た、あ、し、た、あ、{お}……『また足した、青』？ / T, O, M, O, R, R, {O}… "To {Morro}"? Is that a place?
saku serious: だれだね。山札に、青をまた足したのは。 / There is no such town as Morro. I should know. I wrote its history.
quiet
wait 40
yura calm-shows: ……{面}が。 / …How long is it?
saku calm-shows: 記録しておこう。『この日、面は深く反省した』 / Three volumes. It's a very quiet town.
& found7 leaves 20
& letter7 leaves 20
music off 50
quiet
wait 20
lights up
weather clear
& yura walks outer 50
& saku walks inner 50
kotori walks aside 50
bagbarred enters -50 -200 16
upthere enters 200 190 20
wait 60
upthere leaves 16
kotori surprised
sound SE_026_Move
barrier enters gone -130 1
barrier moves 0 -130 26
rei enters 150 serious 14
yura serious
saku serious
kotori worried: ……玲、隊長。 / …Captain Rei.
rei serious-points: ここまでだ、綴り手。 / This is as far as you go, binder.
quiet
& bagbarred leaves 20
& yura leaves 20
& saku leaves 20
& kotori leaves 20
rei walks far 40
firstline enters -150 110 20
rei serious: その本の、最初の一行を読んだな。 / You've read the first line in that book.
quiet
& barrier leaves 20
firstline leaves 20
seven enters 0 -110 20
seven steps 0 50 90
rei: 七人が、あれを読んだ。そして七人が、{あれを書いた}。 / Seven people have read it. And then all seven {wrote it}.
& seven leaves 24
sevenback enters 0 -60 24
sevenback steps 0 -50 110
quiet
& rei leaves 30
sevenback leaves 30
music SORROW
camera 1 0 0 1
place peak_night fades
camera 1.6 300 180 150
rei: 天文台に、子どもがひとり眠っている。百年前の、さいごの夜から。 / There is a child asleep in the Observatory. She fell asleep on the last night there was.
quiet
picture stays
camera 1.2 -160 0 1
place chamber_night
dreamer enters -330 -60 1
picture fades 60
& camera 1 0 0 90
rei: その夜は、まだ終わっていない。空がまわらないからだ。だから、あの子は{眠っているだけ}だ。 / That night isn't over, because the sky doesn't turn. And so she is {only sleeping}.
quiet
camera 1.7 -250 -20 120
rei: 空がまわれば、夜が終わる。……{あの子もだ}。 / If the sky turns, the night will end. …{So will she}.
quiet
picture stays
dreamer leaves 1
place chamber_dawn
picture fades 130
wait 70
camera 1 0 0 1
place stairs_twilight fades
& barrier enters 0 -130
& yura enters outer calm
& saku enters inner calm
& kotori enters near worried
rei enters far worried-away
quiet
wait 60
yura calm: ……その賭けは、だれも乗れないね。 / …That's not a bet I'd take.
saku calm-shows: ひとつ、読んでもいいだろうか。 / May I read you something?
quiet
& yura leaves 20
& kotori leaves 20
saku walks outer 40
woken enters -20 110 20
saku: 『{そして、その子は目を覚ました}』。私の歴史には、そう書いてある。 / "{And the child woke up.}" That is how my history ends.
& woken leaves 20
rei calm: ……あなたは、起きなかったことしか、書かない。 / …You only write down what did not happen.
saku calm: ああ。三十年、一度もまちがえたことがない。 / Yes. In thirty years I have never made a mistake.
quiet
sakuhopes enters saying 180 20
wait 50
saku calm-closed-shows: ……{まちがえてみたい}んだ。一度でいい。 / …I should like to. {Just once}.
quiet
lights up
rei worried
wait 60
sakuhopes leaves 20
& sound SE_026_Move
barrier moves gone -130 50
& barrier leaves 1
rei calm-away: ……登るといい。止めはしない。 / …Go on up. I won't stop you.
quiet
saku leaves 20
yura enters outer calm 20
sevensaid enters saying 150 16
yura calm-leans: 七人とも、引き返してきたから？ / Because the other seven came back?
rei serious: そうだ。 / Yes.
sevensaid leaves 12
eighthwins enters saying 150 16
yura sly-shows: じゃあ賭けよう、隊長さん。八人めは戻らない、に――{この面}。 / Then let's have a wager. I say the eighth won't. I'll put up… {the mask}.
& eighthwins leaves 12
kotori enters inner surprised 14
kotori surprised: ゆらさん、それ、だいじな……！ / Yura! That's your—!
& turnsback enters replying 190 16
turnsback turns
rei serious: 負けるぞ。七回とも、私は見ていた。 / You'll lose it. I was here for all seven.
turnsback leaves 12
yura calm: ……百年ぶん？　隊長さん、いくつなの？ / …That's a hundred years. How old are you?
rei calm: 当番のあいだ、隊長は年をとらない。 / A captain doesn't age on duty.
yura: 非番の日は？ / And on your days off?
rei worried: ……知らない。 / …I wouldn't know.
quiet
kotori leaves 20
lights up
yura calm
goeson enters going 210 16
turnsback enters replying 210 16
stake enters 60 -90 20
yura sly: ……決めた。賭けるよ。\nいかさまなしで勝ちたいこともあるんだ、わたしにも。 / …It's a bet. There are games I'd like to win honestly.
quiet
& stake leaves 20
& goeson leaves 20
turnsback leaves 20
sevenback enters 0 -40 30
& sevenback steps 0 -60 260
rei calm: 七人は、弱かったんじゃない。臆病でもなかった。 / They weren't weak, those seven. They weren't cowards.
rei calm-away: ……みんな、{やさしい人だった}。だから、戻ってきた。 / …They were {kind}. That's why they came back.
quiet
& rei leaves 40
sevenback leaves 40
lights up
yura smile-away
binderbag enters 0 -190 24
wait 20
& binderbag leaves 30
bagclimbs enters 0 -40 30
wait 10
& bagclimbs leaves 30
bagarrives enters 0 180 30
wait 30
curtain black 90
