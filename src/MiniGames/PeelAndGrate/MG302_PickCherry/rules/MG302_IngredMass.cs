namespace Kelu.MiniGames.MG302;

/// <summary>What is in the bowl.</summary>
sealed class MG302_IngredMass : Component
{
    const float PopSeconds = 0.35f;

    /// <summary>In the order in which they come.</summary>
    public SceneObject[] Pieces = [];

    int m_iNow;

    public static MG302_IngredMass Entry(SceneObject template, SceneObject parent, Vector3 position) =>
        template.Copy(parent).At(position).Get<MG302_IngredMass>()!;

    /// <summary>A full bowl takes in more without showing it.</summary>
    public void Add()
    {
        if (m_iNow == Pieces.Length) return;

        var piece = Pieces[m_iNow++];
        piece.Active = true;
        var size = piece.LocalScale;
        piece.LocalScale = 0.4f * size;
        Tween.ScaleTo(piece, size, PopSeconds, Ease.OutBack);
    }
}
