# Title: 一晩ねかせる / Leave to Cool Overnight
# Gou argues with his hammer about a sword that must cool overnight, in a land that has no night. Only he understands her side of it.

place room_day
weather embers
music HOME_hiru
curtain opens

gou enters -260 serious
gou: 綴り手さんか。いいとこに来た。どっちが正しいか、決めてくれ。 / Binder! Good. You can settle this.
gou: こいつは、この剣はもう冷めたと言う。俺は、まだだと言ってる。 / She says that sword's cool by now. I say it isn't.
: 『こいつ』とは、{槌|つち}のことだった。 / "She" was the hammer.
quiet
sound SE_303_HitLight
wait 30
gou surprised: 『石頭』だと？　鉄の頭に言われたかねえな。 / "Blockhead"? That's rich, coming from you.
gou calm: 仕上げは『一晩ねかせる』。師匠の教えだ。だがここじゃ、外はいつ見ても昼めしどきだ。 / "Leave to cool overnight." That's the rule. But look outside. It's lunchtime. It's always lunchtime.
sound SE_303_HitLight
gou serious: 『夜渡に持ってけ』？　持ってったろうが。おまえも、いただろうが。 / "Take it to Yowatari"? We did. You were there.
gou worried: 夜はあった。たっぷりとな。だが、どこまでが『一晩』だか、だれも知らねえんだ。 / They had night, all right. Heaps of it. But nobody could tell us when one was over.
gou: 半年待った。女将は、一泊ぶんの宿代しか取らねえ。気まずかった。 / We waited half a year. The landlady would only charge us for one night. It got embarrassing.
sound SE_303_HitLight
wait 12
sound SE_303_HitLight
gou sly: 『布団はよかった。朝めしは出なかった』とさ。 / She says the beds were lovely. Never saw the breakfast, though.
quiet
wait 30
: 炉のわきに、前掛けがもう一枚。\n豪には、小さすぎる。 / A second apron hung by the forge.\nIt would never have fitted Gou.
gou calm: ……目がいいな。 / …You've sharp eyes.
gou: 鍛冶ってのは、二人でやるんだ。ひとりが小槌で『ここ』と叩く。もうひとりが、そこを打つ。 / Forging takes two. One taps with the small hammer: here. The other one hits. There.
gou smile: 『ここ』が俺。打つのが女房。この谷で、いちばんの腕だった。 / I did the tapping. My wife did the hitting. Best arm in the valley.
gou smile-closed: 俺が変なとこを叩くと、カン、とひとつ鳴らす。それで、全部わかった。 / If I tapped the wrong spot, she'd just go "clang". I always knew what she meant.
music off 40
quiet
wait 50
gou calm: この剣は、二人でやった、しまいの一本でな。 / That sword's the last one we made together.
quiet
wait 40
sound SE_303_HitLight
wait 60
gou surprised: ……。 / …
: 槌がなんと言ったのか、\n豪は、訳さなかった。 / Gou didn't translate that one.
quiet
wait 40
music HOME_hiru
gou smile: ……ま、もう少し冷まそう。で、こいつが、あんたにめしを食ってけとさ。痩せすぎだと。 / …Well. Let's give it a bit longer. And she says you're staying to eat. You're too thin.
gou sly: いま何時かって？　外を見な。 / What time is it? Look outside.
quiet
sound SE_303_HitLight
wait 40
curtain black
