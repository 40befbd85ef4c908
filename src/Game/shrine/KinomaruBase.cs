/// <summary>A page of the shrine.</summary>
public abstract class KinomaruBase(UIKinomaru parent) : UIBaseInOut
{
    protected UIKinomaru parent_ => parent;

    protected static void Speak(Id.SYSTEM_VOICE voice) => MasterData.SystemVoice.PlayVoice(voice, 0);
}
