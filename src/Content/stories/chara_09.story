# Title: 戸締まりにご注意 / Please Lock Your Doors
# Ayame's songs open locks, all of them. Yura has a request. Ayame sings with her eyes closed, for a reason.

place harbour_twilight
curtain opens

ayame enters right smile
ayame: 綴り手さん、よいところへ。その戸に、寄りかかっていてくださいな。歌いますので。 / Binder, how nice. Would you lean against that door for me? I'm about to sing.
quiet
sound SE_052_gacha_talk
wait 16
sound SE_004_Tap
wait 24
: 一の糸が鳴ると、背中で、かちゃり。 / She plucked one string.\nBehind your back something went click.
ayame worried: ……{風呂屋|ふろや}さんです。 / …That's the bathhouse.
ayame calm: わたしの歌、{錠|じょう}が開くんです。{子守唄|こもりうた}で鶏小屋。祝い唄で質屋。恋の唄は……牢屋が。 / My songs open locks. Lullabies: henhouses. Wedding songs: the pawnshop. Love songs… the jail.
ayame smile: なのに、橋の歌い手は『日が暮れるまで』歌う決まりで。のど飴が、手放せません。 / And a bridge singer has to sing until dark. It's in the contract. You should see my bill for throat sweets.
yura enters left sly
yura: 祝い唄を、もう一番。質屋のほうを向いて、たっぷりと。 / One more wedding song, please. With feeling. And facing the pawnshop.
ayame serious: ゆらさん。お帰りは、あちらです。 / Yura. The way home is over there.
yura smile: つれないなあ。じゃあ、恋の唄で。牢屋に、友だちがいるの。 / So cold. Make it a love song, then. I've a friend in jail.
ayame calm: ……一曲だけですよ。 / …Just the one.
ayame calm-closed
quiet
music HOME_yuu
& camera 1.15 120 40 120
wait 110
: いい歌だった。\n町じゅうの錠が、そう言った。 / It was a lovely song. Every lock in town said so.
quiet
sound SE_004_Tap
wait 9
sound SE_004_Tap
wait 14
sound SE_004_Tap
wait 6
sound SE_004_Tap
wait 20
: 米蔵。番所。金庫が七つ。漬物{樽|だる}。 / The granary. The guardhouse. Seven safes. A barrel of pickles.
: 牢屋からは男がひとり出てきて、一礼し、\n中に戻って、戸を閉めた。 / A man stepped out of the jail, bowed, went back in and shut the door.
yura surprised: ……ね。いい子でしょ？ / …That's him. Isn't he a good boy?
yura sly: さて、お漬物が心配。ちょっと、見てくるね。 / Well! I'd better see to those pickles.
yura leaves 30
& music off 60
& camera 1 0 0 60
ayame calm: ……歌うとき、目を閉じるでしょう、わたし。 / …I close my eyes when I sing. You'll have noticed.
ayame worried: 橋って、渡るところですから。目を開けると、見えるのは、背中ばかりで。 / People cross a bridge. That's what it's for. When I look, all I see is backs.
ayame smile: 錠は、いいですよ。最後まで聴いてくれます。 / Locks are kinder. They stay to the end.
ayame calm-closed: では、もう一曲。いま、糸を合わせますから―― / Well. One more. Let me just tune the—
quiet
sound SE_015_CardSet
wait 40
: 川ぞいの家で、戸がひとつ、開いた。 / In a house by the river a door opened.
quiet
sound SE_015_CardSet
wait 18
sound SE_015_CardSet
wait 30
: その隣も。そのまた隣も。 / So did the next. And the one after that.
ayame surprised: ……綴り手さん。 / …Binder.
ayame surprised-blush: わたし、まだ、弾いていません。 / I haven't started yet.
quiet
wait 40
music HOME_yuu
& ayame leaves 60
place CardBig_9001 fades
wait 150
curtain black 90
