namespace Server;

/// <summary>What neighbours say on the boards of their clubs. Nobody in Mitsuzora knows the word for the day after this one.</summary>
public static class ClubTalk
{
    public enum Occasion
    {
        CHAT,
        GREETING,
        QUESTION,
        THANKS,
        REMARK,
        NEWCOMER,
        ARRIVAL,
        GIFTS,
        LEADER,
    }

    public static readonly (Occasion Occasion, string Ja, string En)[] LINES =
    [
        (Occasion.CHAT, "墨すり場、三回行ってきました。", "Did my three rounds at the ink mill."),
        (Occasion.CHAT, "値札の王、やっと倒せた…", "Finally beat the Price King..."),
        (Occasion.CHAT, "印は早めに育てると楽ですよ。", "Raise your seals early, it pays off."),
        (Occasion.CHAT, "だれか前衛のおすすめ、いますか？", "Who do you put in front?"),
        (Occasion.CHAT, "宵市で迷いました。三回目です。", "Lost at the Dusk Market. Third time."),
        (Occasion.CHAT, "渡し船、今日も定刻に遅れてます。", "The ferry is late, right on time."),
        (Occasion.CHAT, "凧が木にひっかかりました。貸し出します。", "My kite is in a tree. Free to borrow."),
        (Occasion.CHAT, "蛍沢、いま光ってます。見ごろです。", "Firefly Brook is glowing. Go and see!"),
        (Occasion.CHAT, "夜渡は雪。手がかじかんで印がずれる…", "Snow in Yowatari. My seals land crooked."),
        (Occasion.CHAT, "団子は朝凪が一番。異論は認めます。", "Asanagi has the best dumplings. Discuss."),
        (Occasion.CHAT, "塔の七階、だれか一緒に悩みませんか。", "Floor seven. Come and despair with me."),
        (Occasion.CHAT, "にじみを祓ったら、買い物メモが出てきた。", "Wiped a blot, found a shopping list."),
        (Occasion.CHAT, "狐の石段、数えるたびに段数がちがう。", "I count new steps at the Fox Stairs."),
        (Occasion.CHAT, "寝る前に一枚だけ。…三枚綴りました。", "Just one card before bed. It was three."),
        (Occasion.CHAT, "ことりさんに帳面をほめられました！", "Kotori praised my notebook!"),
        (Occasion.CHAT, "お社でご利益。なぜか足が速くなった。", "Got a favour at the shrine. I run faster."),
        (Occasion.CHAT, "提灯、直したら前より明るいです。", "Mended my lantern. It is brighter now."),
        (Occasion.CHAT, "七つ橋の四つ目、いつも風が強い。", "Always windy on the fourth bridge."),
        (Occasion.CHAT, "手合わせで三連勝。お茶がうまい。", "Three duels won. The tea tastes better."),
        (Occasion.CHAT, "手合わせで三連敗。お茶がしみる。", "Three duels lost. The tea understands."),
        (Occasion.CHAT, "綴り札が足りない。いつも足りない。", "Out of slips again. Story of my life."),
        (Occasion.CHAT, "縁側があいてます。座布団もあります。", "The porch is free. There are cushions."),

        (Occasion.GREETING, "こんにちは！　いい空ですね。", "Hello! What a fine sky."),
        (Occasion.GREETING, "お、来ましたね。お湯、わいてます。", "There you are! The kettle is on."),
        (Occasion.GREETING, "どうもどうも。座布団をどうぞ。", "Hello, hello. Have a cushion."),

        (Occasion.QUESTION, "うーん、ことりさんなら知ってるかも。", "Hm. Kotori might know."),
        (Occasion.QUESTION, "わたしは打たれ強い人を前衛に置いてます。", "I put whoever can take a hit in front."),
        (Occasion.QUESTION, "いい質問です。お茶を飲みながら考えます。", "Good question. I'll think over some tea."),
        (Occasion.QUESTION, "迷ったら「おすすめ」です。迷わなくても。", "If in doubt: Recommend. If not, too."),

        (Occasion.THANKS, "いえいえ、おたがいさまです。", "Don't mention it!"),
        (Occasion.THANKS, "こちらこそ！", "Thank you, too!"),
        (Occasion.THANKS, "お礼は団子で。冗談です。半分。", "Pay me in dumplings. Kidding. Half."),

        (Occasion.REMARK, "わかります。", "I know the feeling."),
        (Occasion.REMARK, "それは帳面に残しておきましょう。", "That one belongs in the notebook."),
        (Occasion.REMARK, "いいですね！", "Lovely!"),
        (Occasion.REMARK, "さすがです。見習います。", "Impressive. I'm taking notes."),
        (Occasion.REMARK, "え、くわしく聞かせてください。", "Oh? Do tell."),

        (Occasion.NEWCOMER, "ようこそ！　火のそばへどうぞ。", "Welcome! Come closer to the fire."),
        (Occasion.NEWCOMER, "はじめまして。湯のみ、ひとつ増やしますね。", "Nice to meet you. One more cup, then!"),

        (Occasion.ARRIVAL, "はじめまして。看板の字に誘われて来ました。", "Hello! Your signboard drew me in."),
        (Occasion.ARRIVAL, "お湯の音がしたので、つい。よろしくです！", "I heard a kettle. Glad to be here!"),
        (Occasion.ARRIVAL, "この席、あいてますか。では、よろしく！", "Is this seat free? Then I'm staying!"),
        (Occasion.ARRIVAL, "団子を持ってきました。道で半分食べました。", "I brought dumplings. Ate half on the way."),

        (Occasion.GIFTS, "差し入れ、ごちそうさまです！", "Thank you for the gifts!"),
        (Occasion.GIFTS, "わあ、ありがとうございます。いただきます。", "Oh, how kind! I'll have one."),

        (Occasion.LEADER, "部長、よろしくお願いします！", "We are in your hands, leader!"),
        (Occasion.LEADER, "看板、磨いておきました。", "I have polished the signboard for you."),
    ];

    private static readonly string[] GREETINGS = ["こんにち", "こんばん", "おはよう", "はじめまして", "よろしく", "hello", "hi ", "hi!", "hey", "good morning", "good evening"];
    private static readonly string[] THANKS = ["ありがと", "感謝", "ごちそう", "thank"];

    /// <summary>What a text on the board asks for.</summary>
    public static Occasion Hear(string text)
    {
        return Has(THANKS) ? Occasion.THANKS
            : text.AsSpan().ContainsAny('?', '？') ? Occasion.QUESTION
            : Has(GREETINGS) || text.Equals("hi", StringComparison.OrdinalIgnoreCase) ? Occasion.GREETING
            : Occasion.REMARK;

        bool Has(string[] words) => Array.Exists(words, word => text.Contains(word, StringComparison.OrdinalIgnoreCase));
    }
}
