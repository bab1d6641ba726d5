namespace Kelu.MiniGames.MG321;

/// <summary>A food that gets a face, or a part of one.</summary>
/// <param name="p_MainObj">The food.</param>
sealed record MG321_DrawFace_IngredData(Func<SceneObject> p_MainObj, params Feature[] Features) : IShared
{
    /// <summary>What is left over jumps off, and the cut piece stays.</summary>
    public bool p_bMainHop { get; init; }
}

/// <summary>What is drawn in one go.</summary>
/// <param name="Points">The dots to lead through, in order, seen from the food.</param>
/// <param name="Line">Adds the line to the food, and gives what lets it grow from 0 to 1.</param>
sealed record Feature(Vector3[] Points, Func<SceneObject, Action<float>> Line) : IShared
{
    /// <summary>What comes off when it is drawn.</summary>
    public Func<SceneObject>? Part { get; init; }

    public Vector3 Center => Points.Aggregate((sum, point) => sum + point) / Points.Length;
}
