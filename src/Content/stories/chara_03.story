# Title: 潮が合わない / The Tide Isn't Right
# Mio has been telling jokes by flag to a ship that has waited offshore for high tide for a hundred years. It is ten minutes by rowing boat.

place harbour_day
music HOME_hiru
curtain opens

mio enters left serious
mio: 綴り手さん、お静かに。いま、冗談を言っています。 / Quiet please, binder. I am telling a joke.
quiet
sound SE_306_Swing
wait 24
sound SE_306_Swing
wait 20
: 紅白の旗が、沖へひらめいた。\n『潮が引きました。私の冗談を、聞いたせいです』 / Her flags flashed out to sea.\n"The tide has gone out. It had heard my last joke."
mio calm: ……笑うところです。 / …That was the funny part.
: 沖の大船から、旗がひとつ。\n『もう一回』 / One flag came back from the big ship offshore.\n"Again."
mio smile: ごらんください。うけています。 / You see? I have an audience.
mio calm: 『{待宵丸|まつよいまる}』です。船底が深いので、満ち潮を待って、沖に。 / That's the Matsuyoi. She's too deep for our harbour, so she's waiting for high tide.
: いつから、と目で聞いた。 / Your eyebrows asked since when.
mio: 百年ほどです。旗の方は、四代めになります。 / About a hundred years. This is her fourth flagman.
mio smile: 旗が読めるのは、もう、あの方だけです。お昼は、たいてい{鯵|あじ}。笑うと、旗が右に傾きます。 / Nobody else can read flags any more. Lunch is mostly mackerel. And when something's funny, the flag leans to the right.
: 遠眼鏡の跡が、澪の目のまわりに、\nうっすらと丸くついていた。 / Around Mio's eye there was a faint ring, the size of a telescope.
haru enters right smile
haru: よう、澪さん。待宵丸に用なら、漕いでってやろうか？　{十分|じっぷん}で着くぜ。 / Morning, Mio! Want to go over there? I'll row you. It's ten minutes.
music off 20
mio surprised: ……。 / …
quiet
wait 80
haru surprised: ……え？　だれも言わなかったのか？　百年？ / …What? Nobody's ever mentioned it? In a hundred years?
mio calm: 潮が、合いません。 / The tide isn't right.
haru: いや、小舟に潮は関係な―― / But a rowing boat doesn't need—
mio serious: 合いません。 / It is not right.
quiet
wait 40
haru worried: ……ああ。うん。合わねえな。ひでえ潮だ。 / …Ah. No. Come to think of it. Shocking tide.
haru leaves 40
wait 20
mio worried-blush: ……近くで聞いて、おもしろくなかったら、困ります。 / …What if I'm not funny close up?
quiet
wait 60
sound SE_306_Swing
: 沖で、旗が動いた。いつもより、ゆっくりと。 / Out at sea the flag moved, more slowly than usual.
music HOME_hiru
: 『白状する。こちらにも、小舟はある』 / "Confession. We have a rowing boat, too."
quiet
mio surprised-blush
wait 60
mio smile-blush: ……綴り手さん。とびきりの冗談を、いっしょに考えてください。 / …Binder, help me. I need the best joke in the world.
mio calm-blush: 急ぎません。ほんの、百年ほどで。 / There's no hurry. Shall we say, a hundred years?
curtain black
