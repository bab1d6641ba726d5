/*
 * Checks the developer tools: the debug camera, the overlays, the lazily built text, the advert
 * switches and the fishing tester's save copies. Most of these tests open the tool's scene, act on
 * it by touch or key, and read the outcome from scene objects, application settings or files. The
 * save test goes through several restarts that share one temporary folder, so its steps depend on
 * one another.
 */
namespace Kelu.Tests;

public class DebugToolTests : GameTest
{
    [Fact]
    public void TheDebugCameraOrbitsPansAndZooms()
    {
        Launch.Open("taskTest_Fenk");
        Hand.Wait(1);
        var rig = Scenes.AllObjects().Find(thing => thing.Tag == SceneCameras.MainRigTag)!;
        var eye = rig.GetInTree<Camera>()!.Object;
        var middle = Screen.Middle;

        var angles = rig.Angles;
        Hand.Swipe(middle, middle + new Vector2(100, 0));
        // A swipe of 100 turns the rig by 20 degrees, or 0.2 degrees per unit.
        Assert.Equal(angles.Y + 20, rig.Angles.Y, 0.1f);
        Hand.Swipe(middle, middle + new Vector2(0, 300));
        Hand.Swipe(middle, middle + new Vector2(0, 300));
        // At the rate of the sideways swipe, 600 units would tilt by 120 degrees, so 90 is where
        // the tilt stops.
        Assert.Equal(90, rig.Angles.X, 0.1f);

        var place = rig.Position;
        Hand.Tap("keluDBMenu_Button");
        Hand.Swipe(middle, middle + new Vector2(-100, 0));
        // After the button is tapped the same kind of swipe moves the rig instead of turning it.
        // The way grows with the eye's distance: 100 units move it by 0.2 of that distance.
        Assert.Equal(0.2f * eye.LocalPosition.Z, Vector3.Distance(place, rig.Position), 0.1f);

        float distance = eye.LocalPosition.Z;
        qzInput.enableMultiTouchMode();
        Hand.Place(middle - new Vector2(100, 0));
        Hand.Press(middle + new Vector2(100, 0), finger: 1);
        Hand.Press(middle + new Vector2(150, 0), finger: 1);
        // The fingers go from 200 to 250 apart, and those 50 units bring the eye a tenth nearer.
        Assert.Equal(0.9f * distance, eye.LocalPosition.Z, 0.1f);
    }

    [Fact]
    public void WithoutARigTheDebugCameraRests()
    {
        Launch.StartServices();
        var camera = new SceneObject("Camera tool").Add<qzDebug_Camera>();
        Hand.Frames(2);
        Assert.False(camera.Enabled);
    }

    [Fact]
    public void ToolsStayOnInTheScenesThatFollow()
    {
        Launch.Open("DebugTest_Heslip_DebugFuncMenu");
        Hand.Wait(1);
        foreach (string tool in (string[])["FPS", "SYS_MEMORY", "TEXT"]) Hand.Tap(tool);
        Hand.Tap("30");
        Hand.Tap("Back");
        Hand.WaitUntil(() => Scenes.Current == keluDBMenu.SceneName);
        Hand.Wait(2);
        string[] texts = [.. Scenes.FindAll<qzFontText>().Select(text => text.GetText())];
        Assert.Contains(texts, text => text.StartsWith("FPS:"));
        Assert.Contains(texts, text => text.Contains("GetTotalMemory"));
        Assert.Equal(30, Application.TargetFrameRate);
        // The counter has to survive the scene change without a second one being made beside it.
        Assert.Single(Scenes.FindAll<qzDebug_Fps>());
    }

    [Fact]
    public void ALineOfTextIsOnlyBuiltWhereItIsSeen()
    {
        int built = 0;
        string Build() => $"line {++built}";
        qzDebug_Font.Entry($"{Build()}");
        // Build raises the counter when the interpolated string is evaluated, so zero proves that
        // Entry skipped the formatting itself and not just the display.
        Assert.Equal(0, built);

        Launch.StartServices();
        qzDebug_Font.Show(new("Here"));
        qzDebug_Font.Entry($"{Build()}");
        Hand.Frames();
        Assert.Contains(Scenes.FindAll<TextRenderer>(), text => text.Text == "line 1");
    }

    [Fact]
    public void AdvertNetworksAreSwitched()
    {
        Launch.Open("testADS");
        Hand.Wait(1);
        Assert.Null(AdsDebug.Init(null, AdsDebug.Load()!));
        // The state is read first because the tap flips it, whichever way it stood.
        bool was = AdsDebug.getUse(1);
        Hand.Tap(Scenes.FindAll<AdsDebug>()[0].Object.GetAllInTree<task_SpriteButton>()[1].Object);
        Hand.Frames(2);
        Assert.Equal(!was, AdsDebug.getUse(1));
    }

    [Fact]
    public void TheFishingTesterSavesAndTheSaveAsItWasIsKept()
    {
        Restart(settings => settings with { DataFolder = TemporaryFolder });
        Launch.StartServices();
        keluSaveData.ADD_SAVE_FISHING_EXP(1);
        // The save has to be on disk before its bytes are read as the reference.
        keluSaveData.memCardChkWrite();
        byte[] before = File.ReadAllBytes(Stored("preferences.dat"));

        Restart();
        Launch.Open("taskTestFenk_Prefab");
        Hand.Wait(2);
        Hand.Strike(Key.W);
        Assert.NotEqual(before, File.ReadAllBytes(Stored("preferences.dat")));
        Assert.Equal(before, File.ReadAllBytes(Stored("preferences.dat.before-test-1")));

        Restart();
        Launch.Open("taskTestFenk_Prefab");
        Restart();
        Launch.Open("taskTestFenk_Prefab");
        // Three openings leave two copies: the key press changed the save between the first and
        // the second, while nothing was struck between the second and the third.
        Assert.Equal(2, Directory.GetFiles(TemporaryFolder, "*.before-test-*").Length);
    }

    string Stored(string name) => Path.Combine(TemporaryFolder, name);
}
