# Title: つまらなくしてください / Please Be Dull
# Ruri is about to finish counting the stars, for the first time ever. She loses count when she is happy, so nothing nice may happen.

shake rattle random 10 4 30
place tower_night
table enters 130 -430 1
countboard enters 10 -113 1
star1 enters -300 415 1
star2 enters -210 310 1
star3 enters -120 415 1
star4 enters -30 310 1
star5 enters 60 415 1
star6 enters 150 310 1
star7 enters 240 415 1
star8 enters 60 220 1
ruri enters -480 serious 1
curtain opens

& trail enters -130 110 20
ruriaimlow enters 420 40 20
wait 90
& trail leaves 20
ruriaimlow leaves 20
ruri serious-away
& tick1 enters -300 415 8
n4801 enters 10 -73 8
wait 30
n4801 leaves 1
& tick2 enters -210 310 8
n4802 enters 10 -73 8
wait 30
n4802 leaves 1
& tick3 enters -120 415 8
n4803 enters 10 -73 8
ruri: 四千八百一。四千八百二。……綴り手さん、しーっ。四千八百三。 / 4,801. 4,802. …Shh, binder. 4,803.
& n4803 leaves 1
& tick4 enters -30 310 8
& n4804 enters 10 -73 8
ruri worried: うれしいと、数を忘れちゃうんです。だから、つまらなくしててください。四千八百四。 / If I get happy I lose count. So please be dull. 4,804.
: あなたは、つまらない顔をした。 / You made a dull face.
& n4804 leaves 1
& nlost enters 10 -73 4
& countboard shakes rattle
ruri smile-laughs: ……ふ、ふふ。だめ、それ、すごくいい顔。四千はっぴゃく……ご。 / …Heehee. Not that one! That's a lovely one. 4,80… 5.
quiet
nlost leaves 8
& tick5 enters 60 415 8
n4805 enters 10 -73 8
& trail enters -130 110 20
& dullthingslow enters 420 40 20
ruri serious-closed: 悲しいことを考えます。ぬれた靴下。冷めたお汁粉。四千八百六。 / I'll think of sad things. Wet socks. Cold soup. 4,806.
quiet
& trail leaves 20
dullthingslow leaves 20
n4805 leaves 1
& tick6 enters 150 310 8
n4806 enters 10 -73 8
& sound SE_026_Move 60
soup enters offright -60 1
chiyo enters offright smile 1
& soup moves 540 -60 70
chiyo walks 540 70
soup moves 330 -90 24
: 宿の女将さんが通りかかって、\n熱いお汁粉を置いていった。 / The innkeeper happened by, and left a bowl of hot sweet soup.
& chiyo walks offright 70
& n4806 leaves 1
& nlost enters 10 -73 4
& countboard shakes rattle
ruri joy-laughs: 白玉！　はいって……四千！　はっぴゃく！　なな！ / It's got dumplings i— 4,80! 7!
quiet
chiyo leaves 1
& soup leaves 30
nlost leaves 8
& tick7 enters 240 415 8
n4807 enters 10 -73 8
ruri worried: ……あぶなかった。 / …That was close.
quiet
& trail enters -130 110 30
morninglow enters 420 40 30
ruri calm: むかしは、朝っていうのが来て、星をぜんぶしまったんですって。四千八百八。 / There used to be a thing called morning. It came and put all the stars away. 4,808.
ruri: また来たとき、返し忘れがあったら、困るでしょう？　だから数えておくんです。四千八百九。 / If it ever comes again, somebody ought to check that we get them all back. 4,809.
quiet
& trail leaves 20
morninglow leaves 20
n4807 leaves 1
n4809 enters 10 -73 8
& smallstar enters 370 -190 30
ruri: 小さいのは、なくなっても、だれも気がつかないから。 / Nobody notices when a small one's gone.
quiet
wait 30
ruri worried-sits: ……わたし、見習いの名簿から、落ちてたことがあって。三か月。四千八百……十。 / …I was left off the apprentices' list, once. For three months. 4,8… 10.
quiet
n4809 leaves 1
n4810 enters 10 -73 8
wait 30
& camera 1.12 -70 50 60
& smallstar leaves 30
binderpoints enters offright 150 1
binderpoints moves 350 150 40
: あなたは隣に座って、次の星を指さした。 / You sat down beside her, and pointed at the next one.
ruri surprised-sits: ……いっしょに？ / …Together?
quiet
n4810 leaves 1
& tick8 enters 60 220 8
n4811 enters 10 -73 8
ruri serious-blush-sits: だ、だめです、そういうのは。うれしいのは。……四千八百十一。 / D-don't. That's {nice}. …4,811.
quiet
music HOME_yoru
picture stays
binderpoints leaves 1
star1 leaves 1
star2 leaves 1
star3 leaves 1
star4 leaves 1
star5 leaves 1
star6 leaves 1
star7 leaves 1
star8 leaves 1
tick1 leaves 1
tick2 leaves 1
tick3 leaves 1
tick4 leaves 1
tick5 leaves 1
tick6 leaves 1
tick7 leaves 1
tick8 leaves 1
n4811 leaves 1
place hills_night
camera 1 0 0 1
counted enters -220 374 1
onestar enters 300 380 1
n6998 enters 10 -73 1
ruri enters -480 serious-away 1
picture fades 120
wait 30
n6998 leaves 1
n6999 enters 10 -73 8
ruri: 六千九百九十八。六千九百九十九。……綴り手さん。あと、ひとつです。 / 6,998. 6,999. …Binder. There's only one left.
& trail enters -130 110 20
& ruriaimlow enters 420 40 20
ruri calm: だれも、ここまで来たことないんですよ。先生も。先生の先生も。 / Nobody's ever got this far. Not my teacher. Not her teacher.
& trail leaves 10
& ruriaimlow leaves 10
ruri joy-points: それでは！　最後の、ひと―― / Here we go! The very last—
quiet
music off 1
onestar leaves 1
& flash
sound SE_027_SpecialGo
comet enters 300 330 1
& ruri surprised-away
comet moves -500 40 34
comet leaves 8
wait 50
: 流れた。 / It fell.
quiet
wait 40
& n6999 leaves 1
& nlost2 enters 10 -73 4
& countboard shakes rattle
ruri joy-laughs: わあっ！　見ました！？　いまの、見ました！？ / Ooh! Did you see that? Did you {see} that?
quiet
& ruri leaves 20
& counted leaves 20
& countboard leaves 20
& table leaves 20
& nlost2 leaves 20
place CardBig_14002 fades
ruri: すーっ、て！　ながーく！ / It went all the way across!
quiet
wait 50
place hills_night fades
& table enters 130 -430 20
& countboard enters 10 -113 20
ruri enters -480 joy
wait 30
nlost2 enters 10 -73 20
nlost2 moves 10 -760 40
nlost2 leaves 1
ruri surprised: ……あ。 / …Oh.
quiet
wait 70
& star1 enters 60 380 10
& tick1 enters 60 380 10
& n1 enters 10 -73 10
ruri joy-points: いーち！ / One!
quiet
wait 40
curtain black
