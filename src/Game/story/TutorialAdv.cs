/// <summary>The prologue: two stories on the way of a new player, who then goes on in the tutorial.</summary>
public sealed class TutorialAdv : Novel
{
    public enum STORY
    {
        PROROGE1,
        PROROGE2,
    }

    public static STORY Story { get; set; }

    protected override void Start() => Play(Story == STORY.PROROGE1 ? Id.Bytes.Novel_main00_00_01 : Id.Bytes.Novel_main00_00_02, "Tutorial");
}
