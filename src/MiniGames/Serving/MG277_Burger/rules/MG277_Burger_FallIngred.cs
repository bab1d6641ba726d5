using static Kelu.MiniGames.MG277.MG277_FALL_INGRED_MOVE;

namespace Kelu.MiniGames.MG277;

/// <summary>"Boyon" is the bounce of what doesn't belong there.</summary>
enum MG277_FALL_INGRED_MOVE { DLAG_COMMAND, FALL_CHECK, BOYON, NONE }

/// <summary>A layer in the player's hand, and afterwards on the burger or on its way off.</summary>
sealed class MG277_Burger_FallIngred : Component
{
    /// <summary>The child that marks a layer's height.</summary>
    public const string POS_NAME = "pos_food_00";

    const float BOYON_CNT = 60, FadesFrom = 30, SET_DIV_RATIO = 0.6f, DIV_X_BOYON_MOVE = 30, DIV_Y_BOYON_MOVE = 10,
        RZ_BORON_SPD = -4;

    MG277_FALL_INGRED_MOVE s_MoveFlag;
    float s_EndY, s_StartX, s_MoveSign, s_ModelW, s_Cnt;

    public int s_KindNo { get; private set; }

    /// <summary>The finger was lifted, and it is to be judged.</summary>
    public bool CheckCommandTiming => s_MoveFlag == FALL_CHECK;

    public bool CheckMoveBoyon => s_MoveFlag == BOYON;

    public bool CheckMoveEnd => s_MoveFlag == NONE;

    /// <summary>The height at which the next layer lies on this one.</summary>
    public float GetHeight() => Object.Child(POS_NAME)!.LocalPosition.Y;

    public static MG277_Burger_FallIngred Init(SceneObject template, SceneObject parent, Vector3 place, int kind)
    {
        var model = template.Copy(parent).At(place).AsMover();
        model.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_3D_01);
        SoundManager.playSE(SE.SE_1ST_FINGER_TEST);
        return model.Add(new MG277_Burger_FallIngred
        {
            s_KindNo = kind, s_EndY = place.Y, s_ModelW = model.GetInTree<MeshRenderer>()!.Bounds.Size.X,
        });
    }

    /// <summary>Whether it would fall onto what stands there.</summary>
    public bool CheckPointIn(Vector3 place)
    {
        float reach = s_ModelW * SET_DIV_RATIO;
        return (Object.Position - place).WithY(0).LengthSquared() <= reach * reach;
    }

    /// <summary>It bounces off, away from what it touches.</summary>
    public void SetBoyonFunc(float hitX)
    {
        (s_Cnt, s_StartX, s_MoveFlag) = (0, Object.LocalPosition.X, BOYON);
        s_MoveSign = hitX > Object.Position.X ? -1 : 1;
        qzModel_Material.SetShaderAuto_Alpha(Object, qzShader.GetShader(eSHADER_TYPE_DEF.eQZ_UNLIT_TRANSPARENT));
        SoundManager.playSE(SE.KELU4_MGCOM_BOYON);
    }

    protected override void OnUpdate()
    {
        // Time is up while it is in the hand: it is gone, as if let go beside the burger.
        if (s_MoveFlag is DLAG_COMMAND or FALL_CHECK && keluGameInfo.GET_MG_STATE() >= MG_STATE_DEF.END) Object.Destroy();
        else if (s_MoveFlag == DLAG_COMMAND) Follow();
        else if (s_MoveFlag == BOYON) Bounce();
    }

    void Follow()
    {
        if (!qzInput.IsTpDat())
        {
            Object.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_DEFALUT);
            s_MoveFlag = FALL_CHECK;
            return;
        }

        var finger = qzInput.GetTpDat().m_vec3Touch;
        var plane = Object.Parent!.PointToWorld(s_EndY * Vector3.UnitY);
        var hit = qzScreenUtil.qzGetPointOfWorld(SceneCameras.Main!, finger.X, finger.Y, plane);
        if (hit.m_bResult) Object.Position = hit.m_vec3HitPosition;
    }

    void Bounce()
    {
        s_Cnt += qzSysDef.qzCOUNT_UP();
        float share = Math.Min(s_Cnt / BOYON_CNT, 1);
        Object.LocalPosition = Object.LocalPosition with
        {
            X = s_StartX + s_MoveSign * DIV_X_BOYON_MOVE * share, Y = s_EndY + DIV_Y_BOYON_MOVE * Maths.Sin(180 * share),
        };
        Object.LocalAngles += new Vector3(0, 0, s_MoveSign * RZ_BORON_SPD * qzSysDef.qzCOUNT_UP());
        qzModel_Material.SetAlpha_AllRenders(Object, 1 - Maths.InverseLerp(FadesFrom, BOYON_CNT, s_Cnt));
        if (share >= 1) s_MoveFlag = NONE;
    }
}
