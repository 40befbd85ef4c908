# Title: 月末の人びと / Paid at the End of the Month
# Half of Kureai owes Minori money, payable at the end of a month that doesn't end. She and the binder add it up.

place town_twilight
music HOME_yuu
minori enters right smile
curtain opens

minori: いらっしゃい、綴り手さん。めくる係ね。はじく係は、私。 / There you are, binder. You turn the pages. I'll do the beads.
: 帳簿は、米俵ほどあった。 / The ledger was the size of a sack of rice.
: 『豆腐屋。ちくわ二本。月末払い』 / "Tofu maker. Two fish cakes. Pays at the end of the month."
sound SE_004_Tap
minori sly: 豆腐の夢ばかり見るんですって。夢の中でも、売れ残ってるそうよ。 / He says he dreams of tofu every time he goes to sleep. Even there he can't sell it.
: 『橋の歌い手。三味線の糸。月末払い』 / "Singer from the bridge. One string. Pays at the end of the month."
sound SE_004_Tap
minori: 歌で払うって言うのよ。断ったわ。金庫が開くから。 / She offered to pay with a song. I said no. It opens the safe.
: 『面の娘。賭け金。月末払い』 / "Girl with the mask. Stake for a bet. Pays at the end of the month."
sound SE_004_Tap
minori smile: それは、お面さんにつけてあるの。 / That one's in the mask's name.
minori calm: どうして、みんな月末か？　ひいおばあさまよ。『払いは月末でいいからね』って。 / Why the end of the month? That was my great-grandmother. "Pay me at the end of the month, dear," she'd say.
minori worried: ところが、空があれでしょう。終わらないのよ、今月が。 / And then the sky got stuck. So it's still the same month.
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
minori calm: 飴屋のおばあさん。『お代は、笑顔でけっこう』ですって。私、むくれてたから、そのまま帰ったのよ。 / The old lady with the apples. "A smile will do as payment," she said. I was sulking, so I walked off.
minori: 二つ先の通りに住んでるわ。行こうとは思ってるの。……月末に。 / She lives two streets away. I keep meaning to go round. …At the end of the month.
quiet
wait 70
sound SE_015_CardSet
: みのりは、帳簿を閉じた。 / Minori shut the ledger.
minori serious: 綴り手さん。店番、お願い。 / Binder. Mind the shop.
quiet
minori walks left 80
wait 30
minori smile-blush: ……ねえ。これで、足りるかしら。 / …Tell me. Would you say this is enough?
quiet
wait 50
curtain black
