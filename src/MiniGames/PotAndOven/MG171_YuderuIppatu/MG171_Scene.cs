namespace Kelu.MiniGames.MG171;

/// <summary>The ramen pot on the stove, with the table for the bowls beside it.</summary>
sealed class MG171_Scene : IContent
{
    public const string Name = "MG171_YuderuIppatu";

    /// <summary>
    /// So far behind the strainer is the plane of its shaking. It therefore moves half as far again as the mouse.
    /// </summary>
    const float PlaneDepth = 120;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        RamenKitchen.Register(catalogue);
    }

    static void Build()
    {
        var station = qzModel_CameraCenter.GetCenterPos(GAMECTRL_CENTER_DEF._CONRO);
        var view = MG171_Main.CameraInit;
        var stage = new MiniGameStage(
            GAMECTRL_CENTER_DEF._CONRO, new MOVE_CAMERA_PARA(view.m_fDistance, view.m_Vec3Pos - station, view.m_Vec3Rot));
        stage.Root.Add(new RoomWithout { Appliances = ["Kettle", "Switch place", "Hood", "Wall cupboards"] });
        var plane = stage.Root.AddChild("Plane of the shaking", new(0, 0, -PlaneDepth));
        plane.Add(new BoxCollider { Size = new(500, 500, 0.01f), IsTrigger = true });
        var game = stage.Add(new MG171_Main
        {
            m_resIngred = RamenKitchen.Portion(), m_resIngredSub = RamenKitchen.Served(), m_objLinkedTpCollider = plane,
        });
        Caption<Tip>.Build(
            stage.Root2D, game: 171, () => game.Advice, cues: [Tip.Served], warnings: [Tip.Faster, Tip.Lost]);
    }
}
