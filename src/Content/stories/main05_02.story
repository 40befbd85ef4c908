# Title: 渡りきった人 / The One Who Got Across
# Kei comes back with a hundred letters that were never delivered. Their sender turns up, and can't decide.

shake boom random 18 5 30
number holds = left + -180
number held = left + 406
number reader = right + 70
number read = right + -390
place bridges_twilight
eighth enters -360 -10 1
homeblue enters -290 114 1
homeorange enters -190 97 1
homegreen enters -90 64 1
homebarber enters 10 54 1
camera 1.4 0 10 1
music HOME_yuu
curtain opens 60

quiet
& homebarber moves 110 -36 40
& homegreen moves 10 17 40
& homeorange moves -90 64 40
homeblue moves -190 97 40
& homebarber moves 210 -15 40
& homegreen moves 110 -73 40
& homeorange moves 10 17 40
homeblue moves -90 64 40
& homebarber moves 310 -10 40
& homegreen moves 210 -52 40
& homeorange moves 110 -73 40
homeblue moves 10 17 40
& homebarber moves 410 -20 40
& homegreen moves 310 -47 40
& homeorange moves 210 -52 40
homeblue moves 110 -73 40
eighth leaves 60
: 八つめの橋が消えて、みんな帰ってきた。 / The eighth bridge was gone, and everybody came back.
picture stays
camera 1 0 0 1
homeblue leaves 1
homeorange leaves 1
homegreen leaves 1
homebarber leaves 1
landingstage enters 0 -410 1
halfmayor enters 0 -38 1
picture fades 40
barber enters offright -18 1
barber moves 240 -18 50
: 床屋は、はさみを開いたまま、\n町長のつづきにとりかかった。 / The barber had his scissors still open,\nand went on with the mayor.
quiet
barber steps -40 0 20
sound SE_302_HitBlow
neat enters 0 -38 10
& halfmayor leaves 10
wait 70
& barber leaves 20
neat leaves 20
botan enters left smile
kotori enters right smile
keigap enters 0 110 30
kotori worried: あとは、景さんだけですね。 / That leaves only Kei.
quiet
wait 50
& keigap leaves 20
ayame enters centre worried
ayame worried-shows: ……うたって、みます。 / …I'll try singing.
quiet
& botan leaves 20
& kotori leaves 20
place town_twilight fades
ayame calm-closed-shows
hersong enters 180 170 14
hersong moves 330 420 60
hersong leaves 14
picture stays
ayame leaves 1
place span_twilight
weather mist
kei enters 200 worried-away 1
mail enters 480 -330 1
lights up 1
picture fades 60
wait 30
hersong enters offleft 420 1
hersong moves -100 260 90
kei surprised
wait 50
kei smile-closed
wait 40
whistle enters 20 200 20
& hersong leaves 30
whistle moves -330 420 60
whistle leaves 20
picture stays
kei leaves 1
mail leaves 1
weather clear
place town_twilight
ayame enters centre calm-closed 1
lights up 1
picture fades 60
whistle enters 320 360 20
: 一番。\n屋根の上から、へたな口笛が返ってきた。 / The first verse.\nFrom the rooftops came a really terrible whistle.
quiet
& whistle leaves 40
ayame joy-blush
wait 50
ayame calm
botan enters offleft joy 1
& botan walks -300 20
botan joy: 景だーっ！！ / KEEEI!!
sound SE_306_Swing
kei enters offright calm 1
kei steps 0 900 1
kei walks right 14
kei: ……届けに来た。 / …Delivery.
& botan leaves 20
ayame calm-away: お礼は、言いませんよ。 / I am not going to thank you.
kei: 助かる。 / Good.
ayame: 心配も、していませんでした。 / Nor did I worry.
kei: ……七番。半音、低かった。 / …Seventh verse. You were flat.
ayame surprised-blush: {聞こえてたんですか！？} / {You could hear me?!}
kei calm-closed: 最後まで。 / To the end.
quiet
lights up
wait 50
ayame smile-closed
wait 30
ayame leaves 40
& kei walks left 40
kotori enters right smile
mail enters 0 -210 20
kei calm: 書庫の。橋の上に、これが積んであった。 / Archive. These were piled up on the bridge.
botan enters centre surprised
botan surprised-leans: お手紙！　いち、に……{百通}もある！ / Letters! One, two… there's {a hundred}!
quiet
picture stays
kei leaves 1
botan leaves 1
mail leaves 1
addressed enters -110 110 1
kotori enters reader surprised 1
bindertakes enters holds -120 1
bindertakes turns
picture fades 40
kotori surprised-leans: 宛名が、ぜんぶおなじです。『天文台　{ネム様}』……！ / They're all to the same person. "{Nemu}, The Observatory"…!
kei: 年に一通。ぜんぶ、戻されてる。 / One a year. All returned.
quiet
sound SE_302_HitBlow
returned enters 90 20 4
wait 60
kotori worried: はんこが押してあります。『受取人、{就寝中}。のちほど再配達します』 / They've been stamped. "Addressee {asleep}. We will try again later."
quiet
picture stays
addressed leaves 1
returned leaves 1
bindertakes turns
bindertakes leaves 1
kei enters left calm 1
botan enters centre worried 1
kotori enters right worried 1
mail enters 0 -210 1
picture fades 40
botan worried: 百年、ずーっと？　おトイレは？ / For a hundred years? What if she has to pee?
quiet
picture stays
kei leaves 1
botan leaves 1
mail leaves 1
alike enters -110 70 1
picture fades 40
kotori calm: ……たいせつな疑問ですが、『あとで』にします。差出人は……{玲}、さん。……隊長さんと、おなじお名前？　でも、百年前から。 / …A fair point. I'll file it under "later". The sender is… "{Rei}". Like the captain? But these go back a hundred years.
kei calm: いちばん新しいのは、葉書だ。葉書なら、読んでいい。 / The latest is a postcard. You may read a postcard.
music off 60
quiet
picture stays
alike leaves 1
kotori leaves 1
postcard enters 0 80 1
bindertakes enters holds -150 1
bindertakes turns
picture fades 40
wait 90
: 『つづきの本は、まだ開いていません。\n{先に読んだりしないから}。　玲』 / "I still have the second book.\n{I haven't read ahead}. Rei."
quiet
wait 70
picture stays
postcard leaves 1
bindertakes turns
bindertakes leaves 1
kei enters left calm 1
botan enters centre calm 1
kotori enters right calm 1
mail enters 0 -210 1
picture fades 40
botan calm: ……なんで、自分で持っていかないの？ / …Why doesn't she just take it to her?
quiet
lights up
& kotori worried
wait 50
kei calm-away: ……届けるのが、こわい手紙もある。 / …Some letters are hard to deliver.
music HOME_yuu
wordread enters read 350 16
kotori smile-leans: あ、束のあいだに、字がはさまってました。『{あ}』。ま、た、あ、し、た、{あ}。 / Oh! There's a letter among the letters. An "{R}". T, O, M, O, R, {R}…
botan surprised: 『{また足したあ}』！？　なんで火薬のこと、知ってるの！？ / TOMORRRRR! It's {growling}!
kotori surprised: ……足したんですか！？ / …I don't think it's—
botan sly-shows: ちょっとだけ！　せーの―― / TOMORRRRRRRR— and…
sound SE_305_HitHeavy
& wordread leaves 1
& boom enters 0 120 3
& screen shakes boom
curtain white 6
smoke enters 0 340 1
soot enters 8 90 1
boom leaves 1
curtain opens 40
: {どーん}。 / {BOOM.}
& smoke steps 0 40 90
botan surprised: ……まゆ毛、ある？ / …Have I still got eyebrows?
kotori worried-leans: ……ひとつ、あります。 / …You've got one.
& smoke leaves 60
& soot leaves 20
& botan leaves 20
kotori leaves 20
music off 60
quiet
& kei leaves 20
& mail leaves 20
place quay_twilight fades
kei enters left calm
mail enters 60 -230 20
rei enters right calm-away 50
quiet
wait 40
rei worried
reiwrites enters 10 295 30
wait 110
reiwrites leaves 30
kei: ……差出人だな。 / …You're the sender.
rei serious: なぜ、そう思う。 / What makes you think so?
kei calm-shows: 隊の通行証。百通と、おなじ字だ。 / You sign my passes. It's the same hand. A hundred times.
quiet
lights up
rei calm
wait 50
kei calm-points
unopened enters held 84 14
giveback enters 0 310 20
kei calm-points: 決まりだ。返すか―― / It's the rule. Return them…
quiet
& rei worried
lights up
givenemu enters 0 310 20
giveback leaves 1
kei calm-points: ――届けるか。 / …or deliver them?
quiet
lights up
wait 90
givenemu leaves 20
& rei worried-leans
rei steps -70 0 60
wait 60
rei worried-closed
rei steps 70 0 40
wait 20
rei worried-away: ……{あとで}、決める。 / …I'll decide {later}.
quiet
rei leaves 60
lights up
& unopened leaves 14
kei calm-shows
wait 40
kei calm-closed-shows: ……『のちほど再配達』、か。 / …"We will try again", then.
curtain black 90
