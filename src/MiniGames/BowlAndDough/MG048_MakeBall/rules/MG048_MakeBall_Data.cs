namespace Kelu.MiniGames.MG048;

/// <summary>What a variant makes balls of.</summary>
sealed class MG048_MakeBall_Data : Component
{
    public float p_TimeLimit = 3600;

    /// <summary>How far above the bowl a swipe and a portion begin.</summary>
    public float p_BowlCommandDivY = 7;

    /// <summary>The frames in which one stage of a portion fades into the next. In a fade the palm would shine through.</summary>
    public float p_ChangeFadeCnt;

    /// <summary>The supply. If it has animations, a second passes with each portion taken.</summary>
    public SceneObject p_BowlInData = null!;

    /// <summary>A portion, with its stages from lump to ball.</summary>
    public SceneObject p_IngredData = null!;

    /// <summary>What is wrapped in it, or null.</summary>
    public SceneObject? p_OnIngredData;
}
