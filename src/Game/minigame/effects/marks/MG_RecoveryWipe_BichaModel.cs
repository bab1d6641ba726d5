/*
 * Moves one blob through two timed phases, flight and slide, that share one frame counter. SetInit
 * creates the blob and SetPosData gives it its path; both must precede the first update, or it
 * would fly from the origin to the origin. The spill that owns it polls CheckHit and CheckEnd.
 * Reaching the end only stops the motion and leaves the object in place.
 */
namespace Kelu.Game;

public enum BICHA_MOVE_ { B_FLY, B_FALL, B_END }

/// <summary>One blob of a spill: it flies at the screen, ever faster, and slides down it while it fades.</summary>
public sealed class MG_RecoveryWipe_BichaModel : Component
{
    const float s_MoveCntMax = 24;
    const float s_FallSpdY_Fast = -10, s_FallSpdY_Slow = -2;
    const float s_OutPosY = -800;
    const float s_StartSize = 0.1f;

    float s_EndSize = 1;
    Vector2 s_StartPos;
    Vector2 s_EndPos;
    float s_Cnt;
    List<SpriteRenderer> s_comRenders = [];
    BICHA_MOVE_ s_MoveFlag;

    public static MG_RecoveryWipe_BichaModel SetInit(
        SceneObject? in_AddCompObj, SceneObject in_BechaData, float x, float y, float z)
    {
        var blob = EffectSpawn.CopyAt(in_BechaData, new(x, y, z), new(0, 0, Chance.Range(0f, 360f)));
        blob.SetParent(in_AddCompObj);
        blob.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_2D_COM);
        blob.LocalScale = new(s_StartSize);
        return blob.Add(new MG_RecoveryWipe_BichaModel { s_comRenders = blob.GetAllInTree<SpriteRenderer>() });
    }

    public void Paint(Color color)
    {
        // Swaps the sprite and leaves the renderer's colour alone, which Slide needs for the fade.
        foreach (var picture in s_comRenders) picture.Sprite = MarkSprites.Splat(color);
    }

    public void SetPosData(float in_StartPosX, float in_StartPosY, float in_EndPosX, float in_EndPosY, float in_EndSize) =>
        (s_StartPos, s_EndPos, s_EndSize) = (new(in_StartPosX, in_StartPosY), new(in_EndPosX, in_EndPosY), in_EndSize);

    public bool CheckEnd() => s_MoveFlag == BICHA_MOVE_.B_END;

    /// <summary>
    /// Stays true through the slide and after the end.
    /// </summary>
    public bool CheckHit() => s_MoveFlag != BICHA_MOVE_.B_FLY;

    public void Release() => Object.Destroy();

    protected override void OnUpdate()
    {
        if (s_MoveFlag == BICHA_MOVE_.B_FLY) Fly();
        else if (s_MoveFlag == BICHA_MOVE_.B_FALL) Slide();
    }

    /// <summary>
    /// The cap keeps the share at 1 or below and lets the counter land exactly on the limit.
    /// </summary>
    float Advance(float frames) => (s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), frames)) / frames;

    void Fly()
    {
        // Slow start, fast finish: halfway in time, way is 1 - cos 45° = 0.29. Size uses its
        // square, about 0.09, so the blob seems to rush closer at the last moment.
        float way = 1 - Maths.Cos(90 * Advance(s_MoveCntMax));
        Object.Position = Vector2.Lerp(s_StartPos, s_EndPos, way).WithZ(Object.Position.Z);
        Object.LocalScale = new(float.Lerp(s_StartSize, s_EndSize, way * way));
        // The counter restarts for the slide; left at 24 it would begin a third of the way through
        // its 72 frames.
        if (s_Cnt >= s_MoveCntMax) (s_Cnt, s_MoveFlag) = (0, BICHA_MOVE_.B_FALL);
    }

    void Slide()
    {
        float share = Advance(MG_RecoveryWipe.BICHA_FALL_CNT);
        // Speed eases from -10 to -2 per frame; at half time it is -10 + 8 × 0.71, about -4.3.
        Object.Position += Vector3.UnitY * qzSysDef.qzCOUNT_UP()
            * float.Lerp(s_FallSpdY_Fast, s_FallSpdY_Slow, Maths.Sin(90 * share));
        foreach (var picture in s_comRenders) picture.Color = picture.Color.WithAlpha(1 - share);
        if (share >= 1 || Object.Position.Y <= s_OutPosY) s_MoveFlag = BICHA_MOVE_.B_END;
    }
}
