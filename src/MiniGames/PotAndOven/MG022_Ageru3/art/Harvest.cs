namespace Kelu.MiniGames.MG022;

/// <summary>The dish on which all that came out well is brought back at the end.</summary>
sealed class Harvest : Component
{
    const float HopFrames = 26, Closer = 22;

    /// <summary>In the order in which they fill the dish.</summary>
    public SceneObject[] Pieces = [];

    public void Serve(int count)
    {
        Object.Active = true;
        for (int i = 0; i < Pieces.Length; i++) Pieces[i].Active = i < count;
        qzMoveCamera.Entry_Relative_Kill(
            qzModel_CameraMain.Get_clsCamera(), -Closer, new(Object.LocalPosition.X, 0, 0), Vector3.Zero, HopFrames);
        MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.IN, null, -MG_IngredMove.MOVE_WIDTH, MG_IngredMove.MOVE_HEIGHT, HopFrames)!
            .SetAutoKill();
    }
}
