# Title: 最初の札 / The First Card
# The tea house has its name again, Haru gives a memory away, and somebody watches.

place harbour_day
music MERRY
curtain opens 60

kotori enters right joy
haru enters left smile
haru: 思い出した！　『かもめ茶屋』だ！ / I remember! "The Seagull"! That's its name!
haru joy: 団子は三文、お茶はただ。おかみさんの小言もただ！ / Dumplings for three mon, tea for free. The landlady's scolding: also free!
kotori smile: お見事でした、綴り手さん。にじみが吐き出した字は、書庫で洗っておきますね。 / Well done, binder. I'll wash the letters that the blots spat out.
kotori worried: ……ひとつ、あまりました。どこの字でしょう。 / …There's one left over. Now where does that go?
haru calm: なあ。思い出を札にすると、おれは忘れちまうのか？ / Say. If you bind a memory of mine into a card, do I lose it?
kotori smile: いいえ。忘れても大丈夫になる、だけです。 / No. It only becomes safe to forget.
haru smile: なら、やるよ。いちばんいいやつ。 / Then have one. My best.
music off 30
& haru leaves 30
kotori leaves 30
effect sepia 40
place pier_memory fades
quiet
wait 40
: 『大きくなったら、じいちゃんの船で夕日を見せてやる』\nだれも夕日を知らない港で、六つの子が言った。 / "When I'm big, I'll take you out to see the sunset, Grandpa."\nSo said a boy of six, in a harbour where nobody had ever seen one.
flash
effect off 30
quiet
place CardBig_1001 fades
wait 70
place harbour_day fades
& haru enters left smile
kotori enters right joy
music HOME_hiru
sound SE_059_gacha_cardopen
kotori joy-gives: 綴れました！　あなたの、最初の一枚です！ / It's bound! Your very first card!
kotori smile: 見張りの{澪|みお}さんと、鐘つき番のすずちゃんからも、一枚ずつお預かりしています。 / And here is one each from Mio, our lookout, and from Suzu, who rings the bell.
kotori calm: 澪さんは『{渡りに舟}です』と。すずちゃんは、お返事のとちゅうで寝ました。 / Mio says she is {"on board"}. Suzu fell asleep halfway through her answer.
haru sly: じいちゃん、まだ待ってるんだぜ。せっかちなくせに。 / Grandpa's still waiting, you know. And he hates waiting.
kotori calm: ……綴り手さん。あの一行のこと、書庫の台帳には『あとで』と書いておきます。 / …Binder. About that line in your book: I'll file it under "later".
kotori worried: だって、あれ……さっきの署名と、同じ字なんです。 / Because, you see… it's in the same hand as your signature.
haru leaves 30
kotori leaves 30
music off 60
place town_twilight fades
weather embers
rei enters right serious 40
stranger: 空がまわれば、朝凪の昼も終わる。夕暮れを知らない子が、夕暮れに泣く。 / If the sky turns, Asanagi's noon ends too. Children who have never seen dusk will cry when it comes.
stranger: それでも綴るか。……また。 / And still you bind. …Again.
rei leaves 30
curtain black 60
