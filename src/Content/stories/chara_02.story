# Title: 四で転ぶ / On Four I Fall
# Koharu teaches the binder the dance of the festival's eve, and finds out why she always trips at the same step.

shake tumble random 14 4 24
place shrine_day
weather petals
music MERRY
curtain opens

koharu enters centre joy
koharu: 綴り手さん、踊りのおけいこです！　はい、右足から！ / Binder, time for your dancing lesson! Right foot first!
: 左足が出た。 / Your left foot went.
koharu smile: ……はい、左足から！ / …Left foot first!
koharu joy: {宵宮|よいみや}の舞なんですよ。お祭りの前の晩に踊るんです。もう、百回め！ / It's for the eve of the festival. This will be our hundredth eve!
koharu calm: お祭り？　お祭りは、宵宮がすんだら、すぐ……。 / The festival itself? That's right after the…
koharu surprised: ……すぐ、のはず、ですよね？ / …It should be right after the eve. Shouldn't it?
koharu smile: ま、まあ、おけいこです！　一、二で、花びらを受けて。三でまわって―― / A-anyway! One, two, catch a petal. Three, and turn, and—
quiet
koharu surprised
& koharu steps 0 -560 14
sound SE_218_down
wait 40
: 四で、こはるは転んだ。 / On four, Koharu fell over.
koharu worried-blush
koharu steps 0 560 40
koharu worried-blush: いたた……。いつも、ここなんです。千回やって、千回ここ。 / Ow… It's always here. A thousand tries, a thousand bruises.
koharu calm: みんなと踊れば、平気なのに。神主さまは『気持ちの問題じゃ』って。 / It never happens when others dance along. The priest says it's all in my head.
koharu sly: そこで！　倉から、お借りしてきました。初代さまの{振付帖|ふりつけちょう}！ / So! I've borrowed this from the storehouse. The very first dancer's step book!
koharu smile: ほら、足あとの絵。一、二、三。……四のとこ、こすれて見えませんね。 / Look, little footprints. One, two, three… Four's all rubbed out.
quiet
sound SE_059_gacha_cardopen
wait 20
: あなたは、その頁を日にかざした。\n薄い足あとが、もう二つ。 / You held the page up against the sun.\nThere were two more footprints, very faint.
koharu calm: 足が、四本……。 / Four feet…
koharu surprised: わたし、ずっと、馬の踊りを！？ / Have I been dancing the horse?!
quiet
wait 30
: あなたは、二つの足あとの場所に立った。 / You went and stood where the other two feet were.
koharu worried: あっ、綴り手さん。そこ、わたしが転ぶところで……。 / Oh, not there, binder. That's where I always…
koharu calm: ……あれ。 / …Oh.
music off 40
koharu calm-closed: 一、二で、花びらを受けて。三で、まわって。 / One, two, catch a petal. Three, and turn.
quiet
& camera 1.2 60 60 70
koharu steps 90 0 50
wait 50
: 四で、こはるは寄りかかった。 / On four, Koharu leaned.
quiet
wait 60
koharu smile-blush: ……転ぶところじゃ、なかったんですね。 / …So that's not where I fall.
camera 1 0 0 40
music MERRY
koharu joy: では、このまま五！　五は……えっと、五って、だれか踊ったこと、あります？ / And straight on to five! Five is… um. Has anybody ever got to five?
quiet
wait 20
koharu surprised
& screen shakes tumble
& camera 1.9 60 250 22
koharu steps 0 -900 16
sound SE_218_down
wait 60
: 五で、二人とも転んだ。 / On five you both fell over.
curtain black
