namespace Kelu.MiniGames.MG374;

/// <summary>Knife and brush in the player's hand, and how they move on each food.</summary>
static class WorkMoves
{
    public const string Act = "Act";
    public const float Seconds = 0.7f;

    public static SceneObject Build(SceneObject parent, MG374_Tbl tbl, bool isForFood)
    {
        var work = tbl.Work;
        bool isHalved = isForFood && tbl.HalvedAt != null;
        // What lies on the rack is the highest.
        float height = isHalved ? tbl.HalvedAt!.Value : tbl.Ground == Ground.Rack ? 10.2f : 8;
        var root = parent.AddChild("Tool", work == Work.Cut ? new(-17, height, 3) : new(-13.5f, height, 4)).AsMover();
        var arm = root.AddChild("Arm");
        var tool = Tool_Common.Load(tbl.Tool)!.Copy(arm);
        PlayerHand.Gripping(tool, work == Work.Cut ? Tools.Knife : Tools.Brush).Object.Scaled(0.85f);

        tool.Turned(work == Work.Brush ? -38 : 0, work == Work.Cut ? -72 : -48, isHalved ? 90 : 0);
        root.Animate(Clip.Once("Wait"), !isForFood ? Tap() : work == Work.Brush ? Brush() : isHalved ? Halve() : Slit());
        return root;
    }

    /// <summary>It presses a toy down by its head, and is away before that springs up again.</summary>
    static Clip Tap() => Clip.Once(Act, Seconds)
        .Move("Arm", Vector3.Zero, (0.08f, new Vector3(10, -1.5f, -3)), (0.14f, new Vector3(4, 4, -1)),
            (0.22f, new Vector3(-4, 3, 0)), (Seconds, new Vector3(-4, 2, 0)));

    static Clip Brush() => Clip.Once(Act, Seconds)
        .Move("Arm", Vector3.Zero, (0.12f, new Vector3(18, -3, 0)), (0.26f, new Vector3(7, -3.4f, -3)),
            (0.4f, new Vector3(18, -3, -3)), (0.55f, new Vector3(7, -3.4f, 1)), (Seconds, new Vector3(2, 0, 0)));

    static Clip Halve() => Clip.Once(Act, Seconds)
        .Move("Arm", Vector3.Zero, (0.12f, new Vector3(17, 0, -3)), (0.26f, new Vector3(13, 0, -3)),
            (0.4f, new Vector3(18, 0, -3)), (0.52f, new Vector3(13, 0, -3)), (Seconds, Vector3.Zero));

    static Clip Slit() => Clip.Once(Act, Seconds)
        .Move("Arm", Vector3.Zero, (0.12f, new Vector3(17, -2, -3)), (0.26f, new Vector3(13, -3, -3)),
            (0.4f, new Vector3(18, -3.6f, -3)), (0.52f, new Vector3(13, -4, -3)), (Seconds, Vector3.Zero));
}
