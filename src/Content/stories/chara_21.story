# Title: 何ごともなかった日 / Nothing Happened
# Saku writes down only what did not happen. The narrator's lines are his, and none of them is true, except in one book.

shake spill random 8 4 16
place room_twilight
curtain opens 90

: 『この日、綴り手は来なかった』 / "On this day the binder did not come."
saku enters -260 smile
saku: やあ、綴り手どの。ちょうど、書き出したところだ。 / Ah, binder. I had just begun.
saku calm: 私が書くのは、起きなかったことだけでね。起きたことは、だれかが書いてくれる。 / I write down only what did not happen. What did is always taken care of.
: 『史官は、茶も出さなかった』 / "The historian did not even offer tea."
saku: 砂糖は？ / Sugar?
: 『綴り手は、四つも入れなかった』 / "The binder did not take four lumps."
saku surprised: ……四つ。 / …Four.
quiet
& saku shakes spill
sound SE_304_HitInk
wait 20
: 『茶は、原稿にこぼれなかった』 / "No tea was spilt on the manuscript."
quiet
saku worried
wait 50
saku smile: 実に、便利だろう。 / You see how practical it is.
saku: 棚のものは、好きに見たまえ。起きなかった{戦|いくさ}。焼けなかった都。そっちは『にじみのいない国』。退屈だよ。 / Do look round. Wars that weren't fought. Towns that didn't burn. That's "A Land without Blots". Don't. Nothing happens in it.
: 一冊だけ、背がすり切れていた。 / One volume had a very worn spine.
saku surprised: ああ、それは―― / Ah, that one is—
quiet
effect sepia 60
place harbour_twilight fades
& saku leaves 30
wait 20
: 『渡し場で、朔は、彼女の名を呼んだ』 / "At the ferry Saku called her name."
: 『彼女はふり返って、笑った。\n二人は、船を一本、遅らせた』 / "She turned round, and laughed.\nThey took the next boat instead."
quiet
wait 70
place room_twilight fades
effect off 60
saku enters -260 calm
wait 30
saku: ……起きなかったことだけを書く、と言ったろう。 / …I did say that I write only what did not happen.
quiet
wait 70
saku smile: 三十二巻まである。娘は、口が悪い。私の茶を、泥水と呼ぶ。 / It runs to thirty-two volumes. There's a daughter. Dreadful tongue. She calls my tea "mud".
saku calm: 棚は、もうひとつあってね。起きたこと。起きなかったこと。……それから、あれだ。 / There's one more shelf. What happened. What did not. …And that.
: その棚には、何もなかった。 / That shelf was empty.
saku: 何を置くつもりだったのか、だれも覚えていない。だが、拭いてはいるよ。念のため。 / Nobody remembers what it was for. I dust it, just in case.
quiet
wait 40
music HOME_yuu
: 『綴り手は、そこに湯のみを置かなかった』 / "The binder did not put a teacup on it."
saku surprised
quiet
wait 40
saku smile: ……記録しておこう。 / …I shall make a note of that.
: 『二人は、また会う約束をしなかった』 / "They did not agree to meet again."
curtain black 120
