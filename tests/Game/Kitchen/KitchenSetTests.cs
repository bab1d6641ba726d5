/*
 * Checks the shared kitchen reached through keluKitchen: which copy survives a change of scene,
 * how its wall and table look, and how the heat switch answers touches. The constructor registers
 * two scenes, one with the plain template and one whose kitchen asks for a solid table, and opens
 * the plain one. The switch tests go through StartControl, which returns only once the switch is
 * in play, because touches and SetEnd count only from then on.
 */
using static Kelu.Game._EFF_CONRO_POW_DEF;

namespace Kelu.Tests;

public class KitchenSetTests : GameTest
{
    public KitchenSetTests()
    {
        RestartWith(catalogue =>
        {
            catalogue.Scene("Plain", () => Resources.Template(keluKitchen.TemplatePath)!.Copy());
            catalogue.Scene("Solid", () => KitchenTemplates.Place().g_strKitchenBase.m_bTable_Colider = true);
        });
        Launch.StartServices();
        Scenes.Open("Plain");
        Hand.Frames(2);
    }

    static task_KitchenSwitch Switch => keluKitchen.Get_SwitchComponent()!;

    [Fact]
    public void A_later_kitchen_hands_over_its_settings_and_goes()
    {
        // Both are kept before the second scene opens, so that the checks below can tell the
        // surviving kitchen from the newcomer. The first stays and takes over the solid table, and
        // SetDefault undoes that setting.
        var (first, firstSwitch) = (keluKitchen.Get_GameObj(), Switch);
        Assert.False(TableIsSolid());

        Scenes.Open("Solid");
        Hand.Frames(2);

        Assert.Same(first, Assert.Single(Scenes.Roots, root => root.Get<keluKitchen>() != null));
        Assert.Same(firstSwitch, Switch);
        Assert.True(TableIsSolid());

        keluKitchen.SetDefault();
        Hand.Frames(2);
        Assert.False(TableIsSolid());
        Assert.True(keluKitchen.Get_TenjyoObj()!.Active);
    }

    [Fact]
    public void The_dojo_has_its_own_wall_whatever_colour_is_asked()
    {
        Assert.Equal("tex_kitApl_wall_00", WallPicture());

        keluGameInfo.SET_MENU_MODE_SUB(MENU_MODE_SUB_DEF.DOUJYOU);
        keluKitchen.SetTexture();

        Assert.Equal("tex_kitApl_wall_99", WallPicture());
    }

    [Fact]
    public void The_player_sets_the_heat_one_step_a_touch()
    {
        StartControl(_EFF_CONRO_POW_LOW);

        Hand.Tap("Heat down");
        Assert.Equal(_EFF_CONRO_POW_MIN, Switch.GetNowPower());

        // Holding the button for a second must count as one step. From MIN it leads back to LOW,
        // the power given to SetStart, and GetPowerEqual is true; a repeating button would have
        // overshot.
        Hand.Press(Hand.PlaceOf(Switch.m_objUpSwitch));
        Hand.Wait(1);
        Hand.Release();
        Hand.Frames(2);
        Assert.True(Switch.GetPowerEqual());

        for (var i = 0; i < 5; i++)
        {
            Hand.Tap("Heat up");
        }

        Assert.Equal(_EFF_CONRO_POW_MAXIMUM, Switch.GetNowPower());
        Assert.Equal(1, Assert.Single(Switch.m_objLinkedConro!.GetAllInTree<Flames>()).Heat);
        Assert.True(Switch.m_objFireMeter.Child("Flame 5")!.Active);
    }

    [Fact]
    public void A_paused_switch_ignores_touches_and_an_ended_one_can_start_again()
    {
        // Read before the start, so that the end is compared with the place the button had before
        // it was ever in play.
        var rest = Switch.m_objUpSwitch.LocalPosition;
        StartControl(_EFF_CONRO_POW_HIGH);
        Switch.SetPause(true);
        Hand.Tap("Heat up");
        Assert.Equal(_EFF_CONRO_POW_NONE, Switch.GetNowPower());

        Switch.SetEnd();
        Hand.WaitUntil(Switch.IsEnd);
        Assert.Equal(rest, Switch.m_objUpSwitch.LocalPosition);

        // Without a frame between them, SetEnd meets a switch that is not in play yet. It is
        // refused with a log entry, and the start goes on.
        Switch.SetStart(_EFF_CONRO_POW_MIN);
        Switch.SetEnd();
        AssertLogged("Switch is not play State!!!");
        Hand.WaitUntil(Switch.IsPlay);
    }

    [Fact]
    public void The_flat_switch_is_touched_on_the_screen_and_runs_once()
    {
        var flat = task_KitchenSwitch.Entry_2D(task_KitchenSwitch.Load_2D()!, null);
        flat.SetStart_2D(_EFF_CONRO_POW_MIDDLE);
        Hand.WaitUntil(flat.IsPlay);

        Hand.Tap(flat.m_objUpSwitch);
        Assert.Equal(_EFF_CONRO_POW_HIGH, flat.GetNowPower());

        flat.SetEnd_2D();
        Hand.Wait(1);
        // Unlike the switch in the kitchen, an ended flat switch does not become idle again, so a
        // second start is only logged.
        flat.SetStart_2D(_EFF_CONRO_POW_MIN);
        AssertLogged("Switch is not idle State!!!");
    }

    static bool TableIsSolid() =>
        Physics.Cast(new Ray(new Vector3(0, 10, 0), -Vector3.UnitY), out var hit)
            && hit.Collider.Object.Parent!.Name == "kit_table_00";

    static string WallPicture() => keluKitchen.GetObj_Wall()!.GetInTree<MeshRenderer>()!.SharedMaterial.Texture!.Name;

    void StartControl(_EFF_CONRO_POW_DEF target)
    {
        // The buttons of the kitchen are touched where the main camera shows them, so a camera
        // must exist before the first tap.
        SceneCameras.BuildMain(new(74, 4.3f, 4.5f), new(315, 0, 0), 125);
        Hand.Frames();
        Switch.SetStart(target);
        Hand.WaitUntil(Switch.IsPlay);
    }
}
