# Title: 狐の負け / The Fox Loses
# Rei bars the way and says what the morning costs. Saku has a history in which it doesn't, and Yura stakes her mask.

number outer = left + -170
number inner = left + 220
number near = centre + 130
number far = right + 120
place shrine_twilight
music HOME_yuu
curtain opens 60

: 狐は負けて、影を返した。\nすこし、あわてていた。 / The fox lost, and gave the shadows back.\nIt was in something of a hurry.
kotori enters right worried
yura enters left smile
kotori: ゆらさん。わたしの影に……{耳}が、生えてるんですけど。 / Yura? My shadow has… {ears}.
yura joy: ほんとだ。どうりで、わたしの影が書類をかかえてるわけだ。 / So it does. That explains why mine is carrying a filing cabinet.
kotori surprised: 返してください！ / Give it back!
yura sly: やだ。勝負に勝ったらね。 / Win it back.
saku enters centre calm
saku: 狐が、尾のあいだに字をかくしていた。『{お}』だ。 / The fox had a letter hidden among its tails. An "{O}".
kotori calm: ま、た、あ、し、た、あ、{お}……『また足した、青』？ / T, O, M, O, R, R, {O}… "To {Morro}"? Is that a place?
saku serious: だれだね。山札に、青をまた足したのは。 / There is no such town as Morro. I should know. I wrote its history.
quiet
wait 40
yura calm: ……{面}が。 / …How long is it?
saku calm: 記録しておこう。『この日、面は深く反省した』 / Three volumes. It's a very quiet town.
music off 50
quiet
wait 20
weather clear
& yura walks outer 50
& saku walks inner 50
kotori walks near 50
rei enters far serious 40
yura serious
saku serious
kotori worried: ……玲、隊長。 / …Captain Rei.
rei: ここまでだ、綴り手。 / This is as far as you go, binder.
rei: その本の、最初の一行を読んだな。 / You've read the first line in that book.
quiet
wait 40
rei: 七人が、あれを読んだ。そして七人が、{あれを書いた}。 / Seven people have read it. And then all seven {wrote it}.
music SORROW
rei calm: 天文台に、子どもがひとり眠っている。百年前の、さいごの夜から。 / There is a child asleep in the Observatory. She fell asleep on the last night there was.
rei: その夜は、まだ終わっていない。空がまわらないからだ。だから、あの子は{眠っているだけ}だ。 / That night isn't over, because the sky doesn't turn. And so she is {only sleeping}.
quiet
rei worried
wait 60
rei serious: 空がまわれば、夜が終わる。……{あの子もだ}。 / If the sky turns, the night will end. …{So will she}.
quiet
& kotori surprised
wait 90
yura calm: ……その賭けは、だれも乗れないね。 / …That's not a bet I'd take.
saku calm: ひとつ、読んでもいいだろうか。 / May I read you something?
saku: 『{そして、その子は目を覚ました}』。私の歴史には、そう書いてある。 / "{And the child woke up.}" That is how my history ends.
rei: ……あなたは、起きなかったことしか、書かない。 / …You only write down what did not happen.
saku: ああ。三十年、一度もまちがえたことがない。 / Yes. In thirty years I have never made a mistake.
quiet
wait 50
saku calm-closed: ……{まちがえてみたい}んだ。一度でいい。 / …I should like to. {Just once}.
quiet
rei worried
wait 60
rei calm: ……登るといい。止めはしない。 / …Go on up. I won't stop you.
yura: 七人とも、引き返してきたから？ / Because the other seven came back?
rei: そうだ。 / Yes.
yura sly: じゃあ賭けよう、隊長さん。八人めは戻らない、に――{この面}。 / Then let's have a wager. I say the eighth won't. I'll put up… {the mask}.
kotori surprised: ゆらさん、それ、だいじな……！ / Yura! That's your—!
rei: 負けるぞ。七回とも、私は見ていた。 / You'll lose it. I was here for all seven.
yura calm: ……百年ぶん？　隊長さん、いくつなの？ / …That's a hundred years. How old are you?
rei: 当番のあいだ、隊長は年をとらない。 / A captain doesn't age on duty.
yura: 非番の日は？ / And on your days off?
rei: ……知らない。 / …I wouldn't know.
yura sly: ……決めた。賭けるよ。\nいかさまなしで勝ちたいこともあるんだ、わたしにも。 / …It's a bet. There are games I'd like to win honestly.
quiet
wait 40
rei: 七人は、弱かったんじゃない。臆病でもなかった。 / They weren't weak, those seven. They weren't cowards.
rei calm-closed: ……みんな、{やさしい人だった}。だから、戻ってきた。 / …They were {kind}. That's why they came back.
rei leaves 40
curtain black 90
