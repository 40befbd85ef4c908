# Title: 宿帳の空欄 / Blanks in the Guest Book
# At the inn at the end of the night nobody has ever checked out. One Taro is missing, and Kotori wears the wrong shadow.

number shadow = right + -80
number wing = left + -110
number edge = right + 110
place inn_night
camera 1.2 -120 0 1
music HOME_yoru
curtain opens 60

quiet
& camera 1 0 0 90
: 夜の果ての宿は、満室だった。\n三十年前から。 / The Inn at the End of Night was full.\nIt had been full for thirty years.
chiyo enters wing smile
chiyo smile-shows: お帰りなさい。長い夜でしたね。 / Welcome back. It was a long night.
kotori enters edge smile
kotori: あの、はじめて来たんですけど……。 / Um, we've never been here before…
chiyo smile: みなさん、はじめはそうおっしゃるの。 / That's what they all say at first.
kotori smile-leans: お部屋、空いてますか？ / Do you have a room?
chiyo calm-points: 夜が明けたら、空きますよ。みなさん、{一泊}のお約束ですから。 / There'll be plenty in the morning. Everybody's booked for {one night}.
quiet
wait 40
kotori worried: ……明けませんよね？ / …But there isn't any morning.
chiyo smile: ええ。ですから、三十年、一泊ぶんのお代で。 / No, dear. So they've stayed for thirty years and paid for one night.
kotori surprised: {つぶれちゃいますよ！？} / {You'll go bankrupt!}
pickles enters 0 -180 20
chiyo joy-points: お漬物が、よく売れるんです。石切りの谷から、いい石をいただいて。 / I do well out of pickles. A smith in Quarry Vale sent me a lovely stone.
quiet
& kotori surprised
camera 1.25 0 0 50
wait 30
kotori joy: …………それは、とっても、いい石です。 / …………Yes. That's a very good stone.
& camera 1 0 0 40
pickles leaves 20
guestbook enters 0 120 20
chiyo calm: 宿帳のここ、『{お発ち}』の欄。まだ、一度も書いたことがないの。 / You see this column in the guest book? "{Departure}." I've never written in it.
chiyo worried-away: 『お帰りなさい』なら、だれより上手なんですけどね。『{いってらっしゃい}』は……言えるかしら、わたし。 / I'm very good at "welcome back". But "{safe travels}"… I wonder if I could say it.
& guestbook leaves 20
& table enters 0 -340 20
potstand enters 0 20 20
chiyo smile-points: あら、お茶が冷めない。便利な鍋敷きですこと。 / My, the tea's still hot. What a useful pot stand.
kotori surprised-leans: {綴り手さんの本です！！} / {That's the binder's book!!}
& table leaves 14
& potstand leaves 14
chiyo leaves 20
kotori walks right 20
hikaru enters offleft worried 1
hikaru walks left 14
hikaru worried-shows: たいへんだ！　タロウが、いなくなった！ / Help! Taro's gone missing!
kotori worried: まあ！　どの子ですか？ / Oh no! Which one is he?
hikaru: タロウだよ！ / Taro!
kotori worried-leans: ……ほかの子の、お名前は？ / …And what are the others called?
taros enters 0 400 30
hikaru joy-points: タロウ！　九十九匹いる！ / Taro! All ninety-nine!
kotori calm: ……みんなおなじなら、見分けが……。 / …Then how can you tell who…
quiet
& tarogap enters -300 380 40
& kotori leaves 20
camera 1.3 -290 125 60
hikaru serious: わかるよ。左から三番めを飛ぶやつ。{暗いのが、ちょっとこわいんだ}。 / 'Course I can tell. He flies third from the left. {He's a bit scared of the dark}.
quiet
wait 40
& kotori enters right serious
camera 1 0 0 40
kotori serious: ……さがしましょう。 / …We'll find him.
& tarogap leaves 30
& taros leaves 30
& kotori walks edge 30
shutter enters 430 25 30
foxshade enters shadow 30 30
jin enters centre serious
jin serious-leans: ……待て。あんた、{だれの影を着てる}。 / …Hold it. {Whose shadow are you wearing?}
kotori surprised-blush: あっ！　こ、これは、ゆらさんので……！ / Oh! That's, um, Yura's. We got mixed up.
jin serious-points: 耳がある。丈もあってない。脱げ。 / It's got ears. It's long in the leg. Take it off.
kotori worried-away: 脱げるんですか、影って。 / Does it come off?
quiet
sound SE_306_Swing
& jin steps -150 0 40
foxshade steps -150 0 40
wait 20
& foxshade leaves 20
foxhung enters 181 -180 20
wait 40
& kotori surprised
jin calm-points: 仕立屋の前ではな。 / In front of a tailor.
hikaru joy-laughs: 迅は、宿の客の影を、ただで直してんだよ！ / Jin mends everyone's here! For free!
& foxhung leaves 20
jin calm-away: ……座りっぱなしで、みんな、すり切れてる。{見てられん}。 / …They sit about for thirty years. It's all gone threadbare. {I can't stand to look at it}.
music off 40
quiet
jin calm
lights up
& kotori walks 130 30
jin walks -140 30
shutter leaves 30
doorlight enters 430 40 60
hikaru joy-points: あっ、窓の外！　タロウだ！　帰ってきた！ / Look! Out there! It's Taro! He's come home!
kotori smile-away: よかった……。まあ、ずいぶん、明るいんですね。 / Thank goodness. …My, isn't he bright.
quiet
lights up
stranger1 enters 470 0 70
: 灯りは、窓いっぱいになった。 / The light filled the window.
jin serious: おい、坊主。 / Hey. Kid.
quiet
& camera 1.2 120 20 60
hikaru surprised
wait 20
hikaru surprised: …………{タロウじゃ、ない}。 / …………{That's not Taro}.
sound SE_023_BossEncount
curtain white 20
