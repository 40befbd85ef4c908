# Title: 渡し場にて / At the Ferry
# The ferry leaves without its ferryman, nothing arrives any more, and under the water somebody calls for a passenger.

shake ring random 5 8 50
number gone = offright + 400
number near = left + 190
number mast = left + 135
number beside = right + -250
number edge = right + 130
number outside = left + -130
place quay_day
music MERRY
emptyferry enters -180 -190 1
deck enters 0 -470 1
curtain opens 60

& emptyferry walks gone 420
: 渡し舟は、時刻どおりに港を出た。\nだれも乗せずに。 / The ferry left on time.\nThere was nobody on it.
haru enters offleft surprised 1
haru walks left 20
haru surprised-points: おれも乗せずにだ！　{船頭|せんどう}だぞ、おれは！ / That includes me! I'm the ferryman!
& bollard enters 0 -180 20
kotori enters right worried
kotori: 綱は、結んでおいたんですよね？ / You did tie it up, didn't you?
haru serious: 結んだ。あいつ、自分でほどいて、『行ってきます』って顔で出てった。 / I did. It untied itself and sailed off with a look like "don't wait up".
bollard leaves 16
mio enters 80 calm
mio calm-shows: 見張りより報告。渡し舟を沖で確認。乗員なし、乗客なし。{梨|なし}のつぶてです。 / Lookout reporting. Ferry sighted offshore. No crew, no passengers. A ghost ship without a ghost. It lacks spirit.
haru calm: …… / …
jokeflag enters mast -700 1
& jokeflag moves mast 110 40
mio calm: いまのは、しゃれです。失礼しました。冗談の旗を揚げ忘れました。 / That was a joke. I apologise. I forgot to raise the joke flag.
kotori surprised: 冗談に、旗がいるんですか？ / You have a flag for that?
mio calm-closed: 安全のためです。 / It's for safety.
quiet
lights up
& jokeflag leaves 20
& mio leaves 20
& haru walks outside 20
& kotori walks edge 20
timetable enters 0 100 1
place berth_day fades
kotori worried-leans: 時刻表も見てきました。『出る時刻』は、ちゃんと載っています。 / I've checked the timetable as well. The departures are all there.
kotori worried: 『着く時刻』だけ、食べられているんです。きれいに、骨まで。 / The arrivals have been eaten. Down to the bone.
haru smile-laughs: なんだ、それくらい覚えてるさ。ここを出た舟はな、ええと……。 / Is that all? I know those by heart. The boat leaves here, and then it…
haru surprised: ……出た舟って、そのあと、どうなるんだっけ？ / …What do boats do, after they leave?
& haru walks left 20
& kotori walks right 20
timetable leaves 16
mio enters centre serious-away
mio serious-away: 四十そう出て、一そうも戻りません。見張るものが、なくなりそうです。 / Forty have left. None came back. I am running out of things to look out for.
quiet
& mio leaves
& haru leaves
kotori leaves
place quay_day fades
harugrandpa enters 120 -110 1
screen shakes ring
: 『{おそい}！』\n桟橋の先で、しわがれた声がどなった。 / "{Too slow!}"\nsomebody bellowed from the end of the pier.
kotori enters right surprised
kotori surprised-leans: ど、どなたですか？ / Wh-who was that?
haru enters left smile
haru smile-points: じいちゃん。夕日を待ってる。かれこれ六十年。 / Grandpa. He's waiting for the sunset. Sixty years now.
kotori smile: 夕日なら、おとなりの{暮藍|くれあい}に行けば……。 / But there is one in Kureai, just next door…
quiet
picture stays
haru leaves 1
kotori leaves 1
place quay_twilight
harugrandpa enters 0 -110 1
picture fades 30
haru: 連れてったよ。三日にらんで、怒って帰ってきた。『沈まねえじゃねえか！』って。 / I took him. He glared at it for three days and came home furious. "It doesn't set!"
quiet
picture stays
harugrandpa leaves 1
place harbour_day
haru enters left sly 1
kotori enters right worried 1
picture fades 30
suzu enters centre serious
suzu serious-shows: 鐘つき番の、すずです。たいへんなことになりました。 / I am Suzu, keeper of the bell. Something grave has happened.
suzu worried: 鐘の、つぎの『りん』がありません。おふとんの下も見ました。 / The bell's next ring is gone. I have looked under my blanket.
kotori worried-leans: 綱を引いても、鳴らないんですね？ / So you pull the rope, and it doesn't ring?
suzu serious: はい。つぎの『りん』まで、お昼寝の決まりです。だから、起きられません。 / Yes. My orders are to nap until the next ring. So now I can't get up.
kotori calm: いま、起きてますけど……。 / But you are up…
suzu calm-closed: ……そうでした。 / …I forgot.
quiet
bookbed enters 0 -252 14
suzu calm-closed-sleeps
suzu steps 0 64 8
& camera 1.15 0 -20 50
wait 20
: すずは、綴り手の本に頭をのせて、もう寝ていた。 / Suzu put her head down on the binder's book, and was gone.
haru surprised: 寝るの早えな！　硬いだろ、それ。 / That was quick! Isn't it hard?
warmth enters 0 -160 60
suzu smile-closed-sleeps: ……あったかいです。 / …It's warm.
kotori surprised: 本が、ですか？ / The book is?
& warmth leaves 30
& camera 1 0 0 40
kotori calm-shows: ……ええと、『あとで』に書いておきます。いまは、にじみです。 / …Well. I'll file that under "later". Blots first.
blot enters beside -60 16
kotori serious: つぎの舟。つぎの鐘。\nこの港のにじみは、{これから来るもの}を食べるんです。 / The next boat. The next ring. These blots eat whatever {hasn't come yet}.
riceball enters near 60 10
haru surprised: じゃあ……つぎの飯もか！？ / You mean… the next meal?!
quiet
& blot moves near 40 14
wait 12
& riceball leaves 4
blot leaves 12
kotori worried: …………急ぎましょう。 / …………We must hurry.
music off 20
quiet
& haru leaves 20
& kotori leaves 20
& bookbed leaves 20
& deck leaves 20
suzu leaves 20
place seabed_day fades
wait 30
sound SE_027_SpecialGo
& screen shakes ring
ding enters 0 70 20
wait 40
: りん。\n鐘は、{海の底}で鳴った。 / Ding.\nIt came from {the bottom of the sea}.
quiet
& ding leaves 20
& deck enters 0 -470 40
place berth_day fades
ripples enters 0 -200 30
suzu enters left surprised 10
suzu surprised-points: いまの、わたしの『りん』です！　返してもらってきます！ / That's my ring! I'm going to get it back!
quiet
suzu walks centre 20
& suzu steps 0 -500 14
suzu leaves 14
sound SE_218_down
& deck leaves 20
ripples leaves 20
place seabed_day fades
undersea enters 140 60 60
: 『最終便が出ます。ご予約のお客さま、お急ぎください』 / "Last ferry now leaving. Would the passenger please hurry."
quiet
undersea leaves 20
& deck enters 0 -470 40
place berth_day fades
haru enters left serious
haru: 最終便？　そんなもん、うちにはねえよ。日が暮れねえんだから。 / Last ferry? We've never had one. The day would have to end first.
mio enters right serious
haru smile-laughs: ははっ、だれかの冗談だろ。なあ、澪さん。 / Ha. Somebody's having a laugh. Right, Mio?
quiet
lights up
mio serious-away
wait 40
mio serious: ……旗は、揚げていません。 / …I have not raised the flag.
sound SE_023_BossEncount
curtain black 40
