using static Kelu.MiniGames.MG097.MG097_TOOL_MOVE;

namespace Kelu.MiniGames.MG097;

enum MG097_TOOL_MOVE { TOUCH_COMMAND, FUTTOBI, NEXT_IN, END }

/// <summary>The sieve over the bowl: it takes the clicks, leans, and flies off when it leans too far.</summary>
sealed class MG097_PowderSpirit_Tool : Component
{
    const int POWDER_SPIRIT_COMMAND_PLUS_ANGLE_CNT_DIV = 2, Tipping = 5;
    const float BOWL_TOP_Y = 12, ONE_WAVE_CNT = 10, WAVE_DIV_MIN = 2, FUTTOBI_SPD = 2, FUTTOBI_ROLL_SPD = 20;
    const float POWDER_SPIRIT_ONE_MOVE_ROTATE = 9, POWDER_SPIRIT_MOVE_ROTATE_SPD = 9;
    const float P_X_POWDER_SPIRIT_COMMAND_YAJI_L = 168, P_X_POWDER_SPIRIT_COMMAND_YAJI_R = -150;

    Camera s_Camera = null!;
    SceneObject p_BaseObj = null!, _hoop = null!;

    /// <summary>
    /// Casts the shadow while the sieve only leans. The sieve's own would have most of the table shaded anew in every frame.
    /// </summary>
    SceneObject _shadow = null!;
    SieveFlour p_KonaObj = null!;
    MG_IngredMove? s_IngredMove;
    Vector3 _start;
    MG097_TOOL_MOVE s_MoveFlag;
    float s_NowAngle, s_FuttobiAngle;
    bool s_CommandFlag;

    /// <summary>How far it leans, in clicks: to the player's right when positive.</summary>
    public int s_AngleCnt { get; private set; }

    /// <summary>The side of the last click.</summary>
    public bool IsRightSide { get; private set; }

    public bool IsFlying => s_MoveFlag == FUTTOBI;

    public bool IsComing => s_MoveFlag == NEXT_IN;

    /// <summary>Whether hands can hold it.</summary>
    public bool IsOverBowl => s_MoveFlag == TOUCH_COMMAND;

    public static MG097_PowderSpirit_Tool SetInit(MG097_Flour flour, SceneObject parent, Camera camera)
    {
        var root = parent.AddChild("Sieve", new(0, BOWL_TOP_Y, 0)).AsMover();
        var shaken = root.AddChild("Shaken").AsMover();
        var hoop = Tool_Common.Load(eRES_TOOL_COMMON.tool_hurui_01)!.Copy(shaken);
        var shadow = hoop.Copy(parent).At(root.LocalPosition).Hidden();
        foreach (var part in shadow.GetAllInTree<MeshRenderer>(includeInactive: true)) part.ShadowOnly = true;
        root.Add(new BoxCollider
        {
            Center = new(0, Tools.SieveHeight / 2, 0),
            Size = new(2 * Tools.SieveRadius + 5, Tools.SieveHeight + 2, 2 * Tools.SieveRadius),
            IsTrigger = true,
        });
        return root.Add(new MG097_PowderSpirit_Tool
        {
            s_Camera = camera, p_BaseObj = shaken, p_KonaObj = SieveFlour.Build(shaken, flour), _start = root.LocalPosition,
            _hoop = hoop, _shadow = shadow,
        });
    }

    /// <summary>What was poured in covers what lay there.</summary>
    public void SetToolKonaChange() => p_KonaObj.TakeMore();

    public void SetScaleYRatio(float ratio) => p_KonaObj.Share = ratio;

    /// <summary>A click has shaken it since this was last asked.</summary>
    public bool TakeCommand()
    {
        bool isCommand = s_CommandFlag;
        s_CommandFlag = false;
        return isCommand;
    }

    /// <summary>Where arrows say to click, from its middle on the screen: they turn with it.</summary>
    public (Vector3 Right, Vector3 Left) GetPowderSpiritYajiPos()
    {
        var along = new Vector3(-Maths.Cos(s_NowAngle), -Maths.Sin(s_NowAngle), 0);
        return (P_X_POWDER_SPIRIT_COMMAND_YAJI_L * along, P_X_POWDER_SPIRIT_COMMAND_YAJI_R * along);
    }

    public void SetNextIn()
    {
        (Object.LocalPosition, Object.LocalAngles) = (_start, Vector3.Zero);
        s_IngredMove = MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.IN);
        s_MoveFlag = NEXT_IN;
    }

    public MG_IngredMove SetEndOut()
    {
        s_MoveFlag = END;
        return MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.OUT)!;
    }

    /// <summary>Every frame of play.</summary>
    public void Move()
    {
        switch (s_MoveFlag)
        {
            case TOUCH_COMMAND:
                if (qzCommon.chkTPcellJust_Camera(Object, s_Camera)) Press();
                if (s_MoveFlag == TOUCH_COMMAND) Lean(POWDER_SPIRIT_ONE_MOVE_ROTATE * s_AngleCnt);
                break;
            case FUTTOBI: Fly(); break;
            case NEXT_IN when s_IngredMove!.Get_End():
                s_IngredMove.Release();
                s_MoveFlag = TOUCH_COMMAND;
                break;
            case END: Lean(0); break;
        }
        if (_shadow.Active != IsOverBowl) ChangeShadow();
    }

    void ChangeShadow()
    {
        _shadow.Active = IsOverBowl;
        foreach (var part in _hoop.GetAllInTree<MeshRenderer>()) part.CastsShadow = !IsOverBowl;
    }

    void Press()
    {
        var touch = qzInput.GetTpDat().m_vec3Touch;
        IsRightSide = qzModel_Matrix.Get_ScreenTranse(touch.X, touch.Y).X < 0;
        int side = IsRightSide ? 1 : -1;
        bool isNearTipping = side * s_AngleCnt + POWDER_SPIRIT_COMMAND_PLUS_ANGLE_CNT_DIV >= Tipping;
        s_AngleCnt += side * (isNearTipping ? 1 : 1 + Chance.Range(0, POWDER_SPIRIT_COMMAND_PLUS_ANGLE_CNT_DIV));
        if (Math.Abs(s_AngleCnt) >= Tipping)
        {
            SoundManager.playSE(SE.KELU4_MGCOM_BOYON);
            (s_FuttobiAngle, s_NowAngle, s_AngleCnt, s_MoveFlag) = (IsRightSide ? 135 : 45, 0, 0, FUTTOBI);
            return;
        }

        task_ModelWarning.EntryPlay(p_BaseObj, new(WAVE_DIV_MIN, 0, 0), ONE_WAVE_CNT)!.Set_SE(SE.SE_MAX);
        SoundManager.playSE(SE.SE_KONAFURUI);
        p_KonaObj.Hop();
        s_CommandFlag = true;
    }

    void Lean(float angle)
    {
        s_NowAngle = Maths.MoveTowards(s_NowAngle, angle, POWDER_SPIRIT_MOVE_ROTATE_SPD * qzSysDef.qzCOUNT_UP());
        Object.LocalAngles = new(0, 0, s_NowAngle);
    }

    void Fly()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        var way = new Vector3(Maths.Cos(s_FuttobiAngle), Maths.Sin(s_FuttobiAngle), 0);
        Object.LocalPosition += FUTTOBI_SPD * frames * way;
        Object.LocalAngles += new Vector3(0, 0, way.X < 0 ? FUTTOBI_ROLL_SPD : -FUTTOBI_ROLL_SPD) * frames;
    }
}
