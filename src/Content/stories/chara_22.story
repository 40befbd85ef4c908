# Title: まぶたのうらの花火 / Fireworks, Eyes Closed
# Botan's sky is never dark enough for fireworks. She has found a dark place: behind the binder's eyelids.

shake boom random 24 5 50
place town_twilight
landingstage enters 0 -410 1
music MERRY
curtain opens

botan enters -240 joy
botan joy-shows: ぼたんです！　花火師の見習い、三年め！　打ち上げた花火、ゼロ発！　爆発は、数えてません！ / I'm Botan! Apprentice of fireworks, third year! Fireworks so far: none! Explosions: lost count!
& darksky enters 130 260 20
botan worried: 空が、ずっと夕方なんです。親方が『暗くなったら上げてよし』って。 / It's the sky. It's always evening. The master says I can start as soon as it's dark.
quiet
darksky leaves 10
picture stays
landingstage leaves 1
place snowgate_night
picture fades 60
weather snow
& fireworks enters 130 270 20
shell enters 60 -110 20
botan serious: 夜渡なら、暗いです。でも、火薬しょって、雪の門に行ったら―― / It's dark in Yowatari! But try getting through the Snow Gate with a sack of gunpowder…
fireworks leaves 10
touma enters right serious 20
touma: 通さない。すまないな。 / You shall not pass. Sorry.
botan worried: 五回！ / Five times!
quiet
picture stays
touma leaves 1
shell leaves 1
weather clear
landingstage enters 0 -410 1
place town_twilight
picture fades 60
botan sly: で、考えました。暗いとこ、もっと近くにありました！ / So I had a think. And there's a dark place much nearer!
& camera 1.5 -240 60 50
botan joy-leans: 綴り手さんの、まぶたのうら！　はい、つぶって！ / Behind your eyelids! Go on, close them!
quiet
& music off 50
curtain black 40
landingstage leaves 1
camera 1 0 0 1
botan leaves 1
place eyelids
botan: うす目、してません？ / You're not peeping?
: していた。やめた。 / You were. You stopped.
botan: では、一発め！　『見習いの赤』！　ひゅるるるるる…… / First shell! "Apprentice's Red"! Wheeeeeeee…
quiet
wait 30
redshell enters centre 130 1
sound SE_302_HitBlow
curtain opens 6
botan: どーん！ / Boom!
: 赤かった。 / It was red.
& redshell leaves 50
& master enters -430 40 20
botan: 二発め！　『親方のひげ』！　ひゅるるる……ぱちぱちぱちぱち！ / Second shell! "The Master's Beard"! Wheeeee… crackle crackle crackle!
quiet
sound SE_303_HitLight
beard enters centre 140 6
& beard steps 0 -30 200
wait 30
: 白くて、長くて、少し怒っていた。 / It was white, and long, and a little cross.
quiet
& master leaves 60
beard leaves 60
wait 30
botan: ……あのね。ないしょですよ。 / …Can you keep a secret?
& neverseen enters 30 120 30
botan: 親方も、見たことないの。親方の、親方も。 / The master's never seen one, either. Nor did his master.
botan: 火薬は、ちゃんと合ってるんです。百年、ちゃんと教わってきたから。……でも、だれも見たことないの。 / We get the powder right. We've handed it down for a hundred years. …It's just that nobody's ever seen one.
quiet
wait 70
neverseen leaves 30
botan: だから三発めは、綴り手さんが決めて。 / So you do the third one.
quiet
wait 30
sound SE_306_Swing
smallstar enters centre -400 1
smallstar moves centre 110 50
smallstar leaves 1
peony enters centre 110 5
sound SE_060_gacha_ssr
wait 120
botan: ……きれい？ / …Is it pretty?
: うなずいた。 / You nodded.
& peony leaves 90
botan: えへへ。……じゃ、目、あけていいですよ！　あっ、待って、まだ導火線―― / Heehee. …You can open your eyes now! Oh, wait, the fuse is still—
quiet
curtain white 3
& screen shakes boom
sound SE_305_HitHeavy
place town_twilight
landingstage enters 0 -410 1
weather mist
botan enters -240 surprised-away 1
wait 60
curtain opens 60
botan: ……綴り手さーん。わたし、眉毛、あります？ / …Binder? Have I got eyebrows?
: 煙で、見えなかった。 / There was too much smoke to tell.
botan: じゃ、ちょっと待っててください。 / Give me a moment, then.
quiet
weather clear
wait 90
music MERRY
botan joy-laughs: はい！　生えました！ / There! All grown back!
curtain black
