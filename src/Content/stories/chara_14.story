# Title: つまらなくしてください / Please Be Dull
# Ruri is about to finish counting the stars, for the first time ever. She loses count when she is happy, so nothing nice may happen.

place tower_night
ruri enters left serious
curtain opens

ruri: 四千八百一。四千八百二。……綴り手さん、しーっ。四千八百三。 / 4,801. 4,802. …Shh, binder. 4,803.
ruri worried: うれしいと、数を忘れちゃうんです。だから、つまらなくしててください。四千八百四。 / If I get happy I lose count. So please be dull. 4,804.
: あなたは、つまらない顔をした。 / You made a dull face.
ruri smile: ……ふ、ふふ。だめ、それ、すごくいい顔。四千はっぴゃく……ご。 / …Heehee. Not that one! That's a lovely one. 4,80… 5.
ruri serious: 悲しいことを考えます。ぬれた靴下。冷めたお汁粉。四千八百六。 / I'll think of sad things. Wet socks. Cold soup. 4,806.
quiet
sound SE_026_Move 50
wait 30
: 宿の女将さんが通りかかって、\n熱いお汁粉を置いていった。 / The innkeeper happened by, and left a bowl of hot sweet soup.
ruri joy: 白玉！　はいって……四千！　はっぴゃく！　なな！ / It's got dumplings i— 4,80! 7!
ruri worried: ……あぶなかった。 / …That was close.
ruri calm: むかしは、朝っていうのが来て、星をぜんぶしまったんですって。四千八百八。 / There used to be a thing called morning. It came and put all the stars away. 4,808.
ruri: また来たとき、返し忘れがあったら、困るでしょう？　だから数えておくんです。四千八百九。 / If it ever comes again, somebody ought to check that we get them all back. 4,809.
ruri: 小さいのは、なくなっても、だれも気がつかないから。 / Nobody notices when a small one's gone.
quiet
wait 30
ruri worried: ……わたし、見習いの名簿から、落ちてたことがあって。三か月。四千八百……十。 / …I was left off the apprentices' list, once. For three months. 4,8… 10.
quiet
wait 60
: あなたは隣に座って、次の星を指さした。 / You sat down beside her, and pointed at the next one.
ruri surprised: ……いっしょに？ / …Together?
ruri serious: だ、だめです、そういうのは。うれしいのは。……四千八百十一。 / D-don't. That's {nice}. …4,811.
music HOME_yoru
picture stays
place hills_night
picture fades 120
ruri serious: 六千九百九十八。六千九百九十九。……綴り手さん。あと、ひとつです。 / 6,998. 6,999. …Binder. There's only one left.
ruri: だれも、ここまで来たことないんですよ。先生も。先生の先生も。 / Nobody's ever got this far. Not my teacher. Not her teacher.
ruri joy: それでは！　最後の、ひと―― / Here we go! The very last—
quiet
music off 1
ruri leaves 1
flash
sound SE_027_SpecialGo
place CardBig_14002 fades
wait 70
: 流れた。 / It fell.
quiet
wait 30
place hills_night fades
ruri enters left joy
ruri joy: わあっ！　見ました！？　いまの、見ました！？　すーっ、て！　ながーく！ / Ooh! Did you see that? Did you {see} that? It went all the way across!
quiet
wait 50
ruri surprised: ……あ。 / …Oh.
quiet
wait 70
ruri joy: いーち！ / One!
curtain black
