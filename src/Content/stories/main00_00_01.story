# Title: 白い頁 / A White Page
# The player lands in Asanagi, gets a book that should be empty, and a tea house loses its name.

shake quake random 14 5 45
place harbour_day
music STORY
weather petals
curtain opens 90

: 太陽は、きのうと同じところにある。\n百年前から、ずっと。 / The sun stands where it stood yesterday.\nIt has stood there for a hundred years.
haru enters left joy
haru: 着いたぞ、綴り手さん！　ここが{朝凪|あさなぎ}だ。いつ来ても、ちょうど昼めしどき！ / Here we are, binder! This is Asanagi. Whenever you come, it's just in time for lunch!
haru smile: 渡し賃？　いらねえよ。船酔いしなかった客は、あんたが初めてだ。 / The fare? Forget it. You're the first passenger who didn't get seasick.
kotori enters right surprised
kotori: あっ、いました！　綴り手さんですね？　三日も待ったんですよ！ / Oh, there you are! You're the binder, aren't you? I've been waiting for three days!
kotori worried: ……三日、ですよね？　ずっと昼なので、自信がなくて。 / …It has been three days, hasn't it?\nIt's always noon here, so I'm never sure.
haru sly: 三日だ。あんた、ここで弁当を三つ食ってた。 / Three. I saw you eat three lunches.
kotori worried-blush: み、見てたんですか……。 / Y-you were watching…?
kotori smile: こほん。{言鳥|こととり}ことり、旅する書庫の係です。この国が忘れたものを、お預かりしています。 / Ahem. Kotori Kototori, clerk of the travelling archive. We look after whatever this land forgets.
kotori: 人の思い出は{札|ふだ}に、場所の思い出は{印|いん}に。それを綴るのが、あなたのお仕事です。 / People's memories go into cards, those of places into seals. Binding them is your job.
kotori joy-gives: そしてこちらが、あなたの綴り帖！　ぜーんぶ、まっ白ですよ。 / And here is your very own book! Every single page is white.
kotori surprised: ……あれ？ / …Oh?
camera 1.2 90 60 50
effect sepia 40
quiet
wait 20
: 最初の頁に、一行だけ。\n『{空をまわすな}。百年前の、きみより』 / One line stands on the first page.\n"{Do not let the sky turn.} Yours, a hundred years ago."
effect off 30
& camera 1 0 0 40
haru surprised: ……綴り手さん。あんた、いくつだ？ / …Binder. How old are you, exactly?
& screen shakes quake
sound SE_021_TragedyActive
haru serious: なんだ、今のは！ / What was that?!
quiet
wait 20
: 茶屋の看板から、字がひとつ、ぽとりと落ちた。 / A letter fell off the tea house sign. Plop.
haru worried: おい……あの茶屋、なんて名前だった？　毎日行ってるのに。 / Hey… what's that tea house called? I go there every day.
& screen shakes quake
sound SE_023_BossEncount
place harbour_blots fades
kotori serious-points: にじみです！　名前を食べているんです。急がないと、次は{お品書き}が！ / Blots! They're eating its name. If we don't hurry, {the menu} is next!
haru surprised: お品書きはまずい！ / Not the menu!
kotori: 綴り手さん、札を！　あなたが呼べば、仲間はかならず応えます！ / Binder, your cards! Call your companions, and they will answer!
music off 40
curtain white 40
