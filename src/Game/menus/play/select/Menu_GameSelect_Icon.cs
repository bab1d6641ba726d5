namespace Kelu.Game;

/// <summary>Whether the strip of icons is coming or going.</summary>
public enum eMGSI_TOUCH_ANIM_INOUT_DEF { NONE, IN, OUT, MAX }

/// <summary>What a finger does to an icon. KETTEI is a decision.</summary>
public enum eMGSI_TOUCH_STATE_DEF { NONE, STAY, SELECT, KETTEI, MAX }

/// <summary>
/// The steps of the current recipe as a row of icons. In step select it marks the way so far and lets the player pick a
/// step; for the recipe's result it shows the bare icons.
/// </summary>
public sealed partial class Menu_GameSelect_Icon : Component
{
    /// <summary>A step's icon and its button. A short play skips some steps.</summary>
    sealed record ICON_DATA(SceneObject m_objItem_Entry, task_SpriteButton Button, bool m_bSkip);

    const int MG_SELECT_RES_ICON_MAX = keluGameInfo.RECIPE_PROCESS_MAX + 1;
    const float MG_SELECT_ICON_POS_Y = -250, MG_SELECT_ICON_SCALE = 2.1f, MG_SELECT_ICON_WIDTH = 64;
    const float MG_SELECT_ICON_COLLIDE_LEN = 50;
    const float FRAME_ANIM_IN = 10;
    const int NoIcon = -1;

    static readonly Vector3 VEC_SCA_MGICON = new(0.65f, 0.65f, 1);
    static readonly Vector2 TouchCenter = new(0, 20);
    static readonly Color COL_RECIPEICON_OFF = new(0.5f, 0.5f, 0.5f);

    public SceneObject m_objMGIconBase = null!, m_objCheck = null!;

    /// <summary>Lets every icon be touched.</summary>
    public bool _DEBUG_FREE_TOUCH_MODE;

    /// <summary>The icon that is being held.</summary>
    public int m_iTouchNo = NoIcon;
    public eMGSI_TOUCH_ANIM_INOUT_DEF m_eAnimInOut;

    readonly List<ICON_DATA> m_clsIconData_List = [];
    Sprite?[] m_clsFileData_Array = [];
    SceneObject m_objOya = null!;
    bool m_bPractice;
    bool m_bNoraml;
    bool m_bTouchProcOn;

    /// <summary>The step at which the dojo was left; 0 for none.</summary>
    int m_iDoujyou_MGCurNo;

    /// <summary>Its icons are 115 units wide and 134 apart, with their middles 217 below the strip.</summary>
    public static SceneObject Template => UiTemplates.Of<Menu_GameSelect_Icon>();

    static int CurrentStep => keluGameInfo.GET_MGCURNO();

    public static Menu_GameSelect_Icon Entry(SceneObject template, SceneObject? objOya, Vector3 vec3Pos) =>
        Placing.Copy<Menu_GameSelect_Icon>(template, objOya, vec3Pos);

    public void LoadIcon()
    {
        m_clsFileData_Array = keluFunc_Menu.ReadKelu_MGIcon_Recipe(keluGameInfo.MG_GET_RECIPENO());
        if (m_clsFileData_Array.Length >= MG_SELECT_RES_ICON_MAX)
            qzDebug.Warning($"over Buffer:{m_clsFileData_Array.Length}[{MG_SELECT_RES_ICON_MAX}]");
    }

    /// <summary>Despite its name: true while the icons are still loading.</summary>
    public bool IsLoadIconEnd() => keluFunc_Menu.IsReadKelu_MGIcon_Recipe_End();

    public void EntryIcon(bool bPractice)
    {
        m_bPractice = bPractice;
        if (keluGameInfo.CHK_MENU_MODE_DOUJYOU())
            m_iDoujyou_MGCurNo = keluSaveData.GET_SAVE_DOUJYOU_RECIPE_CLEAR_CNT(keluGameInfo.MG_GET_RECIPENO());

        float width = MG_SELECT_ICON_WIDTH * MG_SELECT_ICON_SCALE * Math.Max(m_clsFileData_Array.Length - 1, 0);
        m_objOya = Object.AddChild("MGIcon_Oya", new(-width / 2, MG_SELECT_ICON_POS_Y, 0))
            .Scaled(MG_SELECT_ICON_SCALE, MG_SELECT_ICON_SCALE, 1);
        foreach (var (step, sprite) in m_clsFileData_Array.Index()) m_clsIconData_List.Add(BuildIcon(step, sprite));
        setAnimIn();
        if (!m_bNoraml) StartRoutine(Run());
    }

