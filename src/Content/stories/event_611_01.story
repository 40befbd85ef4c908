# Title: 糸の先 / At the End of the String
# Kite Festival: Suzu wants to know who reads the letters that people tie to their kites.

place field_day
music MERRY
weather petals
kites enters 230 250 1
suzu enters -470 smile-points 1
letterkite enters -190 -30 1
curtain opens 60
wait 40
& letterkite moves -245 224 120

: 風祭り。上がる凧には、空あての手紙が一通ずつ結んである。 / Kite Festival. Every kite that goes up carries a letter to the sky.
& kites steps 0 90 200
& letterkite moves -150 1000 60
tsubasa enters right joy 20
& whoreads enters -40 250 20
& kites moves 230 900 60
suzu calm-points: つばささん。お空には、どなたかお住まいですか。 / Tsubasa. I have a question. Does somebody live up there?
tsubasa joy-laughs: いるいる！　風！　手紙はぜーんぶ、風が読んでくれてるよ！ / Sure! The wind! The wind reads every single letter!
suzu serious: 風は、学校に行っていません。 / The wind has never been to school.
tsubasa surprised: ど……独学！ / It… it taught itself!
& whoreads leaves 10
& rooffind enters -40 250 20
suzu sly-leans: わたしの手紙は、屋根に落ちました。つばささんが拾って、かかえて、飛んでいきました。 / My last letter fell on a roof. You picked it up, put it under your arm, and flew off.
tsubasa worried-blush: うそ、お昼寝してたじゃん！ / You were taking a nap!
suzu calm-closed: 片目は、当番です。 / One eye is always on duty.
& rooffind leaves 20
tsubasa worried-leans: ……ついてきて。だれにも言わないでよ？ / …Come with me. And not a word to anyone.
wipe out
place lookout_day
& weather clear
kites leaves 1
tsubasa leaves 1
suzu leaves 1
mio enters 360 calm-shows 1
lettermount enters 390 -360 1
wipe in
: 港の物見やぐら。手紙の山のむこうに、旗を二本持った人が座っていた。 / The lookout above the harbour. Behind a mountain of letters sat somebody with two flags.
& suzu enters -60 surprised 30
tsubasa enters left smile 30
mio calm-shows: 風です。 / I am the wind.
quiet
wait 50
tsubasa worried: 澪さん。冗談は、もっと冗談みたいな顔で言って。 / Mio. If it's a joke, please tell your face.
quiet
mio calm-closed
lights up 12
skyletter enters 372 -170 20
wait 30
mio smile-shows
wait 60
picture stays
skyletter leaves 1
lettermount leaves 1
suzu leaves 1
tsubasa leaves 1
mio leaves 1
place harbour_day
signalfar enters -490 -166 1
picture fades 40
letterflies enters offright 160 1
letterflies moves -230 60 100
letterflies leaves 20
mio calm-closed-shows: 返事をしているのです。手旗で。 / I answer them. By flag.
cantread enters 280 -80 20
suzu serious: 手旗は、だれにも読めません。 / But nobody can read flags.
picture stays
cantread leaves 1
signalfar leaves 1
place lookout_day
lettermount enters 390 -360 1
mio enters 360 calm-shows 1
camera 1.5 330 100 1
picture fades 30
mio calm-shows: はい。ですから、正直に書けます。 / No. That is why I can be honest.
picture stays
camera 1 0 0 1
suzu enters -60 serious 1
tsubasa enters left calm 1
picture fades 30
suzu serious-leans: わたしには、なんと？ / What did you answer me?
& napletter enters 40 320 20
mio calm-shows: 『お昼寝は、さぼりですか』。……『警備です。続けてください』。 / "Is a nap the same as being lazy?" …"It is guard duty. Carry on."
suzu joy-blush: 正式です……！ / It's official…!
napletter leaves 20
envelope enters 60 -180 10
tsubasa smile-points: これは？　すみっこに一通だけ、よけてある。 / What about this one? You've put it aside.
picture stays
envelope leaves 1
lettermount leaves 1
suzu leaves 1
tsubasa leaves 1
mio leaves 1
letterheap enters 0 -150 1
sunquestion enters 0 130 1
picture fades 40
mio: 天城の船頭さんです。『夕日は、いつ沈むのか。まばたきで見逃したくない』。 / From old Amagi, the ferryman. "When does it finally set? I shouldn't like to blink and miss it."
quiet
wait 60
picture stays
letterheap leaves 1
sunquestion leaves 1
lettermount enters 390 -360 1
suzu enters -60 calm 1
tsubasa enters left calm 1
mio enters 360 calm-closed 1
picture fades 30
mio calm-closed: ……見たことのないものは、報告できません。 / …I cannot report what I have never seen.
music off 60
picture stays
lettermount leaves 1
suzu leaves 1
mio leaves 1
picture fades 30
tsubasa calm-away: あのさ。いちばん高く飛ぶとね、空の端っこが、ちょっとだけ。 / You know… when I fly my highest, there's a bit of something. At the very edge of the sky.
quiet
picture stays
tsubasa leaves 1
place highup_day
highflier enters -290 below 1
picture fades 50
highflier moves -290 170 90
wait 30
& camera 1.25 150 40 120
tsubasa: みかん色。 / Tangerine.
quiet
wait 60
picture stays
highflier leaves 1
camera 1 0 0 1
place lookout_day
lettermount enters 390 -360 1
tsubasa enters left smile 1
suzu enters -60 surprised-away 1
mio enters 360 surprised-away 1
picture fades 50
lights up
wait 50
mio serious: ……風見つばさ。それは、もっと早く報告すべき事項です。 / …Tsubasa Kazami. That should have been reported a great deal sooner.
music STORY
& mio serious-shows
sound SE_026_Move
flagsay enters 40 320 30
: やぐらの上で、旗がゆっくり動いた。\n『マダ　遠シ。ミカン色』 / Above the harbour two flags moved, slowly.\n"Still far off. Tangerine."
suzu calm: だれにも、読めないのに？ / Even though nobody can read it?
mio smile-shows: ええ。だれも。 / Even so.
quiet
picture stays
flagsay leaves 1
lettermount leaves 1
suzu leaves 1
tsubasa leaves 1
mio leaves 1
place harbour_day
signalfar enters -490 -166 1
oldboat enters 270 -100 1
strawhat enters 270 52 1
picture fades 60
wait 40
flagread enters -20 290 40
wait 80
& strawhat moves 190 -60 60
: 渡し場で、年寄りの船頭がひとり、帽子をとった。\n手旗は六十のときに、こっそり習った。 / Down at the ferry an old man took off his hat.\nHe had learned to read flags at sixty, and told no one.
quiet
wait 60
music off 60
curtain white 60
