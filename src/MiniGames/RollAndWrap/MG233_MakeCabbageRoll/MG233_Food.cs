using static Kelu.MiniGames.MG233.eMG233_FOOD_ANIM;

namespace Kelu.MiniGames.MG233;

/// <summary>What happens to a leaf, in this order.</summary>
enum eMG233_FOOD_ANIM { APPEAR, UP, RIGHT, LEFT, ROLL, PIN, MAX }

/// <summary>A cabbage leaf with its filling, and how it becomes a roll.</summary>
sealed class MG233_Food : Component
{
    const float ANIM_SPEED_DEF = 1, ANIM_STOP_TIME = 0.8f, PinStart = 0.5f;

    /// <summary>The leaf's animations.</summary>
    public static readonly string[] strAnimName = [.. Enumerable.Range(0, (int)MAX).Select(static n => $"MG233_10_00__a{n:00}")];

    /// <summary>The leaf, what is laid on it, and the flour that is sifted over it.</summary>
    public SceneObject OBJ_CABBAGE = null!, OBJ_INGREDIENTS = null!, OBJ_FLOUR = null!;

    /// <summary>By animation, where the swipe for it begins.</summary>
    public SceneObject[] LOCATER_LINE = [];

    /// <summary>Of which one is pushed in.</summary>
    public SceneObject[] Picks = [];

    Animator m_comAnim = null!;

    /// <summary>Gives each roll another pick than the one before.</summary>
    public void ChoosePick(int number) => Picks[number % Picks.Length].Active = true;

    /// <summary>Shows the flour of so many sprinklings.</summary>
    /// <param name="share">From 0 to 1.</param>
    public void SetFlour(float share)
    {
        m_comAnim.Speed = 0;
        m_comAnim.Play(strAnimName[(int)APPEAR], start: share);
    }

    /// <summary>The pin has a way to go when it comes into sight, and goes on from where it was stopped.</summary>
    public void Set_AnimStart(eMG233_FOOD_ANIM in_eAnimNo)
    {
        if (!IsPlaying(in_eAnimNo)) m_comAnim.Play(strAnimName[(int)in_eAnimNo], start: in_eAnimNo == PIN ? PinStart : 0);
        m_comAnim.Speed = ANIM_SPEED_DEF;
    }

    public bool Get_AnimEnd() => qzModelAnim_Mecanim.IsEnd(m_comAnim, 0);

    /// <summary>Whether the pin waits to be pushed in.</summary>
    public bool Get_AnimStop()
    {
        if (qzModelAnim_Mecanim.GetNowNormalizeTime(m_comAnim, 0) < ANIM_STOP_TIME) return false;
        m_comAnim.Speed = 0;
        return true;
    }

    public float FramesOf(eMG233_FOOD_ANIM in_No) =>
        qzModelAnim_Mecanim.MaxFrame_Direct(m_comAnim, (int)in_No) * qzSysDef._FPS_UPDATE;

    protected override void OnCreated()
    {
        m_comAnim = OBJ_CABBAGE.Get<Animator>()!;
        SetFlour(0);
    }

    bool IsPlaying(eMG233_FOOD_ANIM animation) => qzModelAnim_Mecanim.GetNowStateHashID(m_comAnim, 0)
        == qzModelAnim_Mecanim.GetStateHashID(m_comAnim, 0, strAnimName[(int)animation]);
}
