namespace Kelu.MiniGames.MG014;

/// <summary>A cut in which the player leads a spoon once around the inside of a food, which then pops out.</summary>
public abstract class ScoopingCut : CustomCut
{
    /// <summary>The radius on the screen within which the turn must start.</summary>
    public float TOUCH_CHECK_R = 120;

    /// <summary>The part around which the spoon goes.</summary>
    public SceneObject p_UnderObj = null!;
    public SceneObject p_SkinToolData = null!;

    SceneObject s_SkinToolObj = null!;
    func_SaveAnimID _spoon = null!;
    int _spoonAnimation;

    protected IEnumerator<Wait> BringSpoon(int animation)
    {
        s_SkinToolObj = p_SkinToolData.Copy(Object).At(Vector3.Zero);
        (_spoon, _spoonAnimation) = (s_SkinToolObj.Get<func_SaveAnimID>()!, animation);
        qzModelAnim_Mecanim.SetApplyRootMotion(_spoon.GetModelAnimator(), false);
        qzModelAnim_Mecanim.SetStop(_spoon.GetModelAnimator());
        LeadSpoon(0);
        yield return Play(Complete(s_SkinToolObj.HopIn()));
        qzModelUtil.SetColliderOne(p_UnderObj, eColliderType.BOX, false);
        AskForTurn(Object, p_UnderObj, TOUCH_CHECK_R);
    }

    protected Wait Scoop() => Play(FollowTurn(LeadSpoon));

    protected Wait PopOut()
    {
        SoundManager.playSEoneShot(SlidingSound);
        s_MoveTask = s_SkinToolObj.HopOut(-MG_IngredMove.MOVE_WIDTH);
        s_MoveTask.SetAutoKill();
        s_SkinToolObj.Destroy(MG_IngredMove.MOVE_FRAME / qzSysDef._FPS_UPDATE);
        return Animations.PlayThrough(0);
    }

    void LeadSpoon(float share) => qzModelAnim_Mecanim.SetTime(
        _spoon.GetModelAnimator(), _spoon.GetModelAnimID(_spoonAnimation), _spoon.GetModelAnimLayerID(_spoonAnimation), 0, share);
}
