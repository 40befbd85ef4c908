# Title: いってらっしゃい / Safe Travels
# Chiyo's inn lies at the end of a night that doesn't end: nobody ever leaves. She would like to practise seeing somebody off.

number said = left + 410
number carried = offright + 150
place inn_night
music HOME_yoru
chiyo enters left calm 1
curtain opens

chiyo smile: お帰りなさい。長い夜でしたね。 / Welcome back. It was a long night.
chiyo sly: ……いまの、よかったでしょう？　もう三万回は、言っていますから。 / …Rather good, don't you think? I've said it thirty thousand times.
chiyo calm: うちは一泊、朝食つき。お勘定は、朝にいただきます。 / We do bed and breakfast. You settle up in the morning.
& table enters 330 -430 30
& trunk enters 200 -138 30
chiyo sly-points: 一号室のお客さまは、三十年前に、一泊のご予定で。お荷物も、まだ解いていらっしゃいません。 / The gentleman in room one came for a night, thirty years ago. He hasn't unpacked. It isn't worth it, he says.
& trunk leaves 20
breakfast enters 200 -134 20
chiyo calm: 朝食は、仕込みだけ。鮭を塩に、豆を水に。……それが、いつも夜食に。 / I do prepare the breakfast. Salt the salmon, soak the beans. …And then it's supper again.
& breakfast leaves 20
chiyo calm-leans: それで、綴り手さん。ひとつ、お願いが。 / Which brings me to a small favour, binder.
farewell enters said 190 20
chiyo worried-blush: 見送る練習を、させていただけません？ / Would you let me practise seeing you off?
chiyo worried: 女将ですのに、あのひとことだけ、だめなんです。どなたも、お発ちにならないので。 / An innkeeper, and it's the one thing I can't say. Nobody ever leaves, you see.
quiet
farewell leaves 20
sound SE_026_Move 50
& binderbag enters 330 -97 30
binderwaves enters 540 below 1
binderwaves moves 540 10 40
: あなたは荷物を持って、戸口に立った。 / You took your bag, and stood in the doorway.
& leaving enters said 190 20
chiyo serious: では。……いって、ら…… / Very well. …Safe… tra…
quiet
leaving leaves 6
coming enters said 190 6
chiyo smile-closed: お帰りなさい。 / Welcome back.
quiet
coming leaves 6
leaving enters said 190 6
chiyo surprised-blush: ちがいました。もう一度。いって……いって…… / No, that's the other one. Once more. Safe… safe…
quiet
leaving leaves 6
hotbath enters said 190 6
& weather mist
chiyo joy-laughs: お風呂、わいてますよ。 / The bath is hot!
: 宿に、見送りは向いていなかった。 / It wasn't a house for goodbyes.
music off 40
quiet
weather clear
& hotbath leaves 20
& binderwaves moves 540 below 30
binderbag leaves 30
chiyo calm-away
wait 20
& effect sepia 40
& chiyo leaves 40
& table leaves 40
& waiting enters 20 -70 40
father enters 430 -80 40
chiyo: ……母は、言えたんですよ。一度きり。父に。 / …My mother could say it. She said it once. To my father.
chiyo: お味噌が切れて。すぐそこまで。 / We'd run out of miso. He was only going round the corner.
quiet
& father moves 530 -60 90
father leaves 90
wait 90
& waiting leaves 40
& chiyo enters left calm-away 40
effect off 40
binderbag enters offright -60 1
bindertakes enters carried 90 1
& binderbag walks 330 40
bindertakes walks 480 40
& camera 1.4 350 0 60
wait 40
: あなたは、戸を開けた。 / You opened the door.
quiet
& binderbag walks offright 40
bindertakes walks carried 40
picture stays
chiyo leaves 1
camera 1 0 0 1
place market_night
binderbag enters 60 -130 1
bindertakes enters 210 20 1
picture fades 60
weather snow
& binderbag walks 330 90
& bindertakes walks 480 90
sound SE_026_Move 80
wait 10
chiyo enters left worried 20
chiyo: 綴り手さん！ / Binder!
quiet
wait 40
leaving enters said 190 20
chiyo serious-blush: ……いってらっしゃい！ / …Safe travels!
quiet
& binderbag moves 330 -360 20
bindertakes moves 480 -210 20
bindertakes leaves 10
binderwaves enters 540 below 1
binderwaves moves 540 10 30
wait 60
binderwaves moves 540 below 30
bindertakes enters offright -210 1
bindertakes moves 480 -210 30
& binderbag moves 330 -130 20
bindertakes moves 480 20 20
sound SE_026_Move 90
& bindertakes walks carried 90
& binderbag walks offright 90
leaving leaves 20
wait 20
chiyo leaves 30
& table enters 0 -430 20
miso enters -150 -112 20
binderoffers enters offright -190 1
& fare enters offright -130 1
& binderoffers moves 200 -190 40
fare moves 140 -130 40
& fare moves 110 -190 10
binderoffers moves offright -190 30
bindertakes enters offright 40 1
bindertakes moves 0 40 30
: 角の店で、味噌を買った。 / At the shop round the corner you bought some miso.
curtain black 30
quiet
weather clear
& miso leaves 1
& fare leaves 1
& table leaves 1
bindertakes leaves 1
place inn_night
wait 30
music HOME_yoru
curtain opens 40
chiyo enters left surprised
binderoffers enters offright -110 1
& miso enters offright 50 1
& binderoffers moves 400 -110 40
miso moves 340 50 40
: 四分で、戻った。 / You were gone for four minutes.
& coming enters said 240 20
chiyo smile-blush: お帰りなさい。 / Welcome back.
chiyo smile-closed: ……長い夜でしたね。 / …It was a long night.
curtain black 90
