# Title: おやすみ、タロウ / Good Night, Taro
# Hikaru says a hundred good nights. Jin wants to mend a child's shadow and finds none, and she asks a small favour.

number mouth = left + 225
number wish = left + 540
number jinwall = left + 220
number kotoriwall = right + 225
number edge = right + 80
number under = left + -130
number row = left + 480
place field_night
weather fireflies
ninetynine enters 0 241 1
taroplace enters -318 295 1
music HOME_yoru
curtain opens 90

quiet
shytaro enters offright 60 1
shytaro moves -318 295 130
& taroplace leaves 10
: 帰り道が暗くなって、蛍はやっと、道を見つけた。 / When the way home was dark again,\nthe fireflies could find it.
hikaru enters under joy
hikaru joy-points: 九十八、九十九……{百}！　ぜんタロウ、そろった！ / Ninety-eight, ninety-nine… {a hundred}! All Taros present!
kotori enters right joy
kotori: よかったですね！　こわがりのタロウさんも！ / Hooray! And is the shy one there?
quiet
lights up 12
& kotori leaves 20
camera 1.25 -265 70 50
teardrop enters -318 260 10
& teardrop steps 0 -150 60
hikaru smile: いるよ。ちょっと泣いてる。 / Yep. He's been crying a bit.
quiet
teardrop leaves 1
& hikaru walks left 40
camera 1 0 0 40
& shytaro leaves 20
taroawake enters 0 60 20
goodnight enters mouth 230 14
wait 20
taroasleep enters 0 60 14
& taroawake leaves 8
& goodnight leaves 14
taroasleep moves 300 210 40
taroawake enters 0 60 14
goodnight enters mouth 230 14
wait 20
taroawake leaves 8
taroasleep2 enters 0 60 8
& goodnight leaves 14
taroasleep2 moves 540 60 40
hikaru smile-shows: よーし、寝るぞ。おやすみ、タロウ。おやすみ、タロウ。おやすみ、タロウ。おやすみ、タロウ…… / Bedtime, you lot! Good night, Taro. Good night, Taro. Good night, Taro. Good night, Taro…
& taroasleep leaves 14
& taroasleep2 leaves 14
jin enters right calm
jin calm-leans: ……百回、やるのか。 / …You do all hundred?
taroawake enters 0 60 14
& teardrop enters 46 60 8
& teardrop steps 0 -130 80
hikaru surprised: あたりまえだろ！　一匹だけ、言ってもらえなかったら……そいつ、寝られないじゃん。 / 'Course! Imagine being the one who didn't get one. …He'd lie there waiting.
quiet
& teardrop leaves 8
goodnight enters mouth 230 14
wait 20
taroawake leaves 8
taroasleep enters 0 60 8
& goodnight leaves 14
& hundred enters 0 241 50
ninetynine leaves 50
wait 30
& taroasleep leaves 20
jin leaves 20
kotori enters right smile
nemu enters centre calm 40
nemu calm-closed: ……いいなあ。 / …Lucky.
hikaru smile: おう、ネム！　ネムにも言ってやるよ。おやすみ―― / Hi, Nemu! You can have one, too. Good n—
nemu smile-shows: ありがと。でも、だいじょうぶ。{言うひと、決まってるの}。 / Thanks. But I'm all right. {Somebody else owes me mine}.
hikaru calm-away: ふーん。……なあ。朝が来たら、タロウたち、{消えちゃうのかな}。 / Huh. …Hey. If morning ever comes, will they all {go out}?
quiet
& hikaru worried
wait 40
& kotori walks edge 60
hundred leaves 60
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
jin calm-leans: そこの、ちび。動くな。裾がほつれてる。影も、ついでに―― / You. Little owl. Your hem's coming down. Hold still. I'll do your shadow while I'm at—
music off 40
quiet
& weather clear
& jin calm
& needle moves 300 -60 40
& jinwall enters jinwall 0 40
& kotoriwall enters kotoriwall -30 40
whitecloth enters 0 60 40
: 迅は、灯りの前に、白い布を張った。\nみんなの影が、そこへ落ちた。 / He put up a white cloth in the lamplight,\nand everybody's shadow fell on it.
quiet
needle moves edge -160 24
needle moves edge -90 16
& needle moves 190 -160 40
& jinwall leaves 1
& jinwallpoints enters jinwall 0 1
jin serious-points
noshadow enters 228 -30 40
wait 20
needle moves 180 -60 24
needle moves 270 20 24
wait 30
& jinwallpoints leaves 1
& jinwall enters jinwall 0 1
jin worried: ……糸を、通すところがない。 / …There's nowhere to put the needle.
& needle leaves 30
nemu calm: うん。おうちに、おいてきたの。{寝てるほうの、わたし}に。 / No. I left it at home. {With the me who's asleep}.
quiet
& kotori surprised
wait 40
& jin leaves 20
& jinwall leaves 20
& kotori leaves 20
& kotoriwall leaves 20
& noshadow leaves 20
nemu leaves 30
picture stays
whitecloth leaves 1
place chamber_night
nemushade enters -240 190 1
dreamer enters -330 -60 1
picture fades 60
camera 1.25 -190 0 60
kotori: ……天文台に、眠っている……。 / …The child in the Observatory…
quiet
& nemushade leaves 30
& camera 1 0 0 40
dream enters 100 205 40
nemu: 歩いてるほうは、夢。いい夢だったよ。みんな出てきた。 / This one's just dreaming. It's been a nice one. You were all in it.
quiet
picture stays
dreamer leaves 1
dream leaves 1
camera 1 0 0 1
place field_night
picture fades 60
weather fireflies
& nemu enters centre smile
& kotori enters right worried
chiyo enters left calm
& found9 enters row 426 20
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
& kotori leaves 30
& chiyo leaves 30
nemu walks left 40
wakeme enters wish 195 20
nemu calm: じゃあ……わたしのこと、{起こしてくれる}？ / Then… would you {wake me up}?
nemu smile: もし、めんどうじゃなかったら。 / If it isn't too much trouble.
quiet
& wakeme leaves 20
nemu walks centre 40
binderoffers enters offright -130 1
binderoffers moves 300 -130 40
nemu joy
wait 50
& binderoffers moves offright -130 50
& sound SE_026_Move 90
nemu walks offright 60
& binderoffers leaves 1
nemu leaves 1
chiyo enters left worried-closed
wait 40
chiyo smile: ……{いってらっしゃい}。 / …{Safe travels}.
quiet
chiyo leaves 30
weather clear
picture stays
place peak_night
nemusmall enters -30 -258 1
kotoriclimbs enters 190 -220 1
picture fades 60
& wishway enters -258 220 40
& nemusmall moves 30 -188 60
kotoriclimbs moves 250 -140 60
& nemusmall moves 110 -128 80
& kotoriclimbs moves 330 -80 80
wait 90
curtain black 120
