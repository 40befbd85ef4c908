# Title: 四で転ぶ / On Four I Fall
# Koharu teaches the binder the dance of the festival's eve, and finds out why she always trips at the same step.

shake tumble random 14 4 24
shake trot up 26 16 70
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
quiet
koharu smile-away
wait 24
koharu surprised
& koharu steps 0 -560 14
sound SE_218_down
& screen shakes tumble
wait 40
: 四で、こはるは転んだ。 / On four, Koharu fell over.
koharu worried-blush-sits
& koharu steps 0 560 30
koharu worried-blush-sits: いたた……。いつも、ここなんです。千回やって、千回ここ。 / Ow… It's always here. A thousand tries, a thousand bruises.
koharu calm-sits: みんなと踊れば、平気なのに。神主さまは『気持ちの問題じゃ』って。 / It never happens when others dance along. The priest says it's all in my head.
koharu sly
& koharu walks -400 30
& stepbook enters 190 40 20
koharu sly-points: そこで！　倉から、お借りしてきました。初代さまの{振付帖|ふりつけちょう}！ / So! I've borrowed this from the storehouse. The very first dancer's step book!
koharu smile-points: ほら、足あとの絵。一、二、三。……四のとこ、こすれて見えませんね。 / Look, little footprints. One, two, three… Four's all rubbed out.
quiet
sound SE_059_gacha_cardopen
bindertakes enters offright 40 1
bindertakes moves 540 40 24
& bindertakes moves 540 190 40
stepbook moves 250 200 40
& stepsun enters 250 200 40
stepbook leaves 40
: あなたは、その頁を日にかざした。\n薄い足あとが、もう二つ。 / You held the page up against the sun.\nThere were two more footprints, very faint.
koharu calm: 足が、四本……。 / Four feet…
& stepsun leaves 10
& bindertakes leaves 10
horse enters 200 -40 10
& horse shakes trot
koharu surprised: わたし、ずっと、馬の踊りを！？ / Have I been dancing the horse?!
quiet
horse moves offright -40 50
koharu walks -160 30
& stepsun enters 250 200 30
feet enters 396 -1200 1
feet moves 396 -520 40
: あなたは、二つの足あとの場所に立った。 / You went and stood where the other two feet were.
& stepsun leaves 20
koharu worried: あっ、綴り手さん。そこ、わたしが転ぶところで……。 / Oh, not there, binder. That's where I always…
koharu calm: ……あれ。 / …Oh.
music off 40
koharu calm-closed-shows: 一、二で、花びらを受けて。三で、まわって。 / One, two, catch a petal. Three, and turn.
quiet
koharu calm-away
& camera 1.2 60 60 70
& feet leaves 20
wait 30
binderoffers enters offright -20 1
& binderoffers moves 210 -20 50
koharu calm-closed-leans
koharu steps 40 0 50
wait 50
: 四で、こはるは寄りかかった。 / On four, Koharu leaned.
quiet
wait 60
koharu smile-blush-leans: ……転ぶところじゃ、なかったんですね。 / …So that's not where I fall.
camera 1 0 0 40
music MERRY
koharu joy-laughs: では、このまま五！　五は……えっと、五って、だれか踊ったこと、あります？ / And straight on to five! Five is… um. Has anybody ever got to five?
quiet
wait 20
koharu surprised
& screen shakes tumble
& binderoffers leaves 8
& camera 1.9 60 250 22
koharu steps 0 -900 16
sound SE_218_down
sandal enters -60 -160 1
& sandal moves 130 360 60
: 五で、二人とも転んだ。 / On five you both fell over.
quiet
sandal moves 220 -700 26
curtain black
