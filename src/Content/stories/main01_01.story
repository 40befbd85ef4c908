# Title: 渡し場にて / At the Ferry
# The ferry leaves without its ferryman, nothing arrives any more, and under the water somebody calls for a passenger.

shake ring random 5 8 50
place harbour_day
music MERRY
curtain opens 60

: 渡し舟は、時刻どおりに港を出た。\nだれも乗せずに。 / The ferry left on time.\nThere was nobody on it.
haru enters left surprised
haru: おれも乗せずにだ！　{船頭|せんどう}だぞ、おれは！ / That includes me! I'm the ferryman!
kotori enters right worried
kotori: 綱は、結んでおいたんですよね？ / You did tie it up, didn't you?
haru serious: 結んだ。あいつ、自分でほどいて、『行ってきます』って顔で出てった。 / I did. It untied itself and sailed off with a look like "don't wait up".
mio enters centre calm
mio: 見張りより報告。渡し舟を沖で確認。乗員なし、乗客なし。{梨|なし}のつぶてです。 / Lookout reporting. Ferry sighted offshore. No crew, no passengers. A ghost ship without a ghost. It lacks spirit.
haru calm: …… / …
mio: いまのは、しゃれです。失礼しました。冗談の旗を揚げ忘れました。 / That was a joke. I apologise. I forgot to raise the joke flag.
kotori surprised: 冗談に、旗がいるんですか？ / You have a flag for that?
mio: 安全のためです。 / It's for safety.
kotori worried: 時刻表も見てきました。『出る時刻』は、ちゃんと載っています。 / I've checked the timetable as well. The departures are all there.
kotori: 『着く時刻』だけ、食べられているんです。きれいに、骨まで。 / The arrivals have been eaten. Down to the bone.
haru smile: なんだ、それくらい覚えてるさ。ここを出た舟はな、ええと……。 / Is that all? I know those by heart. The boat leaves here, and then it…
haru surprised: ……出た舟って、そのあと、どうなるんだっけ？ / …What do boats do, after they leave?
mio serious: 四十そう出て、一そうも戻りません。見張るものが、なくなりそうです。 / Forty have left. None came back. I am running out of things to look out for.
mio leaves
: 『{おそい}！』\n桟橋の先で、しわがれた声がどなった。 / "{Too slow!}"\nsomebody bellowed from the end of the pier.
kotori surprised: ど、どなたですか？ / Wh-who was that?
haru smile: じいちゃん。夕日を待ってる。かれこれ六十年。 / Grandpa. He's waiting for the sunset. Sixty years now.
kotori smile: 夕日なら、おとなりの{暮藍|くれあい}に行けば……。 / But there is one in Kureai, just next door…
haru sly: 連れてったよ。三日にらんで、怒って帰ってきた。『沈まねえじゃねえか！』って。 / I took him. He glared at it for three days and came home furious. "It doesn't set!"
suzu enters centre serious
suzu: 鐘つき番の、すずです。たいへんなことになりました。 / I am Suzu, keeper of the bell. Something grave has happened.
suzu: 鐘の、つぎの『りん』がありません。おふとんの下も見ました。 / The bell's next ring is gone. I have looked under my blanket.
kotori worried: 綱を引いても、鳴らないんですね？ / So you pull the rope, and it doesn't ring?
suzu: はい。つぎの『りん』まで、お昼寝の決まりです。だから、起きられません。 / Yes. My orders are to nap until the next ring. So now I can't get up.
kotori: いま、起きてますけど……。 / But you are up…
suzu calm-closed: ……そうでした。 / …I forgot.
quiet
wait 20
: すずは、綴り手の本に頭をのせて、もう寝ていた。 / Suzu put her head down on the binder's book, and was gone.
haru surprised: 寝るの早えな！　硬いだろ、それ。 / That was quick! Isn't it hard?
suzu smile-closed: ……あったかいです。 / …It's warm.
kotori surprised: 本が、ですか？ / The book is?
kotori calm: ……ええと、『あとで』に書いておきます。いまは、にじみです。 / …Well. I'll file that under "later". Blots first.
kotori serious: つぎの舟。つぎの鐘。\nこの港のにじみは、{これから来るもの}を食べるんです。 / The next boat. The next ring. These blots eat whatever {hasn't come yet}.
haru surprised: じゃあ……つぎの飯もか！？ / You mean… the next meal?!
kotori: …………急ぎましょう。 / …………We must hurry.
music off 20
quiet
wait 30
sound SE_027_SpecialGo
& screen shakes ring
wait 60
: りん。\n鐘は、{海の底}で鳴った。 / Ding.\nIt came from {the bottom of the sea}.
suzu surprised: いまの、わたしの『りん』です！　返してもらってきます！ / That's my ring! I'm going to get it back!
suzu leaves 10
: 『最終便が出ます。ご予約のお客さま、お急ぎください』 / "Last ferry now leaving. Would the passenger please hurry."
haru serious: 最終便？　そんなもん、うちにはねえよ。日が暮れねえんだから。 / Last ferry? We've never had one. The day would have to end first.
mio enters centre serious
haru smile: ははっ、だれかの冗談だろ。なあ、澪さん。 / Ha. Somebody's having a laugh. Right, Mio?
quiet
wait 40
mio: ……旗は、揚げていません。 / …I have not raised the flag.
sound SE_023_BossEncount
curtain black 40
