using static Kelu.MiniGames.MG359.STAB_PICK;

namespace Kelu.MiniGames.MG359;

/// <summary>How far from the block's middle a pick is set, and on which side.</summary>
enum STAB_PICK { NONE, SHORT_RIGHT, SHORT_LEFT, MIDDLE_RIGHT, MIDDLE_LEFT, LONG_RIGHT, LONG_LEFT }

/// <summary>A pick that was set into the ice. It stabs once.</summary>
sealed class MG359_CrushIce_ItemTask : Component
{
    const float ITEM_FADE_CNT = 5, SHORT_DISTANCE = 1.6f, MIDDLE_DISTANCE = 3.6f;

    /// <summary>By kind: its place along the block, how it knocks that, and how it leans.</summary>
    static readonly (float X, float Knock, float Tilt)[] Kinds =
        [(0, 0, 0), (-0.8f, 1, 15), (0.8f, -1, -15), (-3.2f, 2, 30), (3.2f, -2, -30), (-4.8f, 3, 45), (4.8f, -3, -45)];

    Animator _animator = null!;
    STAB_PICK s_StabPick;

    /// <summary>The block goes twice as far, away from the pick.</summary>
    public float Knock => Kinds[(int)s_StabPick].Knock;

    public bool IsEndAnim => qzModelAnim_Mecanim.IsEnd(_animator, 0);

    /// <param name="beside">From the block's middle to the touch.</param>
    /// <param name="last">The kind before, which a touch at the very middle repeats.</param>
    public static STAB_PICK KindAt(float beside, STAB_PICK last) => (MathF.Abs(beside), beside > 0) switch
    {
        (0, _) => last,
        ( <= SHORT_DISTANCE, var isLeft) => isLeft ? SHORT_LEFT : SHORT_RIGHT,
        ( <= MIDDLE_DISTANCE, var isLeft) => isLeft ? MIDDLE_LEFT : MIDDLE_RIGHT,
        (_, var isLeft) => isLeft ? LONG_LEFT : LONG_RIGHT,
    };

    public static Vector3 SearchPos(STAB_PICK kind, float height) => new(Kinds[(int)kind].X, height, 0);

    public static MG359_CrushIce_ItemTask SetInit(SceneObject template, SceneObject block, float height, STAB_PICK kind)
    {
        var pick = template.Copy(block).At(SearchPos(kind, height)).Turned(0, 0, Kinds[(int)kind].Tilt);
        return pick.Add(new MG359_CrushIce_ItemTask { s_StabPick = kind, _animator = pick.GetInTree<Animator>()! });
    }

    public void SetReleaseAnim() =>
        task_CellFade.EntryTask_Kill(Object, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, ITEM_FADE_CNT, useBase: true,
            killObject: true);

    protected override void OnStarted() =>
        task_CellFade.EntryTask_Kill(Object, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.IN, ITEM_FADE_CNT, useBase: true);
}
