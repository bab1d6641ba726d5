namespace Kelu.MiniGames.MG022;

/// <summary>The dish on which all that came out well is brought back at the end.</summary>
sealed class Harvest : Component
{
    const float HopFrames = 26;

    /// <summary>In the order in which they fill the dish.</summary>
    public SceneObject[] Pieces = [];

    public void Serve(int count)
    {
        if (count == 0) return;

        Object.Active = true;
        for (int i = 0; i < Pieces.Length; i++) Pieces[i].Active = i < count;
        MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.IN, null, -MG_IngredMove.MOVE_WIDTH, MG_IngredMove.MOVE_HEIGHT, HopFrames)!
            .SetAutoKill();
    }
}
