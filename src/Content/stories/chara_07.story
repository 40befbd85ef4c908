# Title: 月末の人びと / Paid at the End of the Month
# Half of Kureai owes Minori money, payable at the end of a month that doesn't end. She and the binder add it up.

number buyer = centre + -560
shake thud down 14 4 16
place market_twilight
music HOME_yuu
counter enters 348 -350 1
lowwall enters -300 -385 1
soroban enters 410 -112 1
minori enters 340 smile
curtain opens

minori smile: いらっしゃい、綴り手さん。めくる係ね。はじく係は、私。 / There you are, binder. You turn the pages. I'll do the beads.
quiet
daybookshut enters -40 640 1
daybookshut moves -40 -76 14
sound SE_305_HitHeavy
& screen shakes thud
: 帳簿は、米俵ほどあった。 / The ledger was the size of a sack of rice.
& daybookshut leaves 8
& daybook enters -40 -76 8
bindertakes enters offleft -10 1
bindertakes turns
bindertakes moves -300 -10 24
bindertakes moves offleft -10 20
tofuman enters buyer -4 20
& owesfish enters -160 260 14
: 『豆腐屋。ちくわ二本。月末払い』 / "Tofu maker. Two fish cakes. Pays at the end of the month."
sound SE_004_Tap
& owesfish leaves 10
& tofudream enters -250 250 20
minori sly: 豆腐の夢ばかり見るんですって。夢の中でも、売れ残ってるそうよ。 / He says he dreams of tofu every time he goes to sleep. Even there he can't sell it.
& tofudream leaves 10
tofuman leaves 20
& ayame enters buyer smile-shows 20
& owesstring enters -160 260 14
: 『橋の歌い手。三味線の糸。月末払い』 / "Singer from the bridge. One string. Pays at the end of the month."
sound SE_004_Tap
& owesstring leaves 10
ayame joy-closed-shows
& opensafe enters -210 260 6
minori worried: 歌で払うって言うのよ。断ったわ。金庫が開くから。 / She offered to pay with a song. I said no. It opens the safe.
& opensafe leaves 10
& ayame leaves 20
& yura enters buyer sly 20
: 『面の娘。賭け金。月末払い』 / "Girl with the mask. Stake for a bet. Pays at the end of the month."
sound SE_004_Tap
& owesmask enters -160 260 14
minori smile: それは、お面さんにつけてあるの。 / That one's in the mask's name.
& owesmask leaves 10
& yura leaves 20
& herrule enters -110 250 20
minori calm: どうして、みんな月末か？　ひいおばあさまよ。『払いは月末でいいからね』って。 / Why the end of the month? That was my great-grandmother. "Pay me at the end of the month, dear," she'd say.
& herrule leaves 20
& stuckmonth enters -110 250 20
minori worried: ところが、空があれでしょう。終わらないのよ、今月が。 / And then the sky got stuck. So it's still the same month.
quiet
leaf enters -98 270 1
sound SE_059_gacha_cardopen
leaf moves -50 40 30
& leaf leaves 8
wait 20
leaf enters -98 270 1
sound SE_059_gacha_cardopen
leaf moves 88 40 30
& leaf leaves 8
wait 20
leaf enters -98 270 1
sound SE_059_gacha_cardopen
leaf moves -50 40 30
leaf leaves 8
wait 30
& stuckmonth leaves 10
camera 1.6 390 50 40
sound SE_004_Tap
wait 10
sound SE_004_Tap
wait 7
sound SE_004_Tap
wait 5
sound SE_004_Tap
wait 40
& camera 1 0 0 20
minori surprised: ……しめて、暮藍が三つ買えるわ。 / …In total: I could buy Kureai. Three times.
minori sly-leans: 取り立て？　もちろんするわよ。月末に。 / Collect it? But of course. At the end of the month.
quiet
minori calm
sound SE_026_Move 60
tofuman enters offleft -4 1
tofuman moves buyer -4 70
wait 20
tofubows enters buyer 6 8
tofuman leaves 8
& putcoaton enters -160 300 14
: 豆腐屋が、頭を下げて通っていった。\n『みのりさん、冷えるから、羽織を着なよ』 / The tofu maker went by, and bowed.\n"Put a coat on, Minori. There's a chill."
putcoaton leaves 10
tofuman enters buyer -4 8
tofubows leaves 8
& tofuman moves offleft -4 70
wait 50
ayame enters buyer joy 20
persimmon enters -330 -106 14
: あやめが、柿を置いていった。 / Ayame left her a persimmon.
ayame leaves 20
tofuman leaves 1
yura enters buyer smile 20
aboutcat enters -250 250 14
: ゆらは、猫の話をしていった。 / Yura told her about a cat.
quiet
aboutcat leaves 10
yura leaves 20
minori smile-leans: ね。借りのある人は、挨拶がていねいなの。 / You see? People who owe you are so well-mannered.
quiet
music off 50
allpaid enters -110 230 20
minori worried: ……全部、きれいに払われたら。この通り、静かでしょうね。 / …If they all paid up, this street would be terribly quiet.
allpaid leaves 20
bindertakes enters offleft 60 1
bindertakes moves -420 40 30
& childpage enters -70 150 20
: いちばん古い頁に、子どもの字があった。\n『りんごあめ　一本　みのり　七つ』 / On the oldest page somebody had written in a child's hand:\n"One toffee apple. Minori. Aged 7."
minori surprised-blush: あら。……それは、めくっていいの。 / Oh. …You may turn that one over.
& bindertakes moves offleft 60 20
childpage leaves 10
& sulked enters -170 230 20
minori calm: 飴屋のおばあさん。『お代は、笑顔でけっこう』ですって。私、むくれてたから、そのまま帰ったのよ。 / The old lady with the apples. "A smile will do as payment," she said. I was sulking, so I walked off.
minori: 二つ先の通りに住んでるわ。行こうとは思ってるの。……月末に。 / She lives two streets away. I keep meaning to go round. …At the end of the month.
quiet
bindertakes leaves 1
wait 80
sulked leaves 20
wait 20
daybook leaves 8
daybookshut enters -40 -76 4
sound SE_015_CardSet
: みのりは、帳簿を閉じた。 / Minori shut the ledger.
minori serious: 綴り手さん。店番、お願い。 / Binder. Mind the shop.
quiet
minori calm-away
minori walks buyer 90
wait 30
& soroban leaves 30
& binderbag enters 340 -10 30
& camera 1.6 -430 210 50
minori smile-blush
music HOME_yuu
wait 40
minori smile-blush: ……ねえ。これで、足りるかしら。 / …Tell me. Would you say this is enough?
quiet
wait 60
camera 1 0 0 30
minori walks offleft 60
curtain black 40
daybookshut leaves 1
binderbag leaves 1
persimmon leaves 1
counter leaves 1
lowwall leaves 1
applestall enters 290 0 1
minori enters -340 calm-blush 1
curtain opens 40
wait 40
minori smile-closed-blush
wait 30
& paysmile enters -10 350 14
minori joy-closed-blush
wait 100
paysmile leaves 10
minori smile-blush
& asksapples enters -10 345 14
wait 90
asksapples leaves 10
curtain black 40
applestall leaves 1
counter enters 348 -350 1
lowwall enters -300 -385 1
soroban enters 410 -112 1
daybook enters -40 -76 1
owesapples enters -40 270 1
minori enters 340 smile-closed 1
wait 30
curtain opens 40
: 『りんごあめ　二本。みのり。月末払い』 / "Two toffee apples. Minori. Pays at the end of the month."
quiet
wait 50
curtain black
