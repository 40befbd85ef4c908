# A White Page: the player arrives and Kotori finds them a bed, a book and a problem.

place harbour_day
music STORY
curtain opens 90
: 太陽は、今日も同じところにある。\n百年前から、ずっと。 / The sun stands where it stood yesterday.\nIt has stood there for a hundred years.
kotori enters right surprised
kotori: あっ！　いました、いました！ / Oh! There you are!
kotori smile: 綴り手さんですね？　{朝凪|あさなぎ}へようこそ！ / You must be the new binder. Welcome to Asanagi!
