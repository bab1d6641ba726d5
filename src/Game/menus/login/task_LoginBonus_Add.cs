/*
 * Decides whether the bonus stamp is due and shows its mark. The mark pops in when it starts; the
 * owner calls SetAnimOut, waits for IsEnd and then calls Release. Both movements share one frame
 * count.
 */
namespace Kelu.Game;

/// <summary>The mark that announces the extra stamp of a player's first card.</summary>
public sealed class task_LoginBonus_Add : Component
{
    const int BONUS_ROT = 40;
    const float FRAME_SCA_ANIM = 4, BONUS_SCA = 1.2f;

    public Sprite m_sprite_Bonus = null!;

    SceneObject? m_objBonus;
    float m_fFrame;

    /// <summary>True until the first card has been completed.</summary>
    public static bool IsLoginBonus()
    {
        // The first card counts as open while the recipe of the pack's entry 0 is not. Without
        // such an entry there is a warning and no bonus.
        var first = GameSecret.Get_SecretTbl_Entry(GameSecret.LOGINBONUS_PACK, 0);
        if (first == null) qzDebug.Warning("task_LoginBonus_Add : Entry レシピがありません。");
        return first != null && !keluGameInfo.IsRecipeOpenCntl(first.m_eRecipeNo);
    }

    public static task_LoginBonus_Add EntryLoginBonus(SceneObject template, SceneObject objOya, Vector3 vec3Pos) =>
        template.Copy().Put(objOya, vec3Pos).Get<task_LoginBonus_Add>()!;

    /// <summary>Whether it has finished growing or shrinking.</summary>
    public bool IsEnd() => m_fFrame >= FRAME_SCA_ANIM;

    public void SetAnimOut()
    {
        m_objBonus.Pop(eCELLFADE_MODE.OUT, FRAME_SCA_ANIM);
        m_fFrame = 0;
    }

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        // A random tilt in whole degrees: a draw of 0 gives -20, and 99 gives 39 - 20 = 19.
        m_objBonus =
            m_sprite_Bonus.Put(Object, Vector3.Zero, BONUS_SCA, turn: qzRand.qzGetRand(100) * BONUS_ROT / 100 - BONUS_ROT / 2);
        m_objBonus.Pop(eCELLFADE_MODE.IN, FRAME_SCA_ANIM);
    }

    protected override void OnUpdate() => m_fFrame += qzSysDef.qzCOUNT_UP();
}
