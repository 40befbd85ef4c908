# Title: 『あとで』の引き出し / The Drawer Marked "Later"
# Kotori tidies what she has filed under "later". One card in there is her own.

shake jam random 8 4 20
place room_day
music HOME_hiru
curtain opens

kotori enters right worried
kotori: あっ、綴り手さん。見ないでください！　……いえ、やっぱり、押してください！ / Oh! Don't look, binder! …On second thoughts, push!
& screen shakes jam
sound SE_302_HitBlow
: 引き出しは、閉まらなかった。\n『あとで』と書いてある。 / The drawer wouldn't shut.\nIt was marked "Later".
kotori serious: 書庫の係は、忘れません。『あとで』にするだけです。 / An archive clerk never forgets. She files things under "later".
kotori smile: では、整理しますね。一番。『かもめ茶屋のおまんじゅう、半分』。 / Let's sort it out, then. Item one: half a bun from The Seagull.
: 置くと、机がへこんだ。 / It left a dent in the table.
kotori: 二番、『泳ぎを習う』。三番、『ハルさんの船賃を値切る』。 / Item two: learn to swim. Item three: get Haru to lower his fare.
kotori worried-blush: 四番。『ハルさんが、船賃をとっていないことに気づく』。 / Item four: notice that Haru doesn't charge one.
kotori smile: 五番、『お休みをとる』。申請書も、書いてあるんですよ。あとは、日付だけ。 / Item five: take a holiday. The form's all filled in! Apart from the date.
: 用紙は、すっかり黄ばんでいた。 / The form had gone quite yellow.
kotori: で、六番が……。 / And item six is…
quiet
wait 40
: 札だった。表は、まっ白。\n『言鳥ことり　いちばんの思い出』 / A card, with nothing on it.\n"Kotori Kototori. Her Finest Hour."
kotori calm: ……係も、一枚出す決まりなんです。 / …Clerks have to hand one in, too.
kotori: みなさんのは、三千四百二枚。どれが、どなたの、どんな日か、ぜんぶ言えます。 / I keep three thousand four hundred and two of other people's. I can tell you every one of them by heart.
kotori worried: 自分のだけ、選べなくて。だって、決めたあとで、もっといいのが来たら？ / I just can't choose mine. What if I pick one, and then something better comes along?
music off 60
quiet
wait 60
: あなたは、まんじゅうを半分こにした。\nしようとした。 / You broke the bun in two, to share it.\nYou tried to.
& screen shakes jam
sound SE_303_HitLight
wait 30
kotori surprised: ……いま、鐘みたいな音、しませんでした？ / …Did it just go "ding"?
kotori joy: ふ、あはは！　割れない！　のこぎり！　のこぎり、どこでしたっけ！ / Pff— ahaha! It won't break! A saw! Where's the saw?
: 七番。『のこぎりを返す』 / Item seven: "Return saw."
kotori: あははは、はは、お、おなか痛い……！ / Ahahaha! S-stop, my sides!
music HOME_hiru
quiet
wait 60
: 笑いやむと、ことりは白い札を手にとり、\n少し考えて、また引き出しに戻した。 / When she could breathe again she picked up the white card, thought for a moment, and put it back.
kotori smile-blush: ……もう少し、あとで。候補が、できましたので。 / …A little later. I've got a candidate now.
quiet
sound SE_015_CardSet
wait 30
: 引き出しは、するりと閉まった。\nあとで、また開いた。 / The drawer slid shut.\nLater, it opened again.
curtain black
