namespace Kelu.MiniGames.MG107;

/// <summary>Templates, by colour: the shell, the one that closes it, the jam on it, and a jar of that.</summary>
sealed record MG107_JamInsert_Ingred(
    SceneObject[] p_BaseData, SceneObject[] p_FutaData, SceneObject[] p_IngredData, SceneObject[] p_BinIngredData) : IShared
{
    /// <summary>A finished macaron.</summary>
    public void SetCompIngredObj(SceneObject parent, int color)
    {
        var macaron = p_BaseData[color].Copy(parent).At(0, 0, 0);
        p_FutaData[color].Copy(macaron);
        p_IngredData[color].Copy(macaron).Get<Animator>()!.Play(JamMacaron.Press, start: 1);
    }
}
