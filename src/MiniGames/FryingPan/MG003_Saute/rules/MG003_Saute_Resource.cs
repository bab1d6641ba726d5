namespace Kelu.MiniGames.MG003;

/// <summary>How an ingredient's model looks at each level of doneness. One look melts into the next.</summary>
sealed class MG003_Saute_Resource : Component
{
    /// <summary>After so many frames a third of the old look is left.</summary>
    const float BrowningFrames = 45, BurningFrames = 8;

    /// <summary>From raw to burnt.</summary>
    public Material[] m_resMaterials = [];

    /// <summary>The model keeps its first material and is only tinted.</summary>
    public bool m_bColor;

    Material? _shown;
    int _level;

    public static MG003_Saute_Resource GetComponentSub(SceneObject obj) => obj.Get<MG003_Saute_Resource>()!;

    public void SetMaterial(int idx)
    {
        if (idx >= m_resMaterials.Length)
        {
            qzDebug.Warning("idx is size over!!!");
            return;
        }

        _shown ??= m_resMaterials[_level].Clone();
        _level = idx;
        foreach (var piece in Object.Children) piece.Get<MeshRenderer>()!.SharedMaterial = _shown;
    }

    protected override void OnUpdate()
    {
        if (_shown is null) return;

        var goal = m_resMaterials[_level];
        float share = 1 - MathF.Exp(-qzSysDef.qzCOUNT_UP() / (goal == m_resMaterials[^1] ? BurningFrames : BrowningFrames));
        _shown.Approach(goal, share);
    }
}
