# Title: 潮が合わない / The Tide Isn't Right
# Mio has been telling jokes by flag to a ship that has waited offshore for high tide for a hundred years. It is ten minutes by rowing boat.

shake laugh up 8 8 96
place harbour_day
music HOME_hiru
mio enters -380 serious-shows
curtain opens

mio serious-shows: 綴り手さん、お静かに。いま、冗談を言っています。 / Quiet please, binder. I am telling a joke.
quiet
sound SE_306_Swing
mio serious
wait 24
sound SE_306_Swing
mio serious-shows
joke enters 180 170 20
: 紅白の旗が、沖へひらめいた。\n『潮が引きました。私の冗談を、聞いたせいです』 / Her flags flashed out to sea.\n"The tide has gone out. It had heard my last joke."
mio calm: ……笑うところです。 / …That was the funny part.
& joke leaves 14
& flagup enters 314 120 20
& shipside enters 300 110 20
& telescope enters 300 110 20
: 沖の大船から、旗がひとつ。\n『もう一回』 / One flag came back from the big ship offshore.\n"Again."
mio smile-points: ごらんください。うけています。 / You see? I have an audience.
mio calm: 『{待宵丸|まつよいまる}』です。船底が深いので、満ち潮を待って、沖に。 / That's the Matsuyoi. She's too deep for our harbour, so she's waiting for high tide.
: いつから、と目で聞いた。 / Your eyebrows asked since when.
mio: 百年ほどです。旗の方は、四代めになります。 / About a hundred years. This is her fourth flagman.
& flagup leaves 10
& flagright enters 314 120 10
& flagright shakes laugh
mio smile: 旗が読めるのは、もう、あの方だけです。お昼は、たいてい{鯵|あじ}。笑うと、旗が右に傾きます。 / Nobody else can read flags any more. Lunch is mostly mackerel. And when something's funny, the flag leans to the right.
quiet
& flagright leaves 20
& shipside leaves 20
telescope leaves 20
camera 1.9 -380 230 50
eyering enters -351 221 20
: 遠眼鏡の跡が、澪の目のまわりに、\nうっすらと丸くついていた。 / Around Mio's eye there was a faint ring, the size of a telescope.
quiet
& eyering leaves 10
camera 1 0 0 40
rowboat enters offright -215 1
haru enters offright smile 1
& rowboat moves 250 -215 60
& haru walks right 60
haru smile-points: よう、澪さん。待宵丸に用なら、漕いでってやろうか？　{十分|じっぷん}で着くぜ。 / Morning, Mio! Want to go over there? I'll row you. It's ten minutes.
music off 20
mio surprised: ……。 / …
wait 80
haru surprised: ……え？　だれも言わなかったのか？　百年？ / …What? Nobody's ever mentioned it? In a hundred years?
mio calm: 潮が、合いません。 / The tide isn't right.
haru: いや、小舟に潮は関係な―― / But a rowing boat doesn't need—
mio serious: 合いません。 / It is not right.
wait 40
haru worried: ……ああ。うん。合わねえな。ひでえ潮だ。 / …Ah. No. Come to think of it. Shocking tide.
& haru walks offright 80
& rowboat moves offright -215 80
mio worried-blush-away
wait 30
& flop enters 210 150 30
mio worried-blush: ……近くで聞いて、おもしろくなかったら、困ります。 / …What if I'm not funny close up?
quiet
wait 60
flop leaves 20
& flagshy enters 314 120 30
& shipside enters 300 110 30
telescope enters 300 110 30
sound SE_306_Swing
: 沖で、旗が動いた。いつもより、ゆっくりと。 / Out at sea the flag moved, more slowly than usual.
music HOME_hiru
skiff enters 280 60 20
& skiff moves 280 -70 60
: 『白状する。こちらにも、小舟はある』 / "Confession. We have a rowing boat, too."
quiet
mio surprised-blush
wait 60
& skiff leaves 20
& flagshy leaves 20
& shipside leaves 20
telescope leaves 20
jokepage enters 120 90 20
binderwrites enters offright 130 1
& binderwrites moves 540 130 30
mio smile-blush: ……綴り手さん。とびきりの冗談を、いっしょに考えてください。 / …Binder, help me. I need the best joke in the world.
mio calm-blush: 急ぎません。ほんの、百年ほどで。 / There's no hurry. Shall we say, a hundred years?
quiet
& binderwrites moves offright 130 30
jokepage leaves 20
mio serious-shows
& flagright enters 314 120 20
& shipside enters 300 110 20
telescope enters 300 110 20
& flagright shakes laugh
wait 90
curtain black
