# Title: 延滞料 / Overdue
# Nemu returns a library book. Kotori works out the fine.

place room_day
music HOME_hiru
table enters 30 -430 1
kotori enters right smile 1
curtain opens 60

nemu enters offleft calm-closed 1
nemu walks left 90
oldbook enters 30 -50 20
nemu calm-closed: ふあ……これ、返す。 / Yawn… I'm returning this.
kotori smile: はい、ご返却ですね。ええと、貸出日は―― / A return! Let me see, borrowed on…
kotori surprised-leans: ……百年前？ / …a hundred years ago?
nemu calm: おもしろかったから。 / It was a good book.
kotori serious-shows: 規則は、規則です。延滞料は、一日一文。 / Rules are rules. The fine is one mon a day.
kotori worried: ……ただ、この国には、日が暮れて明けた一日というものが、ありませんので。 / …The trouble is, a day ends when the sun goes down. And here it doesn't.
kotori worried-closed: まだ、一日めです。 / So it's still day one.
nemu smile-closed: やった。 / Yay.
oldbook leaves 15
& mon enters 30 -20 20
kotori joy-points: 一文、いただきます！ / One mon, please!
& mon leaves 20
nemu worried: お金、ない。夢でもいい？ / Haven't any money. Do you take dreams?
kotori surprised: 夢、ですか。どんな？ / Dreams? What sort?
quiet
music off 60
effect blur 40
& kotori leaves 30
& nemu leaves 30
table leaves 30
place chamber_night fades
tear enters -450 250 20
& tear moves -450 10 90
nemu: だれかが、枕もとで泣いてるの。だいじょうぶだよって言いたいんだけど、まぶたが重くて。 / Somebody's crying beside my pillow. I want to say it's all right. But my eyes are so heavy.
tear leaves 10
& curtain black70% 120
nemu: いつも、そこまで。 / It always stops there.
quiet
curtain black 30
place room_day
table enters 30 -430 1
& curtain opens 40
& kotori enters right calm 20
nemu enters left calm 20
effect off 40
quiet
wait 40
kotori calm: ……それは、お預かりできません。続きのあるものは、お返しする決まりです。 / …I can't take that one. Whatever isn't finished has to be given back.
nemu calm: そっか。 / Oh.
music STORY
kotori smile: 一文は、『あとで』につけておきますね。 / I'll put your one mon down under "later".
nemu smile-closed: うん。あとで。 / Mm. Later.
& nemu walks offleft 90
wait 60
& oldbook enters 30 -50 20
kotori smile: さて、棚に戻しましょう。題名は―― / Now then, back on the shelf. The title is…
quiet
sound SE_026_Move
& camera 1.3 30 10 40
wait 40
: 表紙は、白かった。最初の頁に、鉛筆で小さく、\n『つづきは、起きてから』。 / The cover was blank. On the first page, in small pencil letters:\n"To be continued when I wake up."
quiet
& camera 1 0 0 40
kotori surprised
wait 50
kotori worried-leans: ……この本、まだ、だれも書いていません。 / …But nobody has written this book yet.
music off 60
curtain white 60
