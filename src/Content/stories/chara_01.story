# Title: 夕日、どーん / The Sun Sets with a Bang
# Haru can't wait for a real sunset, so he builds one for his grandfather. Botan, who lives next to half of one, is the expert.

shake jam random 10 4 30
shake boom random 26 5 50
shake chuckle up 10 10 60
shake huff up 16 8 80
place harbour_day
music MERRY
haru enters left sly-leans
curtain opens

haru: しーっ。じいちゃんには内緒だぞ。これから、夕日を沈める。 / Shh. Not a word to Grandpa. We're about to set the sun.
quiet
effect sepia 16
curtain black 16
haru leaves 1
place quay_twilight
deck enters 0 -470 1
harugrandpa enters -250 -95 1
curtain opens 20
wait 40
cobweb enters -238 -95 40
wait 30
nest enters -238 262 20
wait 50
cobweb leaves 1
grandpaangry enters -250 -95 1
harugrandpa leaves 1
& nest moves 500 700 30
& grandpaangry shakes huff
haru: {暮藍|くれあい}のは、見せたんだ。三日にらんで、怒って帰ってきた。『沈まねえ！』って。 / I did take him to the one in Kureai. He glared at it for three days. "It doesn't set!"
quiet
curtain black 16
grandpaangry leaves 1
nest leaves 1
deck leaves 1
place harbour_day
haru enters left smile 1
effect off 1
curtain opens 20
haru smile: だから、ちゃんと沈むやつを、こっちで作る。 / So we're building one that does.
& botan enters 520 joy
lampcrane enters 280 0 20
botan joy-laughs: お日さま役のちょうちん、お持ちしました！　火薬は抜いてあります！　だいたい！ / One lantern to play the sun! I took the gunpowder out! Mostly!
haru smile-points: よし。で、専門家。夕日の残り半分は、どうやって沈むんだ？ / Good. Now, you're the expert. How does the second half go down?
botan calm: 知りません。 / No idea.
haru surprised: え。 / What?
botan smile: うちのは、半分で止まってるので。 / Ours is stuck halfway.
haru worried: ……おまえ、専門家だよな？ / …You are the expert, aren't you?
botan sly-laughs: 前半の！ / On the first half!
quiet
wipe out
lampcrane leaves 1
place quay_day
deck enters 0 -470 1
seat enters -90 -265 1
hisbarrel enters 190 -95 1
lights up 1
wipe in
sound SE_026_Move 60
harugrandpa enters 180 -95 50
hisbarrel leaves 1
: じいちゃんが来て、特等席の{樽|たる}に、どっかと座った。 / Grandpa came along and sat down on the barrel in the front row.
haru joy: よう、じいちゃん！　偶然だな！　ちょうど日が沈むとこだ！ / Grandpa! What a coincidence! The sun's just about to set!
haru serious-points: 帆を張れーっ！ / Hoist the sail!
quiet
lights up
music off 30
redsail enters 0 -1000 1
surfboard enters 40 -900 1
sound SE_026_Move 50
& surfboard moves 40 -310 50
redsail moves 0 130 60
curtain red20% 30
music STORY
: 赤い帆ごしに、港が、まっ赤になった。 / Behind the red sail the whole harbour turned red.
sunlamp enters -90 900 1
& sunlamp moves -90 400 200
botan serious: お日さま、しずみまーす。そろーり……そろーり……。 / Sun going down. Slowly… slowly…
quiet
sunlamp moves -90 190 70
sound SE_302_HitBlow
& screen shakes jam
knot enters -90 376 4
botan surprised: あ。 / Oh.
haru worried: 『あ』じゃねえ、下ろせ！ / Never mind "oh"! Lower it!
& sunlamp shakes jam
botan worried: 滑車が、かんじゃって……。半分で、止まりました！ / The pulley's jammed! It's stuck halfway!
haru surprised: なんでそこだけ本物そっくりなんだよ！ / Why is that the one thing we got right?!
quiet
camera 1.2 60 0 70
: じいちゃんは、黙って見ていた。\n{樽|たる}の左を、ひとり分あけて。 / Grandpa looked on without a word.\nHe had left room for one on his left.
camera 1 0 0 40
grannyseat enters 180 336 30
haru calm: ……ばあちゃんの席だ。見せてやるって先に言ったのは、じいちゃんのほうでさ。 / …That's Grandma's place. He'd promised her one first, you see.
grannyseat leaves 20
haru smile: 待たせるのは、うちの家系なんだ。 / Keeping people waiting runs in the family.
knot leaves 10
botan joy: 直りました！　下ろします！ / Fixed it! Here she goes!
grandpastops enters 180 -95 1
harugrandpa leaves 1
& bestpart enters -20 336 20
: 『待て』と、じいちゃんが言った。\n『そこでいい。そこが、いちばんいいとこだ』 / "Stop," said Grandpa.\n"Leave it there. That's the best part."
quiet
wait 60
bestpart leaves 20
harugrandpa enters 180 -95 1
grandpastops leaves 1
& fuse enters -165 4 10
spark enters -240 -20 10
& spark moves -200 0 60
wait 40
botan worried: ……あのう。火薬、まだちょっと残ってました。 / …Um. There was a bit of gunpowder left after all.
& spark moves -94 36 90
haru surprised: ちょっとって、どのくら―― / How much is a bi—
quiet
haru steps -170 0 8
flash
& screen shakes boom
sound SE_305_HitHeavy
bang enters -90 -40 3
sunlamp leaves 1
fuse leaves 1
spark leaves 1
redsail moves 0 -1100 20
surfboard moves 40 -900 10
lights up
curtain opens 20
& haru steps 170 0 50
bang leaves 50
: 夕日は、どーん、と沈んだ。 / The sun set with a bang.
quiet
grandpalaugh enters 180 -95 1
harugrandpa leaves 1
haru joy-laughs
botan joy-laughs
lights up
& grandpalaugh shakes chuckle
camera 1.15 30 60 60
wait 90
music off 60
curtain black 60
