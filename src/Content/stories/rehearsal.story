# Title: 舞台稽古 / The Dress Rehearsal
# The archive stages a play, and every trick of the stage is used, mostly at the wrong moment. Uses every direction there is.

number wings = right + 120
number middle = left + 240
number beside = right + -230
shake fright random 16 5 40
shake nod down 18 24 24
shake drum left 10 8
place room_day
music HOME_hiru
curtain opens 60

kotori enters centre joy
kotori joy-shows: 本日はお稽古です！　演目は『止まったお日さま』。道具係、準備はいいですか？ / Dress rehearsal! The play: "The Sun That Stopped". Stage crew, are we ready?
botan enters left smile
botan joy-shows: はいっ！　火薬、多めです！ / Yes! Extra gunpowder!
kotori worried-leans: 少なめで。 / Less, please.
ren enters wings calm 30
ren steps -140 0 40
ren sly-points: 背景は描き終えた。見たまえ、この港を。 / The scenery is finished. Behold: the harbour.
place harbour_day fades
ferry enters offright -190 1
ferry turns
& ferry walks centre 60
kotori smile-leans: すてき！　では、夕暮れの場面へ。幕を、そっと―― / Lovely! On to the dusk scene. The curtain, gently—
quiet
ferry leaves 10
curtain red60% 6
curtain white 10
curtain black 10
botan joy-laughs: ぜんぶ引いちゃった！ / I pulled all of them!
place town_twilight
curtain opens 40
kotori worried: ……次、星空です。筆の幕で、静かに。 / …Next, the starry sky. With the brush curtain. Quietly.
wipe out
place hills_night
& weather snow
wipe in
nemu enters offleft calm-closed 1
nemu walks middle 90
nemu calm-closed-sleeps: すう……。 / Zzz…
kotori surprised-leans: ネムさん、出番はまだです！ / Nemu, that isn't your cue!
nemu called ねむり姫 / Sleeping Princess
nemu calm-closed: 夢では、もう終わったよ。満員だった……。 / In my dream it's over already. Full house…
nemu called
& nemu shakes nod
ren smile-laughs: 寝言まで役に入っている。天才だ。 / She stays in character even asleep. A genius.
weather clear
kotori serious: 気を取り直して、にじみの登場！　こわい感じで！ / Right, pull yourselves together! Enter the blots! Make it scary!
blot enters beside 700 1
blot moves beside -60 20
effect noise 20
effect negative 20
effect blur 20
effect sepia 20
botan surprised: どれがこわい？ / Which one's scary?
effect off 20
kotori worried-closed: ふつうのでいいです……。 / Just a normal one, please…
blot steps 0 -400 20
blot leaves 6
camera 1.5 -300 120 40
& botan shakes drum
botan serious-shows: じゃあ、とっておきの『どーん』！　太鼓、鳴らします！ / Then my very best "boom"! Drum roll, please!
& sound SE_026_Move 60
wait 40
botan calms 20
flash
& screen shakes fright
sound SE_021_TragedyActive
picture stays
place room_day
camera 1 0 0 1
picture fades 50
ren worried-away: ……私の港が。 / …My harbour.
place shrine_day shatters
& screen shakes drum
kotori surprised-leans: まだ揺れてます！　止めて、止めて！ / It's still shaking! Make it stop!
screen calms 30
quiet
lights up
wait 30
voice v24_say7a
: 客席から、拍手がひとつ。\nネムが、眠ったまま手をたたいていた。 / From the seats came one pair of clapping hands.\nNemu was applauding in her sleep.
kotori joy-laughs: ……本番も、これでいきましょう！ / …We'll do it exactly like that on the night!
botan leaves 20
botan dismissed
ren leaves 20
nemu leaves 20
kotori leaves 20
music off 40
curtain black 40
