# Title: 最初の札 / The First Card
# The tea house has its name again, Haru gives a memory away, and somebody watches.

number near = left + 230
number beside = right + -250
place teahouse_day
teasign enters 0 172 1
teaname enters 46 172 1
tealetter enters -150 -200 1
haru enters left surprised
music MERRY
curtain opens 60

quiet
sound SE_015_CardSet
tealetter moves -150 172 24
haru joy-points: 思い出した！　『かもめ茶屋』だ！ / I remember! "The Seagull"! That's its name!
& dumplings enters near -70 14
& tea enters 30 -150 14
haru joy-laughs: 団子は三文、お茶はただ。おかみさんの小言もただ！ / Dumplings for three mon, tea for free. The landlady's scolding: also free!
quiet
& dumplings leaves 14
& tea leaves 14
kotori enters right joy
kotori smile: お見事でした、綴り手さん。にじみが吐き出した字は、書庫で洗っておきますね。 / Well done, binder. I'll wash the letters that the blots spat out.
letter1 enters beside 10 16
kotori worried-leans: ……ひとつ、あまりました。どこの字でしょう。 / …There's one left over. Now where does that go?
& letter1 leaves 20
haru calm-sits: なあ。思い出を札にすると、おれは忘れちまうのか？ / Say. If you bind a memory of mine into a card, do I lose it?
kotori smile: いいえ。忘れても大丈夫になる、だけです。 / No. It only becomes safe to forget.
haru walks -20 24
bindertakes enters offleft 40 1
bindertakes turns
& bindertakes moves -400 40 30
haru smile-gives: なら、やるよ。いちばんいいやつ。 / Then have one. My best.
music off 30
quiet
& haru leaves 30
& bindertakes leaves 30
kotori leaves 30
picture stays
teasign leaves 1
teaname leaves 1
tealetter leaves 1
effect sepia 1
place pier_memory
harugrandpa enters 330 -150 1
picture fades 50
& sunwish enters -400 210 50
& camera 1.12 60 0 150
: 『大きくなったら、じいちゃんの船で夕日を見せてやる』\nだれも夕日を知らない港で、六つの子が言った。 / "When I'm big, I'll take you out to see the sunset, Grandpa."\nSo said a boy of six, in a harbour where nobody had ever seen one.
quiet
flash
sunwish leaves 1
harugrandpa leaves 1
camera 1 0 0 1
effect off 30
place CardBig_1001 fades
wait 70
picture stays
place harbour_day
landingstage enters 0 -410 1
picture fades 60
music HOME_hiru
sound SE_059_gacha_cardopen
& haruscard enters -400 110 20
binderoffers enters offleft -70 1
binderoffers turns
binderoffers moves -470 -70 20
kotori enters right joy
kotori joy-laughs: 綴れました！　あなたの、最初の一枚です！ / It's bound! Your very first card!
& binderoffers leaves 14
& mioscard enters -140 110 20
suzuscard enters 100 110 20
kotori smile: 見張りの{澪|みお}さんと、鐘つき番のすずちゃんからも、一枚ずつお預かりしています。 / And here is one each from Mio, our lookout, and from Suzu, who rings the bell.
& suzuscard moves 100 40 150
kotori smile-leans: 澪さんは『{渡りに舟}です』と。すずちゃんは、お返事のとちゅうで寝ました。 / Mio says she is {"on board"}. Suzu fell asleep halfway through her answer.
quiet
& haruscard leaves 20
& mioscard leaves 20
& suzuscard leaves 20
& kotori leaves 20
place quay_day fades
harugrandpa enters 120 -110 1
haru enters left smile
haru sly-points: じいちゃん、まだ待ってるんだぜ。せっかちなくせに。 / Grandpa's still waiting, you know. And he hates waiting.
quiet
& harugrandpa leaves 20
haru leaves 20
kotori enters right calm
kotori calm-shows: ……綴り手さん。あの一行のこと、書庫の台帳には『あとで』と書いておきます。 / …Binder. About that line in your book: I'll file it under "later".
quiet
& firstline enters -270 170 20
binderwrites enters offright 70 1
binderwrites moves 20 70 30
& signature enters -130 -110 40
binderwrites moves 120 70 40
binderwrites moves offright 70 24
kotori worried-leans: だって、あれ……さっきの署名と、同じ字なんです。 / Because, you see… it's in the same hand as your signature.
quiet
music off 60
picture stays
firstline leaves 1
signature leaves 1
kotori leaves 1
place town_twilight
picture fades 60
weather embers
rei enters 0 serious-away 60
& camera 1.15 120 60 90
stranger: 空がまわれば、朝凪の昼も終わる。夕暮れを知らない子が、夕暮れに泣く。 / If the sky turns, Asanagi's noon ends too. Children who have never seen dusk will cry when it comes.
rei serious
stranger: それでも綴るか。……また。 / And still you bind. …Again.
rei leaves 30
curtain black 60
