# Title: おやすみ、タロウ / Good Night, Taro
# Hikaru says a hundred good nights. Jin wants to mend a child's shadow and finds none, and she asks a small favour.

number shadow = right + 170
place field_night
weather fireflies
taros enters 0 400 1
music HOME_yoru
curtain opens 90

quiet
taro enters offright 200 1
taro moves -300 410 150
: 帰り道が暗くなって、蛍はやっと、道を見つけた。 / When the way home was dark again,\nthe fireflies could find it.
hikaru enters left joy
hikaru joy-points: 九十八、九十九……{百}！　ぜんタロウ、そろった！ / Ninety-eight, ninety-nine… {a hundred}! All Taros present!
kotori enters right joy
kotori: よかったですね！　こわがりのタロウさんも！ / Hooray! And is the shy one there?
quiet
camera 1.5 -300 175 50
teardrop enters -300 350 10
& teardrop steps 0 -190 60
hikaru smile: いるよ。ちょっと泣いてる。 / Yep. He's been crying a bit.
quiet
teardrop leaves 1
camera 1 0 0 40
hikaru smile-shows: よーし、寝るぞ。おやすみ、タロウ。おやすみ、タロウ。おやすみ、タロウ。おやすみ、タロウ…… / Bedtime, you lot! Good night, Taro. Good night, Taro. Good night, Taro. Good night, Taro…
jin enters centre calm
jin calm-leans: ……百回、やるのか。 / …You do all hundred?
hikaru surprised: あたりまえだろ！　一匹だけ、言ってもらえなかったら……そいつ、寝られないじゃん。 / 'Course! Imagine being the one who didn't get one. …He'd lie there waiting.
jin leaves 20
nemu enters centre calm 40
nemu calm-closed: ……いいなあ。 / …Lucky.
hikaru smile: おう、ネム！　ネムにも言ってやるよ。おやすみ―― / Hi, Nemu! You can have one, too. Good n—
nemu smile-shows: ありがと。でも、だいじょうぶ。{言うひと、決まってるの}。 / Thanks. But I'm all right. {Somebody else owes me mine}.
hikaru calm-away: ふーん。……なあ。朝が来たら、タロウたち、{消えちゃうのかな}。 / Huh. …Hey. If morning ever comes, will they all {go out}?
quiet
& hikaru worried
wait 40
& taros leaves 40
taro leaves 40
unwritten2 enters 240 190 30
nemu calm-points: 『タロウと百一匹め』。二巻で、いちばん好き。 / "Taro and the Hundred and First". That's my favourite. It's book two.
hikaru surprised-leans: 二巻！？　一巻も知らないぞ！ / Book two?! What book one?
nemu smile-closed: うん。まだ、だれも書いてないから。 / Mm. Nobody's written it yet.
quiet
unwritten2 leaves 40
hikaru joy
wait 20
hikaru joy-laughs: ……百一匹めも、タロウかな！？　聞いてくる！　おやすみ、タロウ。おやすみ、タロウ…… / …I bet he's called Taro, too! I'll go and tell them! Good night, Taro. Good night, Taro…
hikaru leaves 40
jin enters left calm
needle enters -270 -60 20
& kotorishade enters shadow 20 30
jin calm-leans: そこの、ちび。動くな。裾がほつれてる。影も、ついでに―― / You. Little owl. Your hem's coming down. Hold still. I'll do your shadow while I'm at—
music off 40
quiet
& needle moves -120 -190 30
jin serious
wait 30
needle moves -170 -120 30
needle moves -80 -210 30
wait 30
jin worried: ……糸を、通すところがない。 / …There's nowhere to put the needle.
& needle leaves 30
nemu calm: うん。おうちに、おいてきたの。{寝てるほうの、わたし}に。 / No. I left it at home. {With the me who's asleep}.
quiet
& kotori surprised
wait 40
& jin leaves 20
& kotorishade leaves 20
& kotori leaves 20
nemu leaves 30
weather clear
picture stays
camera 1.2 -200 0 1
place chamber_night
dreamer enters -420 -60 1
picture fades 60
& camera 1.5 -340 -20 120
kotori: ……天文台に、眠っている……。 / …The child in the Observatory…
nemu: 歩いてるほうは、夢。いい夢だったよ。みんな出てきた。 / This one's just dreaming. It's been a nice one. You were all in it.
quiet
picture stays
dreamer leaves 1
camera 1 0 0 1
place field_night
picture fades 60
weather fireflies
& nemu enters centre smile
& kotori enters right worried
chiyo enters left calm
& found9 enters 0 452 20
letter9 enters -240 60 20
chiyo calm-points: あの大きな灯りが、これを抱いていましたよ。『{ね}』ですって。 / That big lamp was holding on to this. It's a {question mark}.
kotori calm: ま、た、あ、し、た、あ、お、う、ね……。 / T, O, M, O, R, R, O, W… {?}
chiyo smile: あら。『{また……会おうね}』。\n宿屋が、さいしょに習う言葉ですよ。使ったことは、ないけれど。 / Well now. Then it was never an answer. Somebody was {asking}.
chiyo worried-leans: まん中の三文字だけ、読めないわねえ。聞いたことのない言葉。 / I don't know the word. But I know that little hook. It's what people look like when they're waiting.
quiet
& found9 leaves 30
& letter9 leaves 30
nemu calm
wait 50
nemu calm-away: ……{へんじ}、まだかな。 / …No {answer} yet, then.
quiet
& kotori surprised
& chiyo calm
wait 60
nemu calm: ねえ、綴り手さん。天文台に、行く？ / Binder? Are you going up to the Observatory?
quiet
& kotori calm-away
& chiyo calm
camera 1.35 0 40 70
nemu calm: じゃあ……わたしのこと、{起こしてくれる}？ / Then… would you {wake me up}?
quiet
wait 60
nemu smile: もし、めんどうじゃなかったら。 / If it isn't too much trouble.
quiet
wait 60
camera 1 0 0 60
& sound SE_026_Move 90
& kotori leaves 50
nemu leaves 70
chiyo worried-closed
wait 40
chiyo smile: ……{いってらっしゃい}。 / …{Safe travels}.
quiet
chiyo leaves 30
weather clear
picture stays
place peak_night
nemusmall enters -60 -300 1
kotoriguides enters -170 -330 1
picture fades 60
& nemusmall moves 150 -110 200
& kotoriguides moves 40 -140 200
wait 80
curtain black 120
