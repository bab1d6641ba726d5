/*
 * Carries one food through its life, with s_MoveFlag as the state. SetInit copies a template and
 * starts the hop in; OnUpdate then makes the changes that depend on time, while the game polls the
 * Check methods and calls SetOKAnim, SetNGAnim or SetOutAnim in answer. The food is one rigid body
 * until it is cut, and each half has its own from then on. A food that was cut stays in ANIM_END
 * until the game sends it off, and after either way out it destroys itself.
 */
using static Kelu.MiniGames.MG017.MG017_INGRED_MOVE;

namespace Kelu.MiniGames.MG017;

enum MG017_INGRED_MOVE { IN, WAIT, NG_OUT, CUT_ANIM, ANIM_END, OUT, END }

/// <summary>A food to halve: it hops in, waits, falls in two and hops away, or is knocked off the board.</summary>
public sealed class MG017_DivideCut_Ingred : Component, IContactListener
{
    const float INGRED_IN_CNT = 30, INGRED_IN_CNT_FAST = 15, NG_OUT_CNT = 60, NG_FADE_START_CNT = 30;
    const float CUT_ANIM_CNT = 30, CUT_ANIM_CNT_FAST = 15;

    /// <summary>How large it still is when it gets there.</summary>
    const float OnPlatter = 0.5f;

    /// <summary>A contact from above doesn't knock it off.</summary>
    const float FromAbove = -0.75f;

    static readonly Vector3 OkPush = new(-10, 0, 0), NgPush = new(-20, 10, 0), TippingPoint = new(1, 10, 0);

    /// <summary>Keeps a half that is pushed away on the board.</summary>
    static readonly PhysicsMaterial Grippy = new(Friction: 1.2f) { FrictionRule = CombineRule.Maximum };

    /// <summary>The half that stays, and the one that is pushed away.</summary>
    public SceneObject[] p_DividePart = [];

    SceneObject _knife = null!;
    RigidBody _body = null!;
    MG_IngredMove s_MoveTask = null!;
    MG017_INGRED_MOVE s_MoveFlag;
    float s_Cnt, s_SpdRatio;
    /// <summary>
    /// s_HouchouHitFlag is never cleared, which is enough because a food that was hit doesn't come
    /// back into play.
    /// </summary>
    bool s_HouchouHitFlag, s_FadeStartFlag, _tips;

    /// <param name="tips">Whether the half that is cut off tips over rather than slides away.</param>
    internal static MG017_DivideCut_Ingred SetInit(
        SceneObject in_IngredData, SceneObject in_OyaObj, SceneObject knife, float in_SpdRatio, bool tips)
    {
        var food = in_IngredData.Copy(in_OyaObj).Get<MG017_DivideCut_Ingred>()!;
        (food._knife, food.s_SpdRatio, food._tips) = (knife, in_SpdRatio, tips);
        // Comes after the fields are set, since the length of the hop depends on s_SpdRatio.
        food.HopIn();
        return food;
    }

    public bool CheckWait() => s_MoveFlag == WAIT;

    public bool CheckAnimEnd() => s_MoveFlag == ANIM_END;

    public bool CheckHouchouHit() => s_HouchouHitFlag;

    public void SetNGAnim()
    {
        s_MoveTask.Release();
        (_body.IsKinematic, _body.UseGravity) = (false, true);
        _body.AddForce(Object.Parent!.DirectionToWorld(NgPush), ForceMode.Impulse);
        (s_Cnt, s_MoveFlag) = (0, NG_OUT);
    }

    public void SetOKAnim()
    {
        // The shared body goes first, so that each half can move by its own.
        _body.Remove();
        var halves = Array.ConvertAll(p_DividePart,
            half => half.Add(new RigidBody { Interpolation = Interpolation.Interpolate }));
        var push = Object.Parent!.DirectionToWorld(OkPush);
        // Pushing at a point high above the food's origin adds a turn to the shove, so the half
        // topples. Without a point it's merely shoved.
        if (_tips) halves[1].AddForceAt(push, Object.PointToWorld(TippingPoint), ForceMode.Impulse);
        else halves[1].AddForce(push, ForceMode.Impulse);
        (s_Cnt, s_MoveFlag) = (0, CUT_ANIM);
    }

    /// <param name="goal">Its place on the platter, if there is one left.</param>
    public void SetOutAnim(SceneObject? goal)
    {
        foreach (var half in p_DividePart)
        {
            // The halves must now ride along with their parent. Physics would pull them away from
            // it, and their colliders could catch on things on the way.
            half.Get<RigidBody>()!.IsKinematic = true;
            half.Get<Collider>()!.Enabled = false;
        }

        s_MoveTask = MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.OUT)!;
        // The move works in the parent's space, so the goal is converted from world space. Without
        // a goal the usual way out is kept.
        if (goal != null) s_MoveTask.EndAt(Object.Parent!.PointFromWorld(goal.Position), OnPlatter * Object.LocalScale);
        s_MoveFlag = OUT;
    }

    public void OnContactEnter(in Contact contact)
    {
        // Only the hop in is at risk; once the food waits, the blade may touch it. A normal within
        // about 41 degrees of straight down counts as from above, while one from the side, with Y
        // near 0, is a hit.
        if (s_MoveFlag == IN && contact.Other.Object.Parent == _knife && contact.Normal.Y > FromAbove) s_HouchouHitFlag = true;
    }

    protected override void OnUpdate()
    {
        switch (s_MoveFlag)
        {
            case IN when s_MoveTask.Get_End():
                s_MoveTask.Release();
                _body.IsKinematic = true;
                s_MoveFlag = WAIT;
                break;
            case NG_OUT:
                if (FrameCounter.Reaches(ref s_Cnt, NG_OUT_CNT)) Object.Destroy();
                else if (s_Cnt >= NG_FADE_START_CNT) Fade(1 - (s_Cnt - NG_FADE_START_CNT) / (NG_OUT_CNT - NG_FADE_START_CNT));
                break;
            // From 30 frames at the slowest to 15 at the fastest; a ratio of 0.5 gives 22.5.
            case CUT_ANIM when FrameCounter.Reaches(ref s_Cnt, float.Lerp(CUT_ANIM_CNT, CUT_ANIM_CNT_FAST, s_SpdRatio)):
                s_MoveFlag = ANIM_END;
                break;
            case OUT when s_MoveTask.Get_End():
                Object.Destroy();
                break;
        }
    }

    void HopIn()
    {
        _body = Object.Add(new RigidBody { UseGravity = false, CollisionDetection = CollisionDetection.Continuous });
        foreach (var half in p_DividePart) half.Add(new MeshCollider { Convex = true, Material = Grippy });
        s_MoveTask = MG_IngredMove.Entry(
            Object, eINGRED_MOVE_MODE.IN, null, MG_IngredMove.MOVE_WIDTH / 2, MG_IngredMove.MOVE_HEIGHT / 2,
            float.Lerp(INGRED_IN_CNT, INGRED_IN_CNT_FAST, s_SpdRatio))!;
    }

    void Fade(float alpha)
    {
        // The shader is changed once, at the first call; later calls set only alpha.
        if (!s_FadeStartFlag)
        {
            s_FadeStartFlag = true;
            qzModel_Material.SetShaderAuto_Alpha(Object, qzShader.GetShader(eSHADER_TYPE_DEF.eQZ_UNLIT_TRANSPARENT));
        }

        qzModel_Material.SetAlpha_AllRenders(Object, alpha);
    }
}
