using static Kelu.Game.task_BG_Common;

namespace Kelu.Tests;

public class SceneryTests : WidgetTest
{
    [Fact]
    public void ABackgroundAndItsTwinScrollWithoutAGap()
    {
        var scenery = Scenery();
        var hill = Ui.Picture(Page, "house_with_garden", 100).Object;
        scenery.SetScrollBG(hill, 0.5f, new(100, 0, 0), new(-100, 0, 0), new(100, 0, 0), new(-100, 0, 0), TAG_DATA._01);
        scenery.SetScrollSpeed(new Vector3(6, 0, 0));
        var pair = scenery.GetObj(TAG_DATA._01)!;
        float before = pair[0]!.LocalPosition.X;
        Hand.Frames(150);
        Assert.NotEqual(before, pair[0]!.LocalPosition.X);
        Assert.Equal(100, Math.Abs(pair[0]!.LocalPosition.X - pair[1]!.LocalPosition.X), 0.01f);
        Assert.InRange(pair[0]!.LocalPosition.X, -100, 100);
    }

    [Theory]
    [InlineData(-1, 1)]
    [InlineData(0, 1)]
    [InlineData(30, 30)]
    public void TheSkyTakesTheColourOfATimeOfDay(float frames, int expected)
    {
        var scenery = Scenery();
        var sky = Ui.Image(Page, UiSprites.Flat(100, 100));
        scenery.SetBG(sky.Object, TAG_DATA._00);
        scenery.SetColor(COLOR_DATA.EVENING, TAG_DATA._00, frames);
        scenery.SetColor(COLOR_DATA.NIGHT, TAG_DATA._00, frames);
        AssertLogged("no colour change now");
        for (int i = 0; i < expected; i++)
        {
            Assert.Equal(STATE.CHANGE_COLOR, scenery.GetState());
            Hand.Frames();
        }
        Assert.Equal(STATE.WAIT, scenery.GetState());
        Assert.Equal((Color)new Color32(255, 160, 0), qzModel_Material.GetColor_AllRendersEx(sky.Object));
    }

    [Fact]
    public void CloudsComeBackOnTheOtherSide()
    {
        var row = task_BG_Cloud.Entry(SceneObject.Template(() => Ui.Picture(null, "cloud", 90).Object), Page);
        row.SetMoveSpd(0);
        Hand.Frames();
        Assert.Equal([-433, -217, 0, 217, 433, 650],
            row.Object.Children.ToArray().Select(cloud => (int)MathF.Round(cloud.LocalPosition.X)));
        row.SetMoveSpd(-20);
        Hand.Frames(100);
        Assert.All(row.Object.Children.ToArray(), cloud => Assert.InRange(cloud.LocalPosition.X, -650, 650));
    }

    [Fact]
    public void TheWaterOfATankCirclesInEightSeconds()
    {
        var tank = task_BG_watertank_01_00.Entry(SceneObject.Template(() =>
        {
            var root = Ui.Group(null, "Tank");
            return root.Add(new task_BG_watertank_01_00
            {
                m_objWater = Ui.Group(root, "Water"), m_objShadow = Ui.Group(root, "Shadow"), m_spriteLight = Sprite.White,
            }).Object;
        }), Page, default);
        Hand.Frames(120);
        Assert.Equal(0, Vector3.Distance(new(0, 15, -8), tank.m_objWater.LocalPosition), 0.3f);
        Hand.Frames(360);
        Assert.Equal(0, Vector3.Distance(new(15, 0, -8), tank.m_objWater.LocalPosition), 0.3f);
        Assert.False(tank.m_objShadow.Active);
    }

    task_BG_Common Scenery() => Entry(Page, default, eSYS_LAYER_DEF.eL_2D_COM);
}
