namespace Kelu.Tests;

/// <summary>A running mini-game without a game in it: the cameras, looking at the origin, and the touch snapshot.</summary>
public abstract class TouchTest : GameTest
{
    protected TouchTest()
    {
        TouchBench.Build();
        Owner = new("Owner");
        SceneCameras.BuildMain(Vector3.Zero, new(-60, 0, 0), 100);
        keluGameInfo.SET_MG_STATE(MG_STATE_DEF.RUN);
        Hand.Frames(2);
    }

    protected static Camera View => SceneCameras.Main!;

    protected SceneObject Owner { get; }

    /// <summary>The place that lies so far from the middle of the screen.</summary>
    protected static Vector2 At(float x, float y) => At(new Vector2(x, y));

    protected static Vector2 At(Vector2 place) => Screen.Middle + place;

    /// <summary>A ball at the origin covers some 73 units around the middle of the screen.</summary>
    protected static SceneObject Ball(string name = "Ball", Vector3 place = default) =>
        new SceneObject(name) { Position = place }.Add(new SphereCollider { Radius = 3 }).Object;

    protected static SceneObject Card(string name, float x = 0, float z = 0) =>
        Ui.Group(null, name, x, 0, z).Add(new FlatBoxCollider { Size = new(100, 100) }).Object;

    protected static MG_Line Arrow(MG_LINE_PAT_NO pattern, eSYS_LAYER_DEF layer = default) =>
        MG_Line.EntryWithObject(null, MG_Line.Load(pattern), layer);

    protected static void AssertNear(Vector2 expected, Vector2 actual, float tolerance = 0.5f) =>
        Assert.True(Vector2.Distance(expected, actual) <= tolerance, $"Expected {expected}, but it is {actual}");
}
