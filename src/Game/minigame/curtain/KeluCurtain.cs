using static Kelu.Game.eKELU_CURTAIN_PROC;

namespace Kelu.Game;

/// <summary>The steps of the curtain. _WAIT is the time before it has ever moved.</summary>
public enum eKELU_CURTAIN_PROC { _WAIT, _CLOSING, _CLOSING_WAIT, _CLOSED, _OPENING, _OPENING_WAIT, _OPENED, _MAX }

/// <summary>
/// The one curtain behind which scenes change: a quilt of picture panels that come and go in a shuffled order, or in the dojo
/// four sliding doors. Scenes move it through <see cref="_MenuSystem.SET_CURTAIN_REQUEST(CURTAIN_REQ)"/>.
/// </summary>
public sealed partial class KeluCurtain : Component
{
    public const string TemplatePath = _Morvane_Folder.COM_PROP + "KeluCurtain";

    const float UsualPanelSize = 160;

    public SceneObject m_prefabDoujouCurtain = null!;
    public Sprite m_spKeluIcon = null!;
    public Sprite m_spLoadIcon = null!;

    eKELU_CURTAIN_PROC m_eProc;
    bool m_bModeDoujou, _wasClosed;

    public static string SheetPath(int iLoadNo) => $"{_Fenk_Folder.SCENE_CHANGE}screenChange_{iLoadNo:00}_00";

    /// <param name="iLoadNo">The picture set: 0 is the usual one, the others belong to the seasons.</param>
    public static void LoadAll(int iLoadNo)
    {
        var data = _MenuSystem.GET_CURTAIN_LOADBUFF();
        data.m_prefabObj = Load();
        loadSprite(data, iLoadNo);
    }

    public static void ReloadCurtain(int iLoadNo)
    {
        var data = _MenuSystem.GET_CURTAIN_LOADBUFF();
        loadSprite(data, iLoadNo);
        var curtain = _MenuSystem.GetComp_Curtain();
        if (curtain == null) return;
        curtain.m_spriteArray = data.m_spriteArray;
        curtain.Initialize();
    }

    /// <summary>The curtain shows the pictures from its next rebuild on.</summary>
    public static void SetCurtainTex(Sprite[] spriteArray)
    {
        if (_MenuSystem.GET_CURTAIN_LOADBUFF() is { } data) data.m_spriteArray = spriteArray;
        else qzDebug.Warning("clsCurtainData is null");
    }

    public static KeluCurtain Entry(LOAD_DATA clsLoadData, SceneObject? parent, Vector3 pos) =>
        Entry(clsLoadData, parent, pos, UsualPanelSize, iCnt_Width: qzSystem.s_bAspect_Over ? 10 : 8, iCnt_Height: 4);

    public static KeluCurtain Entry(
        LOAD_DATA clsLoadData, SceneObject? parent, Vector3 pos, float fSize_Pannel, int iCnt_Width, int iCnt_Height)
    {
        var curtain = clsLoadData.m_prefabObj!.Copy(parent).At(pos).Get<KeluCurtain>()!;
        (curtain.c_fSize_Pannel, curtain.c_iNum_PutYoko, curtain.c_iNum_PutTate) = (fSize_Pannel, iCnt_Width, iCnt_Height);
        curtain.m_spriteArray = clsLoadData.m_spriteArray;
        curtain.Initialize();
        return curtain;
    }

    public void SetClose()
    {
        if (IsOpened()) Begin(_CLOSING, SE.MENU_WIPE_OUT);
        else qzDebug.Report("Set close is only Wait or Opened!!!");
    }

    public void SetOpen()
    {
        if (IsClosed()) Begin(_OPENING, SE.MENU_WIPE_IN);
        else qzDebug.Warning("Set open is only Closed!!!");
    }

    public bool IsClosed() => m_eProc == _CLOSED;

    public bool IsOpened() => m_eProc is _WAIT or _OPENED;

    /// <summary>END whenever the curtain is at rest, be it open or closed.</summary>
    public SCENE_WHITE_FADE_STATUS Get_FadeStatus() =>
        IsOpened() || IsClosed() ? SCENE_WHITE_FADE_STATUS.END : SCENE_WHITE_FADE_STATUS.MOVE;

    /// <summary>Only to be changed while the curtain is open.</summary>
    public void SetModeDoujouFlag(bool bDoujouOn) => m_bModeDoujou = bDoujouOn;

    protected override void OnUpdate()
    {
        if (m_bModeDoujou) MoveDoors();
        else MovePanels();
    }

    // The frame in which it is told to open still counts as covered: the first panels only begin to fade.
    protected override void OnLateUpdate() => (Screen.IsCovered, _wasClosed) = (_wasClosed, IsClosed());

    static SceneObject? Load() => qzFileIO.LoadObjectOne(new QZ_FILE_PARA(TemplatePath));

    static void loadSprite(LOAD_DATA data, int iLoadNo)
    {
        if (iLoadNo == data.m_iSpriteLoadNo) return;
        data.m_spriteArray = qzSprite.Load(SheetPath(iLoadNo));
        data.m_iSpriteLoadNo = iLoadNo;
    }

    void Initialize()
    {
        BuildPanels();
        BuildDoors();
    }

    void Begin(eKELU_CURTAIN_PROC step, SE sound)
    {
        ShuffleAppList();
        Enter(step);
        if (!m_bModeDoujou) SoundManager.playSE(sound);
    }

    void Enter(eKELU_CURTAIN_PROC step) => (m_eProc, m_iCnt_NowApp, m_fCounter) = (step, 0, 0);

    /// <summary>What the menu system keeps loaded for the curtain.</summary>
    public sealed class LOAD_DATA
    {
        public SceneObject? m_prefabObj;
        public Sprite[] m_spriteArray = [];
        public int m_iSpriteLoadNo = -1;
    }
}
