# Title: 頁のあいだ / Between the Pages
# What companions do in the binder's book while nobody calls them.

number gone = offleft + -110
place pages_night
music HOME_yoru
curtain opens 60

: 綴り帖を閉じる。\nすると、中では、だれかが伸びをする。 / You close your book.\nInside it, somebody stretches.
haru enters left joy
haru joy-laughs: ふー、閉まった閉まった！　おつかれ！ / Phew, it's shut! Good work, everyone!
shizuka enters right calm
shizuka calm: 失礼いたします。となりの頁の、氷見です。 / Pardon me. Himi, from the next page.
haru smile: おう、静さん！　今日の斬り、すごかったなあ。 / Shizuka! That was some cut today!
shizuka worried: 恐れ入ります。そのことで、ひとつ、苦情が。 / You are too kind. About that, I have a complaint.
haru surprised: おれに？ / About me?
& surf enters gone -170 1
& surf moves -440 -170 60
& sound SE_026_Move 50
shizuka worried-closed: 天城さまの頁から、波の音がいたします。夜どおし。ざぶん、と。 / There are waves on your page. All night long. Splash.
haru worried: あー、それ、思い出の背景なんだよ。止めかたがわかんなくてさ。 / Ah. They came with the memory. I don't know how to turn them off.
& surf moves gone -170 60
weather snow
haru sly-points: 静さんの頁だって、寒いぜ？　雪がこっちに入ってくる。 / Yours is freezing, though! The snow keeps drifting over.
shizuka surprised-blush: まあ……申し訳ございません。しおりを、きちんと挟んでおきます。 / Oh dear… I do apologise. I shall put the bookmark in properly.
surf leaves 1
& weather clear
ruri enters centre joy-away 30
ruri: ねえねえ、表紙のすきまから見えたよ！　綴り手さん、まだ起きてる！ / Hey! I looked out through the cover! The binder's still awake!
haru surprised-leans: まじか。静かに！ / Really? Shh!
quiet
wait 50
ruri worried: ……さっき負けたの、気にしてるのかな。 / …Do you think it's about that fight we lost?
shizuka calm: あれは、わたくしが一歩、早うございました。 / I was one step early.
haru calm: いや、おれが遅かった。 / No. I was one step late.
ruri smile-laughs: じゃあ、足したらぴったりだね！ / Then together you were right on time!
quiet
wait 40
haru smile: ……だな。次は、ぴったりで行こう。 / …She's right. Next time, let's be right on time.
shizuka smile: はい。では、おやすみなさいませ。 / Yes. Well then, good night.
& shizuka leaves 30
ruri leaves 30
quiet
lights up
wait 30
& camera 1.3 -295 40 60
haru sly-leans: ……なあ。聞いてるんだろ、綴り手さん。 / …Hey. You're listening, aren't you, binder?
haru smile: 早く寝ろよ。表紙、ちゃんと閉めてな。雪が入るから。 / Go to bed. And close the cover properly. There's a draught.
music off 60
curtain black 60
