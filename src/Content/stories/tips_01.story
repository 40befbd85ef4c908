# Title: ことりの朝 / Kotori's Morning
# Where it is always noon, somebody has to decide that it is morning.

place room_day
music HOME_hiru
curtain opens 60

: 朝凪に、朝はない。ずっと昼だ。\nだから書庫では、ことりが決める。 / Asanagi has no morning. It is always noon.\nSo in the archive, Kotori decides.
sound SE_026_Move
kotori enters centre joy 30
kotori joy-laughs: 朝です！ / Morning!
& kotori walks -430 30
bedding enters 220 -150 30
kotori smile: おはようございます、綴り手さん。ただいま、押し入れから出てまいりました。 / Good morning, binder. I have just come out of the cupboard.
kotori smile-points: 夜は、あそこにしまってあるんです。ふとん一組ぶん。 / That's where I keep the night. There's enough for one futon.
bedding leaves 20
haru enters 380 smile
haru joy: よう、昼めし食いに行こうぜ！ / Hey! Lunch?
kotori serious: 朝ごはんです。 / Breakfast.
haru surprised: いや、昼だろ。腹が昼だ。 / No, lunch. My stomach says so.
& sill enters -430 0 40
kotori serious-points: 書庫では朝です。敷居をまたいだ方には、朝になっていただきます。 / In here it's morning. Whoever crosses that threshold has to be morning too.
quiet
wait 30
haru sly: 昼。 / Lunch.
haru walks 20 30
haru worried: ……朝。 / …Breakfast.
haru surprised: おお、ほんとだ！　なんか、パンの気分になった！ / Oh, it works! Suddenly I fancy eggs!
kotori joy: でしょう！ / See?
haru smile-points: じゃあさ、おれは昼めし、ことりは朝めしで、敷居に座って食えばいいんじゃねえか？ / Then let's sit on the threshold. Lunch for me, breakfast for you.
kotori surprised: ……その手が、ありましたか。 / …I never thought of that.
wipe out
camera 1.1 0 30 1
kotori smile-sits
kotori enters -260 smile-sits 1
haru enters 320 smile-sits 1
skewers enters 30 -90 1
wipe in
: 団子は、朝にも昼にもよく合った。 / Dumplings went well with both.
kotori calm-sits: わたし、いつか見てみたいんです。だれも決めないのに来る、朝。 / I'd like to see one some day, you know. A morning that comes without being told.
haru smile-closed-sits: そりゃあ、寝坊できねえな。 / You'd have to get up for that.
skewers leaves 20
register enters 30 60 30
: その日の台帳。\n『朝、一点。押し入れにて発見。少々しわあり』 / Entered in the ledger that day:\n"Morning, one. Found in cupboard. Slightly creased."
music off 60
curtain white 60
