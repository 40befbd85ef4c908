# Title: 糸の先 / At the End of the String
# Kite Festival: Suzu wants to know who reads the letters that people tie to their kites.

place field_day
music MERRY
weather petals
kites enters centre 250 1
curtain opens 60

: 風祭り。上がる凧には、空あての手紙が一通ずつ結んである。 / Kite Festival. Every kite that goes up carries a letter to the sky.
& kites steps 0 90 200
& suzu enters left calm 40
tsubasa enters right joy 20
suzu calm-points: つばささん。お空には、どなたかお住まいですか。 / Tsubasa. I have a question. Does somebody live up there?
tsubasa joy-laughs: いるいる！　風！　手紙はぜーんぶ、風が読んでくれてるよ！ / Sure! The wind! The wind reads every single letter!
suzu serious: 風は、学校に行っていません。 / The wind has never been to school.
tsubasa surprised: ど……独学！ / It… it taught itself!
envelope enters -40 130 1
& envelope moves 60 20 50
suzu sly-leans: わたしの手紙は、屋根に落ちました。つばささんが拾って、ふところに入れました。 / My last letter fell on a roof. You picked it up. You put it in your jacket.
& envelope moves 460 -60 30
& envelope leaves 30
tsubasa worried-blush: うそ、お昼寝してたじゃん！ / You were taking a nap!
suzu calm-closed: 片目は、当番です。 / One eye is always on duty.
tsubasa worried-leans: ……ついてきて。だれにも言わないでよ？ / …Come with me. And not a word to anyone.
wipe out
place lookout_day
& weather clear
kites leaves 1
tsubasa leaves 1
suzu leaves 1
mio enters 360 calm-away 1
complaints enters 350 -180 1
flags enters 360 190 1
wipe in
: 港の物見やぐら。手紙の山のむこうに、旗を二本持った人が座っていた。 / The lookout above the harbour. Behind a mountain of letters sat somebody with two flags.
& suzu enters -60 surprised 30
tsubasa enters left smile 30
& flags leaves 20
mio calm: 風です。 / I am the wind.
quiet
wait 50
tsubasa worried: 澪さん。冗談は、もっと冗談みたいな顔で言って。 / Mio. If it's a joke, please tell your face.
& flags enters 360 190 20
mio calm-closed: 返事をしているのです。手旗で。 / I answer them. By flag.
suzu serious: 手旗は、だれにも読めません。 / But nobody can read flags.
mio calm: はい。ですから、正直に書けます。 / No. That is why I can be honest.
& flags leaves 20
suzu serious-leans: わたしには、なんと？ / What did you answer me?
mio calm-gives: 『お昼寝は、さぼりですか』。……『警備です。続けてください』。 / "Is a nap the same as being lazy?" …"It is guard duty. Carry on."
suzu joy-blush: 正式です……！ / It's official…!
& envelope enters 160 190 20
tsubasa smile-points: これは？　すみっこに一通だけ、よけてある。 / What about this one? You've put it aside.
mio worried: 天城の船頭さんです。『夕日は、いつ沈むのか。まばたきで見逃したくない』。 / From old Amagi, the ferryman. "When does it finally set? I shouldn't like to blink and miss it."
mio calm-closed: ……見たことのないものは、報告できません。 / …I cannot report what I have never seen.
& envelope leaves 20
music off 60
tsubasa calm-away: あのさ。いちばん高く飛ぶとね、空の端っこが、ちょっとだけ。 / You know… when I fly my highest, there's a bit of something. At the very edge of the sky.
& tangerine enters centre -150 90
tsubasa smile: みかん色。 / Tangerine.
quiet
lights up
& suzu surprised-away
mio surprised-away
wait 50
& camera 1.15 120 0 80
mio serious: ……風見つばさ。それは、もっと早く報告すべき事項です。 / …Tsubasa Kazami. That should have been reported a great deal sooner.
music STORY
& mio serious-away
flags enters 360 190 20
sound SE_026_Move
& flags steps 0 40 30
: やぐらの上で、旗がゆっくり動いた。\n『マダ　遠シ。ミカン色』 / Above the harbour two flags moved, slowly.\n"Still far off. Tangerine."
& camera 1 0 0 60
suzu calm: だれにも、読めないのに？ / Even though nobody can read it?
mio smile: ええ。だれも。 / Even so.
quiet
& flags leaves 20
& complaints leaves 20
& tangerine leaves 20
& suzu leaves 20
& tsubasa leaves 20
mio leaves 20
place quay_day fades
oldboat enters centre -60 40
strawhat enters 0 92 40
wait 30
& strawhat moves -30 -20 60
: 渡し場で、年寄りの船頭がひとり、帽子をとった。\n手旗は六十のときに、こっそり習った。 / Down at the ferry an old man took off his hat.\nHe had learned to read flags at sixty, and told no one.
music off 60
curtain white 60
