namespace Kelu.MiniGames.MG621;

/// <summary>
/// The field that passes by: a painted ground, and the models before it. It is measured from the middle of the picture, with +x
/// on the right and −z in front.
/// </summary>
sealed class HarvestField : Component
{
    const float F_HEIGHT_SCROLL_ADD = 0.05f, F_MAX_BG_TOP = 50, F_MAX_BG_BOTTOM = -50;

    /// <summary>A plant that has moved so far to the left of the middle is out of sight in any window.</summary>
    const float OutOfSight = -190;

    readonly Queue<(SceneObject Leaves, SceneObject Berry)> _plants = [];

    int _planted;

    /// <summary>It moves up and down with the ground. The bee flies above it.</summary>
    public SceneObject m_objBGH { get; private set; } = null!;

    /// <summary>What grows here also moves to the left.</summary>
    public SceneObject m_objBGW { get; private set; } = null!;

    SceneObject Ground { get; set; } = null!;

    SceneObject[] Tiles { get; set; } = [];

    /// <summary>The ground itself, which stays where it is.</summary>
    SceneObject Still => Ground.Parent!;

    public static HarvestField Build(SceneObject parent)
    {
        var field = FacingCamera.Group(parent, "Field");
        var ground = Ui.Group(FacingCamera.Group(null, "Ground", eSYS_LAYER_DEF.eL_2D_BEFORE), "Moving");
        var height = field.AddChild("BGHeight");
        return field.Add(new HarvestField
        {
            m_objBGH = height,
            m_objBGW = height.AddChild("BGWidth"),
            Ground = ground,
            Tiles = [.. Enumerable.Range(0, 2).Select(i => Ui.Image(ground, FieldArt.Ground, i * FieldArt.Width).Object)],
        });
    }

    /// <summary>A place in the world, as it is measured here.</summary>
    public Vector3 PlaceOf(Vector3 world) => Object.PointFromWorld(world);

    /// <summary>Leaves on the ground, below a strawberry that has been put into <see cref="m_objBGW"/>.</summary>
    public SceneObject Plant(SceneObject berry, bool isRotten)
    {
        var place = FieldArt.Scale * berry.LocalPosition;
        var leaves = Ui.Image(Ground, FieldArt.Leaves(_planted++ % FieldArt.LeafKinds, isRotten), place.X, place.Y).Object;
        leaves.LocalPosition = leaves.LocalPosition.WithZ(-1);
        _plants.Enqueue((leaves, berry));
        return leaves;
    }

    /// <summary>A round patch under the scissors that shows where to take hold of them.</summary>
    public SceneObject AddBadge() => Ui.Image(Still, FieldArt.Badge).Object;

    public void MovingBGWidth(float distance)
    {
        m_objBGW.LocalPosition -= new Vector3(distance, 0, 0);
        Show();
        foreach (var tile in Tiles)
            if (tile.LocalPosition.X + Ground.LocalPosition.X < -FieldArt.Width)
                tile.LocalPosition += new Vector3(Tiles.Length * FieldArt.Width, 0, 0);
        float outOfSight = FieldArt.Scale * OutOfSight - Ground.LocalPosition.X;
        while (_plants.TryPeek(out var plant) && plant.Leaves.LocalPosition.X < outOfSight)
        {
            _plants.Dequeue();
            plant.Leaves.Destroy();
            plant.Berry.Destroy();
        }
    }

    /// <summary>Makes way, up or down, for scissors that are held at a height.</summary>
    public void MovingBGHeight(float held)
    {
        float y = m_objBGH.LocalPosition.Y - F_HEIGHT_SCROLL_ADD * held * qzSysDef.qzCOUNT_UP();
        m_objBGH.LocalPosition = new(0, Math.Clamp(y, F_MAX_BG_BOTTOM, F_MAX_BG_TOP), 0);
        Show();
    }

    void Show() => Ground.LocalPosition = (m_objBGW.LocalPosition + m_objBGH.LocalPosition) * FieldArt.Scale;
}
