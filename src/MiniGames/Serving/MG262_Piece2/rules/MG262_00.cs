namespace Kelu.MiniGames.MG262;

/// <summary>The models of a variant.</summary>
sealed class MG262_00 : Component
{
    /// <summary>The mark at the place of each piece, and the pieces.</summary>
    public SceneObject[] pos = [], mdl = [];

    /// <summary>What it is all put on or into.</summary>
    public SceneObject ware = null!;

    /// <summary>What comes on top at the end, and what fills the ware.</summary>
    public SceneObject? top, wareSub;

    /// <summary>What the result shows instead of an empty ware.</summary>
    public SceneObject? raw;
}

/// <summary>The places of a variant's pieces, as children of its ware.</summary>
sealed class MG262_00_Lo : Component
{
    public SceneObject[] pos = [];
    public SceneObject? topPos;
}
