# Title: つまらなくしてください / Please Be Dull
# Ruri is about to finish counting the stars, for the first time ever. She loses count when she is happy, so nothing nice may happen.

place tower_night
table enters 190 -430 1
onestar enters -60 330 1
ruri enters left serious-away 1
curtain opens

ruri: 四千八百一。四千八百二。……綴り手さん、しーっ。四千八百三。 / 4,801. 4,802. …Shh, binder. 4,803.
& onestar enters 130 420 10
ruri worried: うれしいと、数を忘れちゃうんです。だから、つまらなくしててください。四千八百四。 / If I get happy I lose count. So please be dull. 4,804.
: あなたは、つまらない顔をした。 / You made a dull face.
& onestar enters -220 400 10
ruri smile-laughs: ……ふ、ふふ。だめ、それ、すごくいい顔。四千はっぴゃく……ご。 / …Heehee. Not that one! That's a lovely one. 4,80… 5.
& tabi enters 190 130 30
ruri serious-closed: 悲しいことを考えます。ぬれた靴下。冷めたお汁粉。四千八百六。 / I'll think of sad things. Wet socks. Cold soup. 4,806.
quiet
& tabi leaves 20
& sound SE_026_Move 60
soup enters offright -112 1
chiyo enters offright smile 1
& soup moves 190 -112 70
chiyo walks 420 70
: 宿の女将さんが通りかかって、\n熱いお汁粉を置いていった。 / The innkeeper happened by, and left a bowl of hot sweet soup.
& chiyo walks offright 70
ruri joy-laughs: 白玉！　はいって……四千！　はっぴゃく！　なな！ / It's got dumplings i— 4,80! 7!
chiyo leaves 1
& soup leaves 30
ruri worried: ……あぶなかった。 / …That was close.
& starbox enters 190 -104 40
ruri calm: むかしは、朝っていうのが来て、星をぜんぶしまったんですって。四千八百八。 / There used to be a thing called morning. It came and put all the stars away. 4,808.
ruri: また来たとき、返し忘れがあったら、困るでしょう？　だから数えておくんです。四千八百九。 / If it ever comes again, somebody ought to check that we get them all back. 4,809.
starbox leaves 20
& smallstar enters 190 -210 30
ruri: 小さいのは、なくなっても、だれも気がつかないから。 / Nobody notices when a small one's gone.
quiet
wait 30
ruri worried-sits: ……わたし、見習いの名簿から、落ちてたことがあって。三か月。四千八百……十。 / …I was left off the apprentices' list, once. For three months. 4,8… 10.
wait 60
& camera 1.2 -220 60 60
& smallstar leaves 30
& onestar enters -40 260 40
binderpoints enters offright 150 1
binderpoints moves 250 200 40
: あなたは隣に座って、次の星を指さした。 / You sat down beside her, and pointed at the next one.
ruri surprised-sits: ……いっしょに？ / …Together?
ruri serious-blush-sits: だ、だめです、そういうのは。うれしいのは。……四千八百十一。 / D-don't. That's {nice}. …4,811.
music HOME_yoru
picture stays
binderpoints leaves 1
place hills_night
camera 1 0 0 1
table leaves 1
counted enters -60 270 1
onestar enters 170 300 1
ruri enters left serious-away 1
picture fades 120
ruri: 六千九百九十八。六千九百九十九。……綴り手さん。あと、ひとつです。 / 6,998. 6,999. …Binder. There's only one left.
ruri calm: だれも、ここまで来たことないんですよ。先生も。先生の先生も。 / Nobody's ever got this far. Not my teacher. Not her teacher.
ruri joy-points: それでは！　最後の、ひと―― / Here we go! The very last—
quiet
music off 1
onestar leaves 1
& flash
sound SE_027_SpecialGo
comet enters 330 250 1
& ruri surprised-away
comet moves -500 -60 34
comet leaves 8
wait 50
: 流れた。 / It fell.
quiet
wait 40
ruri joy-laughs: わあっ！　見ました！？　いまの、見ました！？ / Ooh! Did you see that? Did you {see} that?
& ruri leaves 20
& counted leaves 20
place CardBig_14002 fades
ruri: すーっ、て！　ながーく！ / It went all the way across!
quiet
wait 50
place hills_night fades
ruri enters left joy
wait 40
ruri surprised: ……あ。 / …Oh.
quiet
wait 70
& onestar enters 60 330 10
ruri joy-points: いーち！ / One!
curtain black
