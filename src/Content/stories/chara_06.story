# Title: 退屈する綴り手 / The Binder, Bored
# Ren paints the binder's portrait. The light of Asanagi never leaves, so he has never finished a picture; the model's eyes do what the sun won't.

place studio_day
music HOME_hiru
battles enters 190 190 1
ren enters -330 sly
easelback enters 60 -230 1
curtain opens

ren sly: 動かないでくれたまえ。……いや、息はしていい。 / Don't move. …No, do breathe.
ren smile-points: 光栄に思いたまえよ。私が{合戦|かっせん}以外を描くのは、じつに三年ぶりだ。 / You may feel honoured. It's three years since I painted anything but a battle.
picture stays
battles leaves 1
easelback leaves 1
ren leaves 1
sketchnear enters 100 125 1
renpaints enters 540 340 1
picture fades 30
& renpaints moves 301 309 60
: 椅子は、硬かった。 / The chair was hard.
ren: ふむ、その鼻。なんの特徴もない。すばらしい。だれもがまちがえる鼻だ。 / Hm. That nose. No character whatsoever. Marvellous. Anyone can paint a nose with character.
quiet
picture stays
sketchnear leaves 1
renpaints leaves 1
place hills_dusk
lowsun enters 420 210 1
ridge enters 0 -250 1
oldmaster enters -520 120 1
picture fades 30
& lowsun moves 420 -160 220
& oldmaster moves 240 120 220
wait 90
ren: 昔の絵描きは、走ったそうだ。光が逃げるのでね。 / The old masters had to run, I'm told. Their light used to leave.
quiet
wait 60
picture stays
lowsun leaves 1
oldmaster leaves 1
oldstops enters 240 120 1
place hills_night
picture fades 50
wait 40
picture stays
oldstops leaves 1
ridge leaves 1
place studio_day
sunwindow enters 400 210 1
day4 enters 0 220 1
day3 enters 0 220 1
day2 enters 0 220 1
day1 enters 0 220 1
ren enters -330 smile 1
picture fades 30
ren smile-points: 朝凪の光は、逃げない。いつ見ても、そこで待っている。夢のようだろう？ / Ours doesn't. Whenever I look, there it is, waiting. A painter's dream.
quiet
day1 moves 60 below 50
day2 moves -60 below 50
day3 moves 60 below 50
wait 30
picture stays
day4 leaves 1
sunwindow leaves 1
views enters 0 210 1
picture fades 30
ren worried-away: ……だから、終わらないのだよ。 / …That's why I never finish.
quiet
wait 50
picture stays
views leaves 1
ren leaves 1
viewnear enters 100 130 1
renpaints enters 540 400 1
picture fades 30
& renpaints moves 280 330 50
ren: あと一筆、と思う。光は待つ。あと一筆。まだ待つ。実に{行儀|ぎょうぎ}のいい、悪魔だ。 / One more stroke, I think. It waits. One more. It's still waiting. The politest devil in the world.
picture stays
viewnear leaves 1
renpaints leaves 1
views enters 0 210 1
ren enters -330 worried 1
picture fades 30
& camera 1.2 150 125 60
: 壁は、絵でいっぱいだった。\n署名は、ひとつもない。 / The walls were covered with pictures.\nNot one was signed.
& camera 1 0 0 40
& views leaves 20
signedfight enters 210 210 20
ren sly-leans: その点、合戦はいい。勝てば終わる。終われば、署名ができる。 / Now a battle is a decent subject. Somebody wins, it's over, I sign.
quiet
signedfight leaves 20
easelback enters 60 -230 20
lid enters 0 960 1
lid moves 0 740 24
lid moves 0 880 14
& eyesopen enters 195 238 20
ren serious-points: おっと。まぶたが動いた。 / Ah-ah. That was an eyelid.
& eyesopen leaves 20
& sunwindow enters 470 200 20
& lid moves 0 960 10
: 椅子は硬く、部屋は暖かかった。 / The chair was hard. The room was warm.
& lid moves 0 680 160
ren serious: 下がっているよ。上げて。……上げたまえと、言って…… / They're sinking. Up. …Up, I said, not…
quiet
& music off 120
& curtain black50% 60
lid moves 0 560 60
ren surprised: ……待て。 / …Wait.
ren surprised-leans: 光が、行く。 / The light's going.
picture stays
ren leaves 1
easelback leaves 1
sunwindow leaves 1
lid leaves 1
curtain black20% 1
place hills_dusk
lowsun enters 420 150 1
ridge enters 0 -250 1
oldmaster enters -420 20 1
lid enters 0 860 1
picture fades 30
& lowsun moves 420 -200 110
& oldmaster moves 200 20 110
lid moves 0 700 110
picture stays
lid leaves 1
lowsun leaves 1
ridge leaves 1
oldmaster leaves 1
curtain black50% 1
place studio_day
eyelessnear enters 100 125 1
lid enters 0 800 1
renpaints enters 540 400 1
picture fades 20
& renpaints moves 366 348 20
ren: いや、待つな！　まつ毛の影。ここだ。{朱|しゅ}を、ひとつ。 / No, don't wait! The shadow of the lashes. Here. A touch of red.
quiet
renpaints moves 240 348 10
& lid moves 0 700 30
unsignednear enters 100 125 16
wait 20
eyelessnear leaves 1
& renpaints moves 540 300 40
& lid moves 0 100 80
curtain black 80
lid leaves 1
place eyelids
renpaints leaves 1
renpaints enters 540 300 1
curtain opens 50
renpaints moves 532 23 40
sound SE_015_CardSet
sealnear enters 100 125 10
renpaints moves 540 200 30
& renpaints leaves 20
wait 60
: ことり、と筆を置く音がした。 / Somewhere a brush was laid down.
quiet
curtain black 40
unsignednear leaves 1
sealnear leaves 1
place studio_day
portrait enters 180 60 1
ren enters -330 calm 1
wait 20
curtain opens 60
music HOME_hiru
: 目をさますと、絵はもう乾いていた。\n隅に、朱の署名がある。 / When you woke, the picture was dry.\nThere was a signature in the corner, in red.
ren smile-points: 題かい？　『退屈する綴り手』。よだれは、省いておいた。 / The title? "The Binder, Bored". I left out the dribble.
quiet
& ren leaves 20
camera 2 180 20 40
dribble enters 206 -34 60
wait 40
: 省いていなかった。 / He hadn't.
curtain black
