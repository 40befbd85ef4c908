# Title: 白い頁 / A White Page
# The player lands in Asanagi, gets a book that should be empty, and a tea house loses its name.

shake quake random 14 5 45
number afar = offleft + -300
number afloat = offleft + -230
number aboard = left + 70
number beside = right + -250
number reach = right + -330
number stern = offleft + 50
number purse = offright + -60
number luggage = left + 310
place harbour_day
music STORY
weather petals
camera 1.7 385 215 1
ferry enters afloat -215 1
binderbag enters stern -70 1
haru enters afar joy 1
landing enters 0 -380 1
curtain opens 90

: 太陽は、きのうと同じところにある。\n百年前から、ずっと。 / The sun stands where it stood yesterday.\nIt has stood there for a hundred years.
quiet
& camera 1 0 0 110
& ferry walks aboard 130
& binderbag walks luggage 130
haru walks left 130
haru joy-laughs: 着いたぞ、綴り手さん！　ここが{朝凪|あさなぎ}だ。いつ来ても、ちょうど昼めしどき！ / Here we are, binder! This is Asanagi. Whenever you come, it's just in time for lunch!
binderoffers enters offright -70 1
binderoffers moves 60 -10 30
fare enters 0 60 10
wait 20
haru smile-points
& fare moves 50 60 14
binderoffers moves 110 -10 14
haru smile-points: 渡し賃？　いらねえよ。船酔いしなかった客は、あんたが初めてだ。 / The fare? Forget it. You're the first passenger who didn't get seasick.
& fare moves purse 60 24
& binderoffers moves offright -10 24
kotori enters offright surprised 1
kotori walks right 24
& haru smile
kotori surprised: あっ、いました！　綴り手さんですね？　三日も待ったんですよ！ / Oh, there you are! You're the binder, aren't you? I've been waiting for three days!
kotori worried: ……三日、ですよね？　ずっと昼なので、自信がなくて。 / …It has been three days, hasn't it?\nIt's always noon here, so I'm never sure.
& lunches enters beside -150 20
haru sly-points: 三日だ。あんた、ここで弁当を三つ食ってた。 / Three. I saw you eat three lunches.
kotori worried-blush-away: み、見てたんですか……。 / Y-you were watching…?
& lunches leaves 20
kotori smile: こほん。{言鳥|こととり}ことり、旅する書庫の係です。この国が忘れたものを、お預かりしています。 / Ahem. Kotori Kototori, clerk of the travelling archive. We look after whatever this land forgets.
haru calm
& someone enters -130 130 20
& ferryseal enters 130 130 40
kotori: 人の思い出は{札|ふだ}に、場所の思い出は{印|いん}に。それを綴るのが、あなたのお仕事です。 / People's memories go into cards, those of places into seals. Binding them is your job.
& someone leaves 14
ferryseal leaves 14
& haru leaves 16
book enters beside 20 16
binderoffers enters offleft -110 1
binderoffers turns
& binderoffers moves reach -110 30
kotori joy: そしてこちらが、あなたの綴り帖！　ぜーんぶ、まっ白ですよ。 / And here is your very own book! Every single page is white.
quiet
& book moves 100 20 24
binderoffers moves 20 -110 24
& book leaves 16
& binderoffers leaves 16
& binderbag leaves 16
& ferry leaves 16
kotori leaves 16
sound SE_015_CardSet
whitebook enters 0 110 20
wait 30
firstline enters 0 110 50
kotori surprised: ……あれ？ / …Oh?
: 最初の頁に、一行だけ。\n『{空をまわすな}。百年前の、きみより』 / One line stands on the first page.\n"{Do not let the sky turn.} Yours, a hundred years ago."
quiet
& whitebook leaves 20
firstline leaves 20
ferry enters aboard -215 10
& kotori enters right worried
haru enters left surprised
haru surprised-leans: ……綴り手さん。あんた、いくつだ？ / …Binder. How old are you, exactly?
& screen shakes quake
sound SE_021_TragedyActive
haru serious-away: なんだ、今のは！ / What was that?!
quiet
picture stays
haru leaves 1
kotori leaves 1
landing leaves 1
ferry leaves 1
place teahouse_day
teasign enters 0 172 1
tealetter enters -150 172 1
teaname enters 46 172 1
picture fades 40
wait 30
sound SE_218_down
tealetter moves -150 -246 20
: 茶屋の看板から、字がひとつ、ぽとりと落ちた。 / A letter fell off the tea house sign. Plop.
haru enters left worried
haru worried-points: おい……あの茶屋、なんて名前だった？　毎日行ってるのに。 / Hey… what's that tea house called? I go there every day.
& screen shakes quake
sound SE_023_BossEncount
& tealetter leaves 8
& teaname leaves 20
blotpot enters 0 -130 20
kotori enters right serious 10
kotori serious: にじみです！　名前を食べているんです。 / Blots! They're eating its name.
& menu enters 190 -60 14
kotori worried-leans: 急がないと、次は{お品書き}が！ / If we don't hurry, {the menu} is next!
haru surprised: お品書きはまずい！ / Not the menu!
quiet
& screen shakes quake
& menu moves 40 -110 10
& menu leaves 10
picture stays
blotpot leaves 1
teasign leaves 1
haru leaves 1
deck enters 0 -470 1
place harbour_blots
lights up 30
wait 40
binderoffers enters offleft -240 1
& binderoffers moves 90 -240 24
kotori serious-gives: 綴り手さん、札を！　あなたが呼べば、仲間はかならず応えます！ / Binder, your cards! Call your companions, and they will answer!
music off 40
curtain white 40