    /// <summary>The icons alone, on any layer.</summary>
    public void EntryIcon_Normal(Vector3 vec3Pos, Vector3 vec3Sca, eSYS_LAYER_DEF eLayer)
    {
        m_bNoraml = true;
        EntryIcon(bPractice: false);
        (Object.LocalPosition, Object.LocalScale) = (vec3Pos, vec3Sca);
        if (!qzModel_Camera.IsCameraEngixType(eLayer)) Object.LocalAngles = Object.LocalAngles.WithY(180);
        qzModelUtil.SetLayer(m_objOya, eLayer);
    }

    /// <summary>The icon that a finger is on, or −1.</summary>
    public int IsSelectIcon() => m_clsIconData_List.FindIndex(static icon => icon.Button.IsButtonTouch_Select());

    /// <summary>The icon that was pressed in this frame, or −1.</summary>
    public int IsKetteiIcon() => m_clsIconData_List.FindIndex(static icon => icon.Button.IsButtonTouch());

    /// <summary>Outside practice only the current step can be touched, and that at which the dojo was left.</summary>
    public void SetButtonTouchOn(bool bTouchProcOn)
    {
        foreach (var (step, icon) in m_clsIconData_List.Index())
        {
            if (_DEBUG_FREE_TOUCH_MODE || m_bPractice || step == CurrentStep || (step > 0 && step == m_iDoujyou_MGCurNo))
                icon.Button.SetButtonTouchOn(bTouchProcOn);
        }
        m_bTouchProcOn = bTouchProcOn;
    }

    public void RestartSelectIcon() => m_iTouchNo = NoIcon;

    public void SetTask_GSIcon_Out() => m_eAnimInOut = eMGSI_TOUCH_ANIM_INOUT_DEF.OUT;

    public bool IsAnimEnd() => m_eAnimInOut == eMGSI_TOUCH_ANIM_INOUT_DEF.NONE;

    public SceneObject? GetMGIconObj(int iMGCur)
    {
        if ((uint)iMGCur < m_clsIconData_List.Count) return m_clsIconData_List[iMGCur].m_objItem_Entry;

        qzDebug.Warning($"over IndexNo:{iMGCur}[{m_clsIconData_List.Count}]");
        return null;
    }

    public void setAnimIn()
    {
        foreach (var icon in m_clsIconData_List)
            icon.m_objItem_Entry.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, FRAME_ANIM_IN);
    }

    bool IsDone(int step, bool isSkipped) => step < CurrentStep && !isSkipped && !m_bPractice;

    ICON_DATA BuildIcon(int step, Sprite? sprite)
    {
        var holder = m_objOya.AddChild($"MGIconOya{step}");
        var icon = m_objMGIconBase.Copy(holder).At(MG_SELECT_ICON_WIDTH * step, 0, 1);
        icon.LocalScale = VEC_SCA_MGICON;
        GameIconArt.Show(icon, sprite);
        icon.Add(new FlatCircleCollider { Offset = TouchCenter, Radius = MG_SELECT_ICON_COLLIDE_LEN });

        bool isSkipped = keluGameInfo.CHK_MENU_MODE_FOODON() && !keluGameInfo.getGameInfo().m_clsRecipeTbl_Array![step].IsKeyStep;
        if (isSkipped) qzModel_Material.SetColor_AllRenders(icon, COL_RECIPEICON_OFF);
        if (!m_bNoraml && IsDone(step, isSkipped)) m_objCheck.Copy(icon);

        var button = task_SpriteButton.EntrySpriteButton_AddComp(holder, icon);
        button.SetDef_Open(true);
        button.SetPara_TouchEndAnim(true);
        button.SetPara_ColorOff(true);
        button.SetAutoZOFF();
        return new(icon, button, isSkipped);
    }
}
