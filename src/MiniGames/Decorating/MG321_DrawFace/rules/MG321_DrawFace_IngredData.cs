namespace Kelu.MiniGames.MG321;

/// <summary>A food that gets a face, or a part of one.</summary>
/// <param name="p_MainObj">The food.</param>
sealed record MG321_DrawFace_IngredData(Func<SceneObject> p_MainObj, params Feature[] Features) : IShared
{
    /// <summary>What is left over jumps off, and the cut piece stays.</summary>
    public bool p_bMainHop { get; init; }
}

/// <summary>What is drawn in one go.</summary>
/// <param name="Steps">Into how many steps dots part the way.</param>
/// <param name="Way">Where to draw, from 0 to 1, seen from the food.</param>
/// <param name="Line">Adds the line to the food, and gives what lets it grow from 0 to 1.</param>
sealed record Feature(int Steps, Func<float, Vector3> Way, Func<SceneObject, Action<float>> Line) : IShared
{
    /// <summary>The dots to lead through, in order.</summary>
    public Vector3[] Points { get; } = [.. Enumerable.Range(0, Steps + 1).Select(i => Way((float)i / Steps))];

    /// <summary>What comes off when it is drawn.</summary>
    public Func<SceneObject>? Part { get; init; }

    public Vector3 Center => Points.Aggregate((sum, point) => sum + point) / Points.Length;
}
