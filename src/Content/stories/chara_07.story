# Title: 月末の人びと / Paid at the End of the Month
# Half of Kureai owes Minori money, payable at the end of a month that doesn't end. She and the binder add it up.

place town_twilight
music HOME_yuu
curtain opens

minori enters right smile
minori: いらっしゃい、綴り手さん。めくる係ね。はじく係は、わたし。 / There you are, binder. You turn the pages. I'll do the beads.
: 帳簿は、米俵ほどあった。 / The ledger was the size of a sack of rice.
: 『豆腐屋。ちくわ二本。月末払い』 / "Tofu maker. Two fish cakes. Pays at the end of the month."
sound SE_004_Tap
minori sly: あの人、うちのちくわじゃないと駄目なの。自分じゃ豆腐しか作れないから。 / He comes to me for a change of diet.
: 『橋の歌い手。三味線の糸。月末払い』 / "Singer from the bridge. One string. Pays at the end of the month."
sound SE_004_Tap
minori: 歌で払うって言うのよ。断ったわ。金庫が開くから。 / She offered to pay with a song. I said no. It opens the safe.
: 『面の娘。賭け金。月末払い』 / "Girl with the mask. Stake for a bet. Pays at the end of the month."
sound SE_004_Tap
minori smile: それは、面のほうにつけてあるの。 / That one's in the mask's name.
minori calm: どうして、みんな月末か？　祖母よ。『払いは月末でいいからね』って。 / Why the end of the month? That was my grandmother. "Pay me at the end of the month, dear," she'd say.
minori worried: で、月があそこから動かないでしょう。終わらないのよ、今月が。 / Then the moon got stuck. So it's still the same month.
quiet
sound SE_004_Tap
wait 10
sound SE_004_Tap
wait 7
sound SE_004_Tap
wait 5
sound SE_004_Tap
wait 40
minori surprised: ……しめて、暮藍が三つ買えるわ。 / …In total: I could buy Kureai. Three times.
minori sly: 取り立て？　もちろんするわよ。月末に。 / Collect it? But of course. At the end of the month.
quiet
sound SE_026_Move 60
wait 40
: 豆腐屋が、頭を下げて通っていった。\n『みのりさん、冷えるから、羽織を着なよ』 / The tofu maker went by, and bowed.\n"Put a coat on, Minori. There's a chill."
: 糸屋が、柿を置いていった。\n傘屋が、猫の話をしていった。 / Someone left her a persimmon. Someone else told her about his cat.
minori smile: ね。借りのある人は、挨拶がていねいなの。 / You see? People who owe you are so well-mannered.
quiet
wait 40
minori calm: ……全部、きれいに払われたら。この通り、静かでしょうね。 / …If they all paid up, this street would be terribly quiet.
: いちばん古い頁に、子どもの字があった。\n『りんごあめ　一本　みのり　七つ』 / On the oldest page somebody had written in a child's hand:\n"One toffee apple. Minori. Aged 7."
minori surprised-blush: あら。……それは、めくっていいの。 / Oh. …You may turn that one over.
minori calm: 隣の屋台の、おばあさん。『お代は、笑顔でけっこう』ですって。わたし、むくれて帰ったのよ。 / The old lady next door. "A smile will do as payment," she said. I was sulking. I went home.
: 隣の屋台は、ずっと閉まっている。\nその前だけ、きれいに掃いてあった。 / The stall next door has been closed for years.\nSomebody sweeps in front of it.
quiet
wait 50
sound SE_015_CardSet
minori sly: さ、お手伝いのお礼。書いたわよ。『綴り手さんに、借りひとつ。月末払い』 / Now, for your trouble. There: "Owed to the binder: one favour. Payable at the end of the month."
minori smile: これで、わたしも挨拶しなくちゃ。こんばんは。羽織は、着た？ / So now I have to be well-mannered. Good evening, dear. Have you got a coat?
curtain black
