# Title: 名前を書かない灯籠 / A Lantern without a Name
# Lantern Drift: the man who knows every name on his street leaves his own lantern blank.

number sleeve = left + 40
number downstream = right + -220
place bridges_twilight
landingstage enters 0 -410 1
music SORROW
weather fireflies
lanterns enters centre -105 1
& lanterns steps 420 0 2400
curtain opens 90

: 灯籠流し。会えない人の名を書いて、川にあずける。 / Lantern Drift. You write down whom you miss, and leave the rest to the river.
haruomi enters right smile
haruomi smile-gives: はい、次の方。ああ、豆腐屋のご隠居だね。『ウメ』と『トメ』。字は、こう。 / Next, please. Ah, the old tofu maker. "Ume" and "Tome". It's written like this.
ayame enters left smile 40
ayame: 晴臣さん、名簿も見ないで。いったい何人おぼえてるんです？ / Not even a list! How many names do you know, Haruomi?
haruomi joy-closed: この通りなら、全員さ。猫も入れてね。 / On this street? Everyone. Cats included.
quiet
lanterns leaves 20
noname enters 20 -100 30
ayame sly-points: じゃあ、そこの一つは？　まっ白ですよ。 / Then whose is that one? It's blank.
quiet
lights up
haruomi calm
wait 40
haruomi calm: ……これは、うちのだ。 / …That one's mine.
ayame worried: まさか、にじみに……？ / Don't say the blots…?
haruomi smile: いやいや。忘れるものか。ただ、書こうとすると、どうも他人行儀でね。 / No, no. As if I could forget. Only, when I write it down, it looks like somebody else.
haruomi worried-away: 五十年、名前で呼べなかったんだ。呼べるようになったのは、ひとりで灯りをつけるようになってからでね。 / In fifty years I never once called her by it. I only learned to when I had her lamp to light.
ayame surprised-leans: 五十年！？　じゃあ、なんて？ / Fifty years?! What did you call her?
haruomi worried-blush: ……『おい』。 / …"Oi."
quiet
wait 50
ayame serious: 晴臣さん。 / Haruomi.
haruomi worried-closed: 面目ない。 / I know.
ayame calm: それで、奥さんは？ / And what did she say?
haruomi calm-shows: 『はい』と。毎日、灯りをつける時間に。おい。はい。それで、みんな足りた。 / "Yes, dear." Every day, at lamp time. Oi. Yes, dear. It covered everything.
music off 60
quiet
wait 20
& camera 1.12 60 0 80
ayame calm: ……なら、そう書けばいいんです。 / …Then write that.
quiet
lights up
oi enters 20 -100 60
noname leaves 1
: 老人は筆をとり、少し笑って、二文字だけ書いた。 / The old man took the brush, laughed a little, and wrote two letters.
music STORY
quiet
& ayame leaves 30
& haruomi calm-away
& camera 1 0 0 60
lanterns enters -300 -105 40
& lanterns steps 500 0 900
& oi moves downstream -60 420
: 『おい』は、ほかの名前にまじって、ゆっくり下っていった。 / "Oi" drifted off among all the other names.
haruomi calm: 返事は、ないねえ。 / No answer, eh.
& oi leaves 60
haruomi smile: 当たり前だ。さあ、次の方―― / Well, naturally. Next, pl—
quiet
sound SE_026_Move
yesdear enters offleft -90 1
yesdear moves -40 -100 150
: 川上から、灯籠がもうひとつ流れてきた。\n墨の乾ききらない字で、『はい』。 / One more lantern came down the river, the ink still wet.\n"Yes, dear."
haruomi surprised
quiet
wait 50
ayame enters left calm 40
inkspots enters sleeve -80 10
haruomi calm-closed: ……あやめさん。 / …Ayame.
ayame surprised: はい？　いえ、ちがいます！　返事じゃなくて！ / Yes, d— I mean, yes? What?
& camera 1.4 -270 20 50
haruomi smile-closed: 袖に、墨がついてるよ。 / There's ink on your sleeve.
quiet
lights up
camera 1 0 0 40
inkspots leaves 10
& ayame surprised-blush-away
wait 40
music off 90
curtain black 90
