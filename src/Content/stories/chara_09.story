# Title: 戸締まりにご注意 / Please Lock Your Doors
# Ayame's songs open locks, all of them. Yura has a request. Ayame sings with her eyes closed, for a reason.

shake rattle random 8 4 20
place span_twilight
ayame enters 350 smile-shows
curtain opens

ayame smile-shows: 綴り手さん、よいところへ。その戸に、寄りかかっていてくださいな。歌いますので。 / Binder, how nice. Would you lean against that door for me? I'm about to sing.
quiet
& binderbag enters -390 -110 20
lock enters -130 80 20
tune enters 60 330 10
sound SE_052_gacha_talk
wait 16
sound SE_004_Tap
lock leaves 2
lockopen enters -130 80 2
wait 24
: 一の糸が鳴ると、背中で、かちゃり。 / She plucked one string.\nBehind your back something went click.
& tune leaves 20
& lockopen leaves 10
& bather enters -130 -40 20
ayame worried: ……{風呂屋|ふろや}さんです。 / …That's the bathhouse.
quiet
& bather moves offleft -40 40
binderbag leaves 10
hen enters -300 -150 10
& hen moves 40 -150 260
ayame calm: わたしの歌、{錠|じょう}が開くんです。{子守唄|こもりうた}で鶏小屋。祝い唄で質屋。恋の唄は……牢屋が。 / My songs open locks. Lullabies: henhouses. Wedding songs: the pawnshop. Love songs… the jail.
& hen leaves 10
& toffees enters -80 0 20
ayame smile: なのに、橋の歌い手は『日が暮れるまで』歌う決まりで。のど飴が、手放せません。 / And a bridge singer has to sing until dark. It's in the contract. You should see my bill for throat sweets.
& toffees leaves 10
& yura enters -380 sly
yura sly-leans: 祝い唄を、もう一番。質屋のほうを向いて、たっぷりと。 / One more wedding song, please. With feeling. And facing the pawnshop.
ayame serious-points: ゆらさん。お帰りは、あちらです。 / Yura. The way home is over there.
yura smile: つれないなあ。じゃあ、恋の唄で。牢屋に、友だちがいるの。 / So cold. Make it a love song, then. I've a friend in jail.
ayame calm: ……一曲だけですよ。 / …Just the one.
ayame calm-closed-shows
quiet
music HOME_yuu
& camera 1.15 40 60 120
wait 110
picture stays
ayame leaves 1
yura leaves 1
camera 1 0 0 1
place town_twilight
tune enters -520 360 1
picture fades 60
& tune moves 500 360 400
: いい歌だった。\n町じゅうの錠が、そう言った。 / It was a lovely song. Every lock in town said so.
quiet
sound SE_004_Tap
lockopen enters -420 120 6
wait 9
sound SE_004_Tap
safe enters -130 60 6
wait 14
sound SE_004_Tap
pickletub enters 200 60 6
wait 6
sound SE_004_Tap
hen enters 470 80 6
wait 20
: 米蔵。番所。金庫が七つ。漬物{樽|だる}。 / The granary. The guardhouse. Seven safes. A barrel of pickles.
quiet
picture stays
tune leaves 1
lockopen leaves 1
safe leaves 1
hen leaves 1
pickletub leaves 1
place market_twilight
jail enters 200 -60 1
picture fades 30
sound SE_004_Tap
convict enters 200 -130 20
convict moves -80 -160 50
convict steps 0 -60 20
convict steps 0 60 20
convict moves 200 -130 50
convict leaves 10
sound SE_015_CardSet
jail shakes rattle
: 牢屋からは男がひとり出てきて、一礼し、\n中に戻って、戸を閉めた。 / A man stepped out of the jail, bowed, went back in and shut the door.
quiet
picture stays
jail leaves 1
place span_twilight
ayame enters 350 calm 1
yura enters -380 surprised 1
picture fades 30
yura surprised: ……ね。いい子でしょ？ / …That's him. Isn't he a good boy?
& pickletub enters -120 -160 20
yura sly: さて、お漬物が心配。ちょっと、見てくるね。 / Well! I'd better see to those pickles.
& pickletub moves offleft -160 60
& yura walks offleft 60
& music off 60
ayame calm: ……歌うとき、目を閉じるでしょう、わたし。 / …I close my eyes when I sing. You'll have noticed.
& backs enters -260 -40 40
ayame worried: 橋って、渡るところですから。目を開けると、見えるのは、背中ばかりで。 / People cross a bridge. That's what it's for. When I look, all I see is backs.
& backs leaves 50
& lockopen enters -130 80 20
ayame smile: 錠は、いいですよ。最後まで聴いてくれます。 / Locks are kinder. They stay to the end.
& lockopen leaves 20
ayame calm-closed-shows: では、もう一曲。いま、糸を合わせますから―― / Well. One more. Let me just tune the—
quiet
sound SE_015_CardSet
litdoor enters 60 70 10
wait 40
: 川ぞいの家で、戸がひとつ、開いた。 / In a house by the river a door opened.
quiet
sound SE_015_CardSet
litdoor2 enters -220 70 10
wait 18
sound SE_015_CardSet
litdoor3 enters -500 70 10
wait 30
: その隣も。そのまた隣も。 / So did the next. And the one after that.
ayame surprised: ……綴り手さん。 / …Binder.
ayame surprised-blush: わたし、まだ、弾いていません。 / I haven't started yet.
quiet
wait 40
music HOME_yuu
picture stays
ayame leaves 1
litdoor leaves 1
litdoor2 leaves 1
litdoor3 leaves 1
place CardBig_9001
picture fades 90
wait 100
curtain black 90
