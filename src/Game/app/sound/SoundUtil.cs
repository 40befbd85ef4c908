/// <summary>Situations in which a card speaks outside battle.</summary>
public enum OutGameVoice
{
    Get,
    Home,
    Lvup,
    Evolution,
    BattleStart,
    EventLoginBonus,
    Birthday,
    HuntStart,
    HuntEnd,
}

public static class SoundUtil
{
    /// <summary>A piece that already plays goes on.</summary>
    public static Sound.Player? BgmPlay(Id.Bgm id, float vol = 1, bool loop = true, float wait = 0, float fade = 0.5f)
        => Sound.Bgm.Play(id, vol, loop, wait, fade);

    /// <summary>A line of a card; whoever speaks at that moment falls silent.</summary>
    public static Sound.Player? VoicePlay(int card_id, OutGameVoice type)
    {
        // A card without voices returns before the stop below, so whoever speaks goes on.
        if (MasterData.CharaVoice[card_id] is not { } voices)
        {
            return null;
        }
        var voice = type switch
        {
            OutGameVoice.Get => voices.gacha,
            OutGameVoice.Home => PickHome(card_id, voices),
            OutGameVoice.Lvup => voices.lvup,
            OutGameVoice.Evolution => voices.evolution,
            OutGameVoice.BattleStart => voices.battle_start,
            OutGameVoice.EventLoginBonus => voices.event_login,
            OutGameVoice.Birthday => voices.event_birthday,
            OutGameVoice.HuntStart => voices.hunt_start,
            OutGameVoice.HuntEnd => voices.hunt_finish,
            _ => (Id.Voice)(-1),
        };
        // Catches the -1 of an unknown situation as well as a negative id in the data, again
        // before anybody is silenced.
        if (voice < 0)
        {
            return null;
        }
        Sound.Voice.Stop(0.5f);
        return Sound.Voice.Play(voice);
    }

    /// <summary>
    /// Picks at random among the home lines, with the birthday line as one more choice on a
    /// birthday.
    /// </summary>
    private static Id.Voice PickHome(int card_id, MasterCharaVoice.Items voices)
    {
        var birthday = MasterData.Card[card_id].CharaMst.IsBirthDay;
        // Without a first home line the gacha line stands in; on a birthday it shares the chance
        // evenly with the birthday line.
        if ((int)voices.home1 < 1)
        {
            return birthday && Random.Shared.Next(2) == 0 ? voices.event_birthday : voices.gacha;
        }
        // The upper bound is exclusive: 3 gives 0 to 2, so the last case is out of reach on
        // ordinary days, while 4 makes it one chance in four.
        return Random.Shared.Next(birthday ? 4 : 3) switch
        {
            0 => voices.home1,
            1 => voices.home2,
            2 => voices.home3,
            _ => voices.event_birthday,
        };
    }
}
