# Title: にじみの飼いかた / How to Keep a Blot
# Suzu hides something in her bell, and it eats letters.

place shrine_day
music MERRY
weather petals
signboard enters centre 170 1
curtain opens 60

kotori enters right serious
kotori serious-leans: すずさん。鐘つき堂の看板から、『つ』が消えました。 / Suzu. The bell tower's sign has lost its "w".
suzu enters left calm-closed
suzu: 知りません。 / I know nothing about it.
kotori serious: きのうは、『き』でした。 / Yesterday it was the "b".
suzu calm-away: 知りません。 / I know nothing about that either.
quiet
signboard leaves 20
sound SE_004_Tap
wait 30
: 鈴の中から、げっぷが聞こえた。 / There was a burp from inside her bell.
kotori surprised: す、すずさん！？　それは、にじみでは！？ / Suzu?! Is that a blot?!
spotbell enters -20 70 20
suzu serious: ちがいます。『ぽち』です。 / It is not. It's "Spot".
kotori worried: だめです！　にじみは、名前も約束も、みんな食べてしまうんですよ！ / You can't! Blots eat names and promises and everything!
suzu worried: でも、泣いていました。おなかがすいた、と。 / But it was crying. It was hungry.
suzu calm: ぽちは、なんにも入っていないんです。ですから、わたしの時間を、わけました。 / There is nothing inside Spot at all. So I gave it some of my time.
kotori surprised: ……時間？ / …Your time?
suzu smile-sleeps: お昼寝の時間です。はんぶん。 / Half my nap.
music off 40
& camera 1.25 0 40 80
wait 50
: 鈴の中で、小さな染みが丸くなって眠っていた。\n少しだけ、色がうすい。 / Inside the bell a small stain lay curled up, asleep.\nIt had turned a little paler.
kotori calm-leans: ……食べて、いませんね。 / …It isn't eating anything.
suzu calm-closed: おなかが、いっぱいなんです。 / It's full.
music STORY
& camera 1 0 0 60
kotori worried-shows: 台帳に、なんて書けばいいんでしょう。にじみは『退治する』の欄しか……。 / What do I put in the ledger? For blots there's only the column "defeated"…
suzu calm: 『お昼寝中』です。 / "Having a nap."
quiet
wait 30
kotori smile: ……新しい欄を、作りますね。 / …I'll add a column.
kotori serious-points: でも、看板の字は返していただきます。 / But I want that sign's letters back.
suzu worried-leans: ぽち。ぺっ、しなさい。 / Spot. Spit it out, please.
& spotbell moves -20 -110 20
signboard enters centre 235 20
sound SE_008_GetItem
bite enters -20 -130 1
bite moves centre 225 24
& bite leaves 6
signwhole enters centre 235 6
: ぺっ。 / Ptooey.
music off 60
curtain white 60
