# Title: 退屈する綴り手 / The Binder, Bored
# Ren paints the binder's portrait. The light of Asanagi never leaves, so he has never finished a picture; the model's eyes do what the sun won't.

place room_day
music HOME_hiru
ren enters -260 sly
curtain opens

ren: 動かないでくれたまえ。……いや、息はしていい。 / Don't move. …No, do breathe.
ren smile: 光栄に思いたまえよ。私が{合戦|かっせん}以外を描くのは、じつに三年ぶりだ。 / You may feel honoured. It's three years since I painted anything but a battle.
: 椅子は、硬かった。 / The chair was hard.
ren serious: ふむ、その鼻。なんの特徴もない。すばらしい。だれもがまちがえる鼻だ。 / Hm. That nose. No character whatsoever. Marvellous. Anyone can paint a nose with character.
ren calm: 昔の絵描きは、走ったそうだ。光が逃げるのでね。 / The old masters had to run, I'm told. Their light used to leave.
ren smile: 朝凪の光は、逃げない。いつ見ても、そこで待っている。夢のようだろう？ / Ours doesn't. Whenever I look, there it is, waiting. A painter's dream.
quiet
wait 30
ren worried: ……だから、終わらないのだよ。 / …That's why I never finish.
ren: あと一筆、と思う。光は待つ。あと一筆。まだ待つ。実に{行儀|ぎょうぎ}のいい、悪魔だ。 / One more stroke, I think. It waits. One more. It's still waiting. The politest devil in the world.
: 壁は、絵でいっぱいだった。\n署名は、ひとつもない。 / The walls were covered with pictures.\nNot one was signed.
ren sly: その点、合戦はいい。勝てば終わる。終われば、署名ができる。 / Now a battle is a decent subject. Somebody wins, it's over, I sign.
ren serious: おっと。まぶたが動いた。 / Ah-ah. That was an eyelid.
: 椅子は硬く、部屋は暖かかった。 / The chair was hard. The room was warm.
ren: 下がっているよ。上げて。……上げたまえと、言って…… / They're sinking. Up. …Up, I said, not…
& music off 120
curtain black50% 110
ren surprised: ……待て。 / …Wait.
ren: 光が、行く。 / The light's going.
ren serious: いや、待つな！　まつ毛の影。ここだ。{朱|しゅ}を、ひとつ。 / No, don't wait! The shadow of the lashes. Here. A touch of red.
curtain black 80
quiet
wait 80
sound SE_015_CardSet
wait 50
: ことり、と筆を置く音がした。 / Somewhere a brush was laid down.
quiet
ren calm
wait 60
curtain opens 60
music HOME_hiru
: 目をさますと、絵はもう乾いていた。\n隅に、朱の署名がある。 / When you woke, the picture was dry.\nThere was a signature in the corner, in red.
ren smile: 題かい？　『退屈する綴り手』。よだれは、省いておいた。 / The title? "The Binder, Bored". I left out the dribble.
: 省いていなかった。 / He hadn't.
curtain black
