# Title: 一晩ねかせる / Leave to Cool Overnight
# Gou argues with his hammer about a sword that must cool overnight, in a land that has no night. Only he understands her side of it.

shake clang up 16 6 12
place forge_day
weather embers
music HOME_hiru
apron enters 130 190 1
anvil enters 210 -170 1
sledge enters 230 0 1
gou enters -150 serious
curtain opens

gou serious: 綴り手さんか。いいとこに来た。どっちが正しいか、決めてくれ。 / Binder! Good. You can settle this.
gou serious-points: こいつは、この剣はもう冷めたと言う。俺は、まだだと言ってる。 / She says that sword's cool by now. I say it isn't.
& camera 1.3 150 60 50
: 『こいつ』とは、{槌|つち}のことだった。 / "She" was the hammer.
quiet
sound SE_303_HitLight
sledge shakes clang
retort enters 400 150 6
wait 40
camera 1 0 0 24
gou surprised: 『石頭』だと？　鉄の頭に言われたかねえな。 / "Blockhead"? That's rich, coming from you.
& retort leaves 14
& camera 1.4 -270 150 50
gou calm: 仕上げは『一晩ねかせる』。師匠の教えだ。だがここじゃ、外はいつ見ても昼めしどきだ。 / "Leave to cool overnight." That's the rule. But look outside. It's lunchtime. It's always lunchtime.
camera 1 0 0 30
sound SE_303_HitLight
sledge shakes clang
retort enters 400 150 6
gou serious: 『夜渡に持ってけ』？　持ってったろうが。おまえも、いただろうが。 / "Take it to Yowatari"? We did. You were there.
quiet
picture stays
weather clear
retort leaves 1
apron leaves 1
anvil leaves 1
sledge leaves 1
place inn_night
gou enters -360 worried-sits 1
bedhammer enters 60 -150 1
picture fades 40
gou worried-sits: 夜はあった。たっぷりとな。だが、どこまでが『一晩』だか、だれも知らねえんだ。 / They had night, all right. Heaps of it. But nobody could tell us when one was over.
& chiyo enters right smile-gives 30
gou: 半年待った。女将は、一泊ぶんの宿代しか取らねえ。気まずかった。 / We waited half a year. The landlady would only charge us for one night. It got embarrassing.
quiet
sound SE_303_HitLight
bedhammer shakes clang
wait 12
sound SE_303_HitLight
bedhammer shakes clang
retort enters 100 125 6
gou sly-sits: 『布団はよかった。朝めしは出なかった』とさ。 / She says the beds were lovely. Never saw the breakfast, though.
quiet
picture stays
retort leaves 1
bedhammer leaves 1
chiyo leaves 1
place forge_day
weather embers
gou enters -150 calm 1
apron enters 130 190 1
anvil enters 210 -170 1
gladhammer enters 230 0 1
picture fades 40
camera 1.7 130 190 60
: 炉のわきに、前掛けがもう一枚。\n豪には、小さすぎる。 / A second apron hung by the forge.\nIt would never have fitted Gou.
camera 1 0 0 40
gou calm: ……目がいいな。 / …You've sharp eyes.
& gladhammer moves 340 30 20
mallet enters 120 30 20
sound SE_303_HitLight
mallet steps 0 -40 5
mallet steps 0 40 8
sound SE_302_HitBlow
gladhammer steps -40 -40 5
gladhammer steps 40 40 8
gou: 鍛冶ってのは、二人でやるんだ。ひとりが小槌で『ここ』と叩く。もうひとりが、そこを打つ。 / Forging takes two. One taps with the small hammer: here. The other one hits. There.
& wife enters 440 10 50
gou smile: 『ここ』が俺。打つのが女房。この谷で、いちばんの腕だった。 / I did the tapping. My wife did the hitting. Best arm in the valley.
gou smile-closed: 俺が変なとこを叩くと、カン、とひとつ鳴らす。それで、全部わかった。 / If I tapped the wrong spot, she'd just go "clang". I always knew what she meant.
music off 40
quiet
& wife leaves 90
mallet leaves 30
& gladhammer moves 470 30 30
& gou walks -330 50
sword enters 240 10 50
gou calm: この剣は、二人でやった、しまいの一本でな。 / That sword's the last one we made together.
quiet
& camera 1.25 120 20 90
wait 70
sound SE_303_HitLight
gladhammer shakes clang
endearment enters 520 235 10
wait 60
gou surprised: ……。 / …
: 槌がなんと言ったのか、\n豪は、訳さなかった。 / Gou didn't translate that one.
quiet
& endearment leaves 60
gou calm-away
wait 50
camera 1 0 0 50
music HOME_hiru
& sword leaves 20
& gou walks -150 40
binderoffers enters offright -90 1
& binderoffers moves 230 -90 30
yourshand enters 170 0 20
gou smile-gives: ……ま、もう少し冷まそう。で、こいつが、あんたにめしを食ってけとさ。痩せすぎだと。 / …Well. Let's give it a bit longer. And she says you're staying to eat. You're too thin.
& binderoffers moves offright -90 30
yourshand moves offright 0 30
& camera 1.4 -270 150 60
gou sly: いま何時かって？　外を見な。 / What time is it? Look outside.
quiet
sound SE_303_HitLight
wait 40
curtain black
