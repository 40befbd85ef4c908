# Title: 『あとで』の引き出し / The Drawer Marked "Later"
# Kotori tidies what she has filed under "later". There is a card of her own in it, and something for the binder.

shake jam random 8 4 20
place room_day
music MERRY
chest enters 230 -230 1
later enters 230 -130 1
kotori enters -160 worried-leans 1
curtain opens 30

& later shakes jam
sound SE_302_HitBlow
kotori: あっ、綴り手さん。見ないでください！　……いえ、やっぱり、押してください！ / Oh! Don't look, binder! …On second thoughts, push!
binderoffers enters offright -130 1
binderoffers moves 500 -130 24
& binderoffers steps -30 0 12
& later shakes jam
sound SE_302_HitBlow
: 引き出しは、閉まらなかった。\n『あとで』と書いてある。 / The drawer wouldn't shut.\nIt was marked "Later".
& binderoffers moves offright -130 24
kotori serious: 書庫の係は、忘れません。『あとで』にするだけです。 / An archive clerk never forgets. She files things under "later".
& kotori walks -450 30
& saw enters 230 180 20
kotori smile: では、整理しますね。一番、『のこぎりを返す』。二番、『泳ぎを習う』。 / Let's sort it out, then. Item one: return saw. Item two: learn to swim.
& saw leaves 20
& swimring enters 230 190 20
wait 40
& swimring leaves 20
haggle enters 230 190 20
kotori smile-points: 三番、『陽さんの船賃を値切る』。 / Item three: get Haru to lower his fare.
haggle leaves 10
nofare enters 230 190 10
kotori worried-blush: 四番。『陽さんが、船賃をとっていないことに気づく』。 / Item four: notice that Haru doesn't charge one.
& nofare leaves 20
& leaveform enters 230 190 20
kotori smile: 五番、『お休みをとる』。申請書は、書いてあるんですよ。あとは、日付だけ。 / Item five: take a holiday. The form's all filled in! Apart from the date.
: 用紙は、すっかり黄ばんでいた。 / The form had gone quite yellow.
leaveform leaves 20
& blankcard enters 230 220 30
kotori calm: 六番は……これは、いいんです。 / Item six is… oh, never mind that one.
: 札だった。表は、まっ白。\n『言鳥ことり　いちばんの思い出』 / A card, with nothing on it.\n"Kotori Kototori. Her Finest Hour."
& haruscard enters -40 220 20
& mioscard enters 470 220 30
kotori calm-away: 係も、一枚出す決まりなんです。みなさんの三千四百二枚は、そらで言えるのに。 / Clerks have to hand one in, too. I know three thousand four hundred and two of other people's by heart.
kotori worried: 自分のだけ、決められなくて。だって、決めたあとで、もっといいのが来たら？ / I just can't decide on mine. What if I pick one, and then something better comes along?
quiet
wait 50
& haruscard leaves 20
& mioscard leaves 20
blankcard leaves 20
parcel enters 230 170 20
kotori surprised: な、七番！　七番にいきましょう！　……あ。 / A-anyway! Item seven! …Oh.
: 紙包みに、『新しい綴り手さんへ』とあった。 / It was a small parcel. "For the new binder."
parcel leaves 20
& halfbun enters 230 160 20
kotori worried-blush: おまんじゅうです。お着きになったら、港で、いっしょに食べようと……。 / It's a bun. I was going to share it with you, on the pier, when you arrived…
kotori worried-closed: でも、三日待ったでしょう。二日めに、つい、その。……わたしのぶんだけ。 / But I had to wait for three days. And on the second one I sort of… Only my half!
quiet
bindertakes enters offright 150 1
bindertakes moves 400 150 30
& bindertakes moves offright 150 40
halfbun moves offright 160 40
: あなたは、残りの半分をかじった。 / You bit into the other half.
quiet
& screen shakes jam
sound SE_303_HitLight
clang enters 540 160 4
wait 30
& clang leaves 20
& bindertakes moves 400 150 30
halfbun moves 80 160 30
& bindertakes moves offright 150 30
& halfbun shakes jam
wait 30
kotori surprised-leans: ……いま、鐘が鳴りませんでした？ / …Did it just go "ding"?
& saw enters 60 290 10
& bindertakes enters 540 280 10
kotori joy-laughs: ふ、あは、あははは！　のこぎり！　一番の、のこぎり、まだあります！ / Pff— aha, ahahaha! The saw! Item one! We've still got the saw!
quiet
& bindertakes moves 490 226 12
saw moves 10 236 12
& bindertakes moves 540 226 12
saw moves 60 236 12
& bindertakes moves 490 226 12
saw moves 10 236 12
sound SE_302_HitBlow
saw leaves 1
sawstump enters 10 236 1
sawend enters 10 236 1
& bindertakes moves 540 300 16
& sawstump moves 60 310 16
wait 8
sawend leaves 4
sawfallen enters -30 230 4
sawfallen moves -60 -60 24
: のこぎりは、欠けた。 / It broke the saw.
quiet
wait 40
& bindertakes moves offright 300 30
& sawstump moves offright 310 40
& sawfallen leaves 20
halfbun leaves 20
blankcard enters 60 -60 30
: 笑いやむと、ことりは白い札を手にとり、\n少し考えて、引き出しに戻した。 / When she could breathe again she picked up the white card, thought about it, and put it back.
& blankcard moves 230 -60 40
& blankcard leaves 40
candidate enters 0 190 30
kotori smile-blush: 六番は、もう少し、あとで。……候補が、できましたので。 / Item six can wait a little longer. …I've got a candidate now.
quiet
candidate leaves 20
sound SE_015_CardSet
later leaves 12
wait 50
: 引き出しは、するりと閉まった。 / The drawer slid shut.
quiet
wait 50
sound SE_015_CardSet
later enters 230 -130 6
wait 30
: あとで、また開いた。 / Later, it opened again.
curtain black
