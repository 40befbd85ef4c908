/// <summary>Plays an animation that ships with the program; a tap restarts the game.</summary>
public sealed class PackageAnimationTest : Qx.BaseScene
{
    private Qx.Atlas? atlas_;
    private Qx.AePlayer? ae_;

    public override void UpdateMain()
    {
        if (Loader.System.Loading)
        {
            return;
        }
        if (!ae_!.Active)
        {
            ae_.Play();
        }
        ae_.Disp();
        if (GameUtil.DisplayTap)
        {
            Qx.SceneManager.LoadScene("Restart");
        }
    }

    protected override void Start()
    {
        atlas_ = Loader.PkgAtlas.LoadAsync(Id.PkgAtlas.Dummy);
        ae_ = Loader.PkgAePlayer.LoadAsync(Id.PkgAe.TestRightUp, atlas_);
    }

    protected override void Destroyed()
    {
        ae_?.Delete();
        atlas_?.Delete();
    }
}
