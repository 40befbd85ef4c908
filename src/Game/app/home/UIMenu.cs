using static AeId.Menu;
using static Home.SubScene;

/// <summary>The way to everything about the account, the game's pages and back to the title.</summary>
public sealed class UIMenu : UITitled
{
    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Menu);
        ae_ = Part(Id.Ae.Menu);
        ae_title_ = TitlePart(Id.Ae.MenuTitle, AeId.MenuTitle.BackButton);
    }

    public override void Init() => ae_[TextTitle].String = MasterData.TextSystem[Id.SYSTEM_TEXT.MENU_TITLE];

    protected override void UpdateUI()
    {
        if (!TapScreens() && !TapPages())
        {
            TapQuestions();
        }
    }

    private bool TapScreens()
    {
        var screen = ae_[ProfileButton].Tap ? Profile
            : ae_[FollowButton].Tap ? Follow
            : ae_[ItemButton].Tap ? Item
            : ae_[SettingButton].Tap ? Home.SubScene.Config
            : ae_[PurchaseButton].Tap ? PurchaseInfo
            : ae_[LoginButton].Tap ? LoginBonus
            : Home.SubScene.None;
        if (screen == Home.SubScene.None)
        {
            return false;
        }
        Go(screen);
        return true;
    }

    private bool TapPages()
        => Open(HelpButton, Id.SYSTEM_TEXT.URL_CAPTION_HELP, Id.SYSTEM_TEXT.URL_HELP)
            || Open(TermsButton, Id.SYSTEM_TEXT.URL_CAPTION_TERMS, Id.SYSTEM_TEXT.URL_TERMS)
            || Open(PrivacyButton, Id.SYSTEM_TEXT.URL_CAPTION_PRIVACY_POLICY, Id.SYSTEM_TEXT.URL_PRIVACY_POLICY)
            || Open(CleditButton, Id.SYSTEM_TEXT.URL_CAPTION_COPYRIGHT, Id.SYSTEM_TEXT.URL_COPYRIGHT);

    private bool Open(int layer, Id.SYSTEM_TEXT title, Id.SYSTEM_TEXT page)
    {
        if (!ae_[layer].Tap)
        {
            return false;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        _ = new DialogWebView(MasterData.TextSystem[title], MasterData.TextSystem[page], null);
        return true;
    }

    private void TapQuestions()
    {
        if (ae_[ContactButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            GameUtil.InqueryOpen(null);
        }
        else if (ae_[TitleButton].Tap)
        {
            Ask(Id.SYSTEM_TEXT.MENU_TITLE_BACK_COFIRM_CAPTION, MasterData.TextSystem[Id.SYSTEM_TEXT.MENU_TITLE_BACK_COFIRM], static () =>
            {
                Qx.Fade.Out(0);
                Qx.SceneManager.LoadScene("Restart");
            });
        }
    }
}
