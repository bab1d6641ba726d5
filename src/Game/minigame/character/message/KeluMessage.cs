namespace Kelu.Game;

/// <summary>What a message board is doing. Boards only use the first two.</summary>
public enum eKELUMES_FLAG { REQ_NONE, STAT_ANIM, STAT_TEXT_IN, STAT_TEXT_OUT, STAT_RELOAD }

/// <summary>A speech board that pops up with one of Kelu's messages. Menus use it through <see cref="KeluMessageEx"/>.</summary>
public sealed class KeluMessage : Component
{
    public const string TemplatePath = _Qv_Folder.MESS + "KeluMessage";

    internal const string BackgroundName = "Background";
    internal const float GrowSeconds = 0.6f;

    const string tweenName = "twn";
    const string TextName = "qzFontText";
    const float msgZ = defineApl.LAST_Z_KELU_COMMENT;
    const SE inSE = SE.SE_WD1_KYOTSU_SCROLL_IDO;
    const SE inSE2 = SE.MGCOM_KIRAKIRA;
    const float FONT_SCALE_MN_BACK = 0.8f;
    const float FontScaleBelowKelu = 0.86f;
    const float SmallScale = 0.1f;
    const float ShrinkSeconds = 0.4f;
    const int MenuBack = 0;
    const int MiniGameBack = 1;
    const int BelowKelu = 2;

    static readonly Color TextColor = new(1, 43 / 255f, 143 / 255f);
    static SceneObject? s_Fl;

    /// <summary>How often each message has been shown before, for those with several wordings.</summary>
    static readonly Dictionary<eKELUCOMMENT, int> s_turns = [];

    public float fontScaleX = 1;
    public float fontScaleY = 1;
    public float lineSpace = 1;
    public SceneObject m_objText = null!;
    public SceneObject[] backObjs = [];
    public eKELUCOMMENT msgNumber;
    public int Stat;
    public qzFontText Label = null!;

    float duration;
    Ease ease;
    float scaleX;
    float scaleY;

    public static void Load() => s_Fl = qzFileIO.LoadObjectOne(new QZ_FILE_PARA(TemplatePath));

    public static void Prepare() => SoundManager.loadSE(inSE);

    public static KeluMessage Entry(SceneObject? oya, eKELUCOMMENT mesNo, float x, float y) =>
        Entry(oya, mesNo, x, y, GrowSeconds, Ease.OutElastic, TextColor);

    /// <param name="tColor">Not used: the letters are always pink.</param>
    public static KeluMessage Entry(SceneObject? oya, eKELUCOMMENT mesNo, float x, float y, float duration, Ease ease,
        Color tColor)
    {
        var copy = s_Fl!.Copy(oya);
        var board = copy.Get<KeluMessage>()!;
        (board.scaleX, board.scaleY) = (copy.LocalScale.X, copy.LocalScale.Y);
        copy.LocalScale = new(SmallScale, SmallScale, 1);
        copy.Position = new(x, y, msgZ);
        (board.msgNumber, board.duration, board.ease, board.Stat) = (mesNo, duration, ease, (int)eKELUMES_FLAG.STAT_ANIM);
        board.MakeText();
        board.useMgBack();
        return board;
    }

    /// <summary>Changes the message of a board, or makes one if there is none.</summary>
    public static KeluMessage SetKeluMessageEx(
        KeluMessage? clsKeluMessage, SceneObject? objOya, eKELUCOMMENT eComment, float fX = defineApl.KELU_MESSAGE_X,
        float fY = defineApl.KELU_MESSAGE_Y, eSYS_LAYER_DEF eLayer = eSYS_LAYER_DEF.eL_2D_LAST)
    {
        if (clsKeluMessage != null)
        {
            clsKeluMessage.Reload(eComment);
            return clsKeluMessage;
        }

        var board = Entry(objOya, eComment, fX, fY);
        board.setLayer(eLayer);
        return board;
    }

    /// <summary>Has a message with several wordings begin with the first again.</summary>
    public static void StartOver(eKELUCOMMENT message) => s_turns.Remove(message);

    public bool Reload(eKELUCOMMENT newMsg)
    {
        if (!BeginAnimation("ChangeMsg()")) return false;
        msgNumber = newMsg;
        ShrinkTo(SmallScale).Then(() =>
        {
            Grow();
            ShowMessage();
            SoundManager.playSE(inSE);
        });
        return true;
    }

    /// <summary>Shrinks the board to nothing. It stays until it is released.</summary>
    public bool Close()
    {
        if (!BeginAnimation("Close()")) return false;
        ShrinkTo(0).Then(Rest);
        return true;
    }

    public int getStatus() => Stat;

    public void setLayer(eSYS_LAYER_DEF eLayer)
    {
        Object.SetLayerOfTree((int)eLayer);
        Label.SetLayer(eLayer);
        if (qzModel_Camera.IsCameraEngixType(eLayer)) return;
        var background = Object.Child(BackgroundName)!;
        Label.SetPosition(Label.Object.LocalPosition.WithZ(background.LocalPosition.Z + 1));
        background.LocalAngles = background.LocalAngles.WithY(180);
    }

    public void Release() => Object.Destroy();

    public void shadowOff() => Label.SetDisp_Outline(false);

    public void shadowOn() => Label.SetDisp_Outline(true);

    public void useMenuBack() => UseBackground(MenuBack, FONT_SCALE_MN_BACK, FONT_SCALE_MN_BACK);

    /// <summary>For menus in which she stands above the board.</summary>
    public void useBackBelowKelu() => UseBackground(BelowKelu, FontScaleBelowKelu, FontScaleBelowKelu);

    public void useMgBack() => UseBackground(MiniGameBack, fontScaleX, fontScaleY);

    protected override void OnStarted()
    {
        Grow();
        SoundManager.playSE(inSE, 0.25f);
        SoundManager.playSE(inSE2, 0.75f);
    }

    void MakeText()
    {
        Label = qzFontText.EntryName(m_objText, TextName, Object);
        Label.SetLineSpacing(lineSpace);
        Label.SetColors(TextColor, Color.White);
        Label.SetPosition(new(0, 0, -1));
        ShowMessage();
    }

    void ShowMessage()
    {
        string[] wordings = (qzTextManager.GetTextKeluMessage((int)msgNumber) ?? "").Split('|');
        int turn = s_turns[msgNumber] = s_turns.GetValueOrDefault(msgNumber, -1) + 1;
        Label.SetText(wordings[turn % wordings.Length]);
    }

    void UseBackground(int shown, float textScaleX, float textScaleY)
    {
        for (int i = 0; i < backObjs.Length; i++) backObjs[i].Active = i == shown;
        backObjs[shown].SetLayerOfTree(Object.Layer);
        Label.SetScale(new(textScaleX, textScaleY, 1));
    }

    bool BeginAnimation(string caller)
    {
        if (Stat != (int)eKELUMES_FLAG.REQ_NONE)
        {
            qzDebug.Warning($"{caller} this.Stat != eKELUMES_FLAG.REQ_NONE");
            return false;
        }

        Stat = (int)eKELUMES_FLAG.STAT_ANIM;
        return true;
    }

    void Grow() => Tween.ScaleTo(Object, new Axes(scaleX, scaleY), duration, ease).Named(tweenName).Then(Rest);

    Tween ShrinkTo(float scale) => Tween.ScaleTo(Object, new Axes(scale, scale), ShrinkSeconds, Ease.InBack).Named(tweenName);

    void Rest() => Stat = (int)eKELUMES_FLAG.REQ_NONE;
}
