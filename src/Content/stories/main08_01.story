# Title: 宿帳の空欄 / Blanks in the Guest Book
# At the inn at the end of the night nobody has ever checked out. One Taro is missing, and Kotori wears the wrong shadow.

place inn_night
music HOME_yoru
curtain opens 60

: 夜の果ての宿は、満室だった。\n三十年前から。 / The Inn at the End of Night was full.\nIt had been full for thirty years.
chiyo enters left smile
chiyo: お帰りなさい。長い夜でしたね。 / Welcome back. It was a long night.
kotori enters right smile
kotori: あの、はじめて来たんですけど……。 / Um, we've never been here before…
chiyo: みなさん、はじめはそうおっしゃるの。 / That's what they all say at first.
kotori: お部屋、空いてますか？ / Do you have a room?
chiyo calm: 夜が明けたら、空きますよ。みなさん、{一泊}のお約束ですから。 / There'll be plenty in the morning. Everybody's booked for {one night}.
quiet
wait 40
kotori worried: ……明けませんよね？ / …But there isn't any morning.
chiyo smile: ええ。ですから、三十年、一泊ぶんのお代で。 / No, dear. So they've stayed for thirty years and paid for one night.
kotori surprised: {つぶれちゃいますよ！？} / {You'll go bankrupt!}
chiyo: お漬物が、よく売れるんです。石切りの谷から、いい石をいただいて。 / I do well out of pickles. A smith in Quarry Vale sent me a lovely stone.
kotori joy: …………それは、とっても、いい石です。 / …………Yes. That's a very good stone.
chiyo calm: 宿帳のここ、『{お発ち}』の欄。まだ、一度も書いたことがないの。 / You see this column in the guest book? "{Departure}." I've never written in it.
chiyo worried: 『お帰りなさい』なら、だれより上手なんですけどね。『{いってらっしゃい}』は……言えるかしら、わたし。 / I'm very good at "welcome back". But "{safe travels}"… I wonder if I could say it.
chiyo smile: あら、お茶が冷めない。便利な鍋敷きですこと。 / My, the tea's still hot. What a useful pot stand.
kotori surprised: {綴り手さんの本です！！} / {That's the binder's book!!}
chiyo leaves 20
hikaru enters left worried 8
hikaru: たいへんだ！　タロウが、いなくなった！ / Help! Taro's gone missing!
kotori worried: まあ！　どの子ですか？ / Oh no! Which one is he?
hikaru: タロウだよ！ / Taro!
kotori: ……ほかの子の、お名前は？ / …And what are the others called?
hikaru: タロウ！　九十九匹いる！ / Taro! All ninety-nine!
kotori calm: ……みんなおなじなら、見分けが……。 / …Then how can you tell who…
hikaru serious: わかるよ。左から三番めを飛ぶやつ。{暗いのが、ちょっとこわいんだ}。 / 'Course I can tell. He flies third from the left. {He's a bit scared of the dark}.
quiet
wait 40
kotori serious: ……さがしましょう。 / …We'll find him.
jin enters centre serious
jin: ……待て。あんた、{だれの影を着てる}。 / …Hold it. {Whose shadow are you wearing?}
kotori surprised-blush: あっ！　こ、これは、ゆらさんので……！ / Oh! That's, um, Yura's. We got mixed up.
jin: 耳がある。丈もあってない。脱げ。 / It's got ears. It's long in the leg. Take it off.
kotori worried: 脱げるんですか、影って。 / Does it come off?
jin: 仕立屋の前ではな。 / In front of a tailor.
hikaru smile: 迅は、宿の客の影を、ただで直してんだよ！ / Jin mends everyone's here! For free!
jin calm: ……座りっぱなしで、みんな、すり切れてる。{見てられん}。 / …They sit about for thirty years. It's all gone threadbare. {I can't stand to look at it}.
music off 40
quiet
wait 20
curtain white30% 60
hikaru joy: あっ、窓の外！　タロウだ！　帰ってきた！ / Look! Out there! It's Taro! He's come home!
curtain white50% 60
kotori smile: よかった……。まあ、ずいぶん、明るいんですね。 / Thank goodness. …My, isn't he bright.
curtain white70% 60
: 灯りは、窓いっぱいになった。 / The light filled the window.
jin serious: おい、坊主。 / Hey. Kid.
hikaru surprised: …………{タロウじゃ、ない}。 / …………{That's not Taro}.
sound SE_023_BossEncount
curtain white 20
