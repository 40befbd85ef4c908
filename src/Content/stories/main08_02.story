# Title: おやすみ、タロウ / Good Night, Taro
# Hikaru says a hundred good nights. Jin wants to mend a child's shadow and finds none, and she asks a small favour.

place field_night
weather fireflies
music HOME_yoru
curtain opens 90

: 帰り道が暗くなって、蛍はやっと、道を見つけた。 / When the way home was dark again,\nthe fireflies could find it.
hikaru enters left joy
hikaru: 九十八、九十九……{百}！　ぜんタロウ、そろった！ / Ninety-eight, ninety-nine… {a hundred}! All Taros present!
kotori enters right joy
kotori: よかったですね！　こわがりのタロウさんも！ / Hooray! And is the shy one there?
hikaru smile: いるよ。ちょっと泣いてる。 / Yep. He's been crying a bit.
hikaru: よーし、寝るぞ。おやすみ、タロウ。おやすみ、タロウ。おやすみ、タロウ。おやすみ、タロウ…… / Bedtime, you lot! Good night, Taro. Good night, Taro. Good night, Taro. Good night, Taro…
jin enters centre calm
jin: ……百回、やるのか。 / …You do all hundred?
hikaru surprised: あたりまえだろ！　一匹だけ、言ってもらえなかったら……そいつ、寝られないじゃん。 / 'Course! Imagine being the one who didn't get one. …He'd lie there waiting.
jin leaves 20
nemu enters centre calm 40
nemu: ……いいなあ。 / …Lucky.
hikaru smile: おう、ネム！　ネムにも言ってやるよ。おやすみ―― / Hi, Nemu! You can have one, too. Good n—
nemu smile: ありがと。でも、だいじょうぶ。{言うひと、決まってるの}。 / Thanks. But I'm all right. {Somebody else owes me mine}.
hikaru calm: ふーん。……なあ。朝が来たら、タロウたち、{消えちゃうのかな}。 / Huh. …Hey. If morning ever comes, will they all {go out}?
quiet
& hikaru worried
wait 40
nemu: 『タロウと百一匹め』。二巻で、いちばん好き。 / "Taro and the Hundred and First". That's my favourite. It's book two.
hikaru surprised: 二巻！？　一巻も知らないぞ！ / Book two?! What book one?
nemu smile-closed: うん。まだ、だれも書いてないから。 / Mm. Nobody's written it yet.
quiet
hikaru joy
wait 30
hikaru: ……百一匹めも、タロウかな！？　聞いてくる！　おやすみ、タロウ。おやすみ、タロウ…… / …I bet he's called Taro, too! I'll go and tell them! Good night, Taro. Good night, Taro…
hikaru leaves 40
jin enters left calm
jin: そこの、ちび。動くな。裾がほつれてる。影も、ついでに―― / You. Little owl. Your hem's coming down. Hold still. I'll do your shadow while I'm at—
music off 40
quiet
jin serious
wait 80
jin: ……糸を、通すところがない。 / …There's nowhere to put the needle.
nemu calm: うん。おうちに、おいてきたの。{寝てるほうの、わたし}に。 / No. I left it at home. {With the me who's asleep}.
quiet
& kotori surprised
wait 70
kotori worried: ……天文台に、眠っている……。 / …The child in the Observatory…
nemu smile: 歩いてるほうは、夢。いい夢だったよ。みんな出てきた。 / This one's just dreaming. It's been a nice one. You were all in it.
quiet
jin leaves 30
wait 30
chiyo enters left calm
chiyo: あの大きな灯りが、これを抱いていましたよ。『{ね}』ですって。 / That big lamp was holding on to this. It's a {question mark}.
kotori calm: ま、た、あ、し、た、あ、お、う、ね……。 / T, O, M, O, R, R, O, W… {?}
chiyo smile: あら。『{また……会おうね}』。\n宿屋が、さいしょに習う言葉ですよ。使ったことは、ないけれど。 / Well now. Then it was never an answer. Somebody was {asking}.
chiyo worried: まん中の三文字だけ、読めないわねえ。聞いたことのない言葉。 / I don't know the word. But I know that little hook. It's what people look like when they're waiting.
quiet
nemu calm
wait 50
nemu: ……{へんじ}、まだかな。 / …No {answer} yet, then.
quiet
& kotori surprised
& chiyo calm
wait 60
nemu: ねえ、綴り手さん。天文台に、行く？ / Binder? Are you going up to the Observatory?
nemu: じゃあ……わたしのこと、{起こしてくれる}？ / Then… would you {wake me up}?
quiet
wait 60
nemu smile: もし、めんどうじゃなかったら。 / If it isn't too much trouble.
quiet
wait 90
& sound SE_026_Move 90
& kotori leaves 50
nemu leaves 90
chiyo smile: ……{いってらっしゃい}。 / …{Safe travels}.
curtain black 120
