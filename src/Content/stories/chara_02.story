# Title: 四で転ぶ / On Four I Fall
# Koharu teaches the binder the dance of the festival's eve, and finds out why she always trips at the same step.

shake tumble random 14 4 24
place shrine_day
weather petals
music MERRY
koharu enters 0 joy
curtain opens

koharu joy: 綴り手さん、踊りのおけいこです！　はい、右足から！ / Binder, time for your dancing lesson! Right foot first!
quiet
foot enters -260 below 1
foot moves -260 -130 24
: 左足が出た。 / Your left foot went.
koharu smile: ……はい、左足から！ / …Left foot first!
& foot moves -260 below 30
picture stays
koharu leaves 1
place CardBig_2002
picture fades 40
koharu: {宵宮|よいみや}の舞なんですよ。お祭りの前の晩に踊るんです。もう、百回め！ / It's for the eve of the festival. This will be our hundredth eve!
picture stays
place shrine_day
koharu enters 0 calm 1
picture fades 40
koharu calm: お祭り？　お祭りは、宵宮がすんだら、すぐ……。 / The festival itself? That's right after the…
koharu surprised: ……すぐ、のはず、ですよね？ / …It should be right after the eve. Shouldn't it?
koharu smile-shows: ま、まあ、おけいこです！　一、二で、花びらを受けて。三でまわって―― / A-anyway! One, two, catch a petal. Three, and turn, and—
sound SE_004_Tap
beat1 enters -540 390 6
wait 14
sound SE_004_Tap
beat2 enters -395 390 6
wait 14
koharu smile-away
sound SE_004_Tap
beat3 enters -250 390 6
wait 24
koharu surprised
wait 10
beat4 enters -105 396 4
tumbling enters 0 20 1
koharu leaves 1
wait 12
flat enters -40 16 1
tumbling leaves 1
sound SE_218_down
& screen shakes tumble
wait 60
: 四で、こはるは転んだ。 / On four, Koharu fell over.
& beat1 leaves 10
& beat2 leaves 10
& beat3 leaves 10
& beat4 leaves 10
flat leaves 10
koharu enters -260 worried-blush-sits 10
koharu worried-blush-sits: いたた……。いつも、ここなんです。千回やって、千回ここ。 / Ow… It's always here. A thousand tries, a thousand bruises.
& danced enters 170 250 20
koharu calm-sits: みんなと踊れば、平気なのに。神主さまは『気持ちの問題じゃ』って。 / It never happens when others dance along. The priest says it's all in my head.
danced leaves 10
koharu sly
& koharu walks -440 30
bindertakes enters 540 -80 20
& stepbook enters 190 130 20
koharu sly-points: そこで！　倉から、お借りしてきました。初代さまの{振付帖|ふりつけちょう}！ / So! I've borrowed this from the storehouse. The very first dancer's step book!
koharu smile-points: ほら、足あとの絵。一、二、三。……四のとこ、こすれて見えませんね。 / Look, little footprints. One, two, three… Four's all rubbed out.
quiet
sound SE_059_gacha_cardopen
& bindertakes moves 540 -10 40
stepbook moves 190 200 40
& stepsun enters 190 200 40
stepbook leaves 40
& camera 1.15 50 80 40
wait 60
: あなたは、その頁を日にかざした。\n薄い足あとが、もう二つ。 / You held the page up against the sun.\nThere were two more footprints, very faint.
& camera 1 0 0 30
koharu calm: 足が、四本……。 / Four feet…
& stepsun leaves 10
bindertakes moves offright -10 20
horsedance enters 120 230 14
koharu surprised: わたし、ずっと、馬の踊りを！？ / Have I been dancing the horse?!
quiet
horsedance leaves 14
koharu calm-shows
feet enters 396 -1200 1
feet moves 396 -520 40
: あなたは、二つの足あとの場所に立った。 / You went and stood where the other two feet were.
koharu walks -160 30
koharu worried: あっ、綴り手さん。そこ、わたしが転ぶところで……。 / Oh, not there, binder. That's where I always…
koharu calm: ……あれ。 / …Oh.
music off 40
koharu calm-closed-shows: 一、二で、花びらを受けて。三で、まわって。 / One, two, catch a petal. Three, and turn.
quiet
& feet leaves 20
sound SE_004_Tap
beat1 enters 100 360 6
wait 14
sound SE_004_Tap
beat2 enters 250 360 6
wait 14
koharu calm-away
& camera 1.2 60 60 70
sound SE_004_Tap
beat3 enters 400 360 6
wait 20
binderoffers enters offright -20 1
& binderoffers moves 210 -20 50
koharu calm-closed-leans
koharu steps 40 0 50
beat4 enters 540 360 8
wait 50
: 四で、こはるは寄りかかった。 / On four, Koharu leaned.
quiet
wait 60
koharu smile-blush-leans: ……転ぶところじゃ、なかったんですね。 / …So that's not where I fall.
& beat1 leaves 20
& beat2 leaves 20
& beat3 leaves 20
& beat4 leaves 20
camera 1 0 0 40
music MERRY
beat5 enters -500 394 10
koharu joy-laughs: では、このまま五！　五は……えっと、五って、だれか踊ったこと、あります？ / And straight on to five! Five is… um. Has anybody ever got to five?
wait 20
koharu surprised
& binderoffers leaves 8
tumbling enters -140 20 1
koharu leaves 1
wait 12
flat enters -200 16 1
tumbling leaves 1
feet enters 450 -142 1
& screen shakes tumble
sound SE_218_down
wait 20
: 五で、二人とも転んだ。 / On five you both fell over.
wait 40
curtain black
