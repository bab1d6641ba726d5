namespace Kelu.Game;

/// <summary>
/// The till of a shop game: each sale pops up with its points below the score, where nothing is played, and pushes the older
/// pop-ups back.
/// </summary>
public sealed class task_DispShopChallengeScore : Component
{
    const float DIV_ONE_DISP_USE_Z = 3, P_Z_ONE_DISP_USE_MAX = defineApl.Z_EFF - 0.5f;

    static readonly Vector3 POS_DISP = new(190, -54, defineApl.Z_SCORE_DISP);
    static readonly Vector3 REGISTER_ICON_POS = new(120, 0, 38), REGISTER_ICON_SCA = new(0.6f, 0.6f, 1);
    static readonly Vector3 REGISTER_ICON_ROT = Widget.FacingLast;

    public SceneObject p_task_DispShopChallengeScore_One = null!;
    public Sprite p_RegisterIcon = null!;

    readonly List<task_DispShopChallengeScore_One> s_TaskList = [];

    public static task_DispShopChallengeScore SetInit(SceneObject template, SceneObject? parent)
    {
        var till = Widget.Put(template, parent, Vector3.Zero).Get<task_DispShopChallengeScore>()!;
        Widget.Put(till.p_RegisterIcon, till.Object, REGISTER_ICON_POS, REGISTER_ICON_SCA, eSYS_LAYER_DEF.eL_2D_LAST)
            .LocalAngles = REGISTER_ICON_ROT;
        return till;
    }

    public static void LoadSE() => task_DispShopChallengeScore_One.LoadSE();

    public void SetScoreDisp(int Score)
    {
        foreach (var older in s_TaskList)
        {
            older.Depth = Math.Min(older.Depth + DIV_ONE_DISP_USE_Z, P_Z_ONE_DISP_USE_MAX);
            if (older.Depth >= P_Z_ONE_DISP_USE_MAX)
                older.SetNotWaitOutFlag();
        }
        s_TaskList.Add(task_DispShopChallengeScore_One.SetInit(p_task_DispShopChallengeScore_One, Object, POS_DISP, Score));
    }

    protected override void OnUpdate()
    {
        for (int i = 0; i < s_TaskList.Count; i++)
        {
            if (!s_TaskList[i].CheckEnd())
                continue;
            for (int older = 0; older < i; older++)
            {
                if (s_TaskList[older].Depth < P_Z_ONE_DISP_USE_MAX)
                    s_TaskList[older].Depth -= DIV_ONE_DISP_USE_Z;
            }
            s_TaskList[i].Release();
            s_TaskList.RemoveAt(i--);
        }
    }
}
