using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG374;

/// <summary>What is swung over the food, and the pot that it is filled from.</summary>
static class PouringTools
{
    static readonly Color[] Syrups = [Cherry, Leaf, Tangerine];

    public static SceneObject Pot(SceneObject parent, int variant)
    {
        var pot = parent.AddChild("Pot").AsMover();
        var (tool, content) = variant == 6 ? (Tools.Bowl, 0.5f) : (Tools.Pot, 0.72f);
        Tool_Common.Load(variant == 6 ? eRES_TOOL_COMMON.tool_bowl : eRES_TOOL_COMMON.tool_nabe_00_00)!.Copy(pot);
        Liquid.In(pot, tool, content, LookOf(variant));
        return pot;
    }

    public static MG374_TimingCooking_Otama Build(SceneObject parent, int variant, MG374_Tbl tbl)
    {
        var root = parent.AddChild("Otama").AsMover();
        var look = LookOf(variant);
        var ladle = new MG374_TimingCooking_Otama { Sound = tbl.p_PlaySE, RestX = -12, OverX = -5.2f, Tilt = -45 };
        // The arrow begins at the bowl, in sight in the narrowest window. The handle can be swiped as well.
        ladle.Touch = root.AddChild("OtamaCollis", new(0.5f, 2, 3));
        var reach = ladle.Touch.Add(new BoxCollider { Center = new(-4.5f, 0, 0), Size = new(19, 12, 14), IsTrigger = true });
        if (tbl.Work == Work.Bottle)
        {
            (ladle.OverX, ladle.Tilt) = (-7.5f, -125);
            ladle.Bottles = [Bottle(root, 0), Bottle(root, 1), Bottle(root, 2)];
            ladle.Syrups = Syrups;
            ladle.Touch.At(0, 2, 0);
            reach.Center = Vector3.Zero;
            var hand = PlayerHand.Right(root, HandPose.Cupped).Object.Scaled(0.9f).At(-1.6f, -0.6f, -2.6f).Turned(0, -90, 90);
            hand.Name = "Hand";
        }
        else
        {
            var tool = tbl.Work == Work.Spoon ? Tools.Spoon : Tools.Ladle;
            var model = Tool_Common.Load(tbl.Tool)!.Copy(root).Turned(0, -46, 0).Scaled(tbl.Work == Work.Spoon ? 1.3f : 1.15f);
            PlayerHand.Gripping(model, tool).Object.Scaled(0.8f);
            ladle.Content = root.AddChild("OtamaInWater");
            if (tbl.Work == Work.Spoon)
            {
                (ladle.RestX, ladle.OverX) = (-9.5f, -3);
                ladle.Content.Part("Filling", Materials.Wet, () => Garnish.EggFilling().Scale(1.5f));
            }
            else
            {
                ladle.Content.Part("Liquid", Materials.Wet,
                    Meshes.Of(look.Color, static color => Garnish.Disc(color, 3.1f, 0.4f))).At(0, -0.4f, 0);
            }
        }

        if (tbl.Work != Work.Spoon)
        {
            ladle.Stream = LiquidStream.Build(
                root.AddChild("OtamaEff", tbl.Work == Work.Bottle ? new(0, 6.6f, 0) : new(3.6f, 0, 0)), look);
            ladle.Stream.Ground = TimedFoods.SurfaceOf(variant);
        }
        return root.Add(ladle);
    }

    static LiquidLook LookOf(int variant) => variant switch
    {
        4 => Liquids.CreamSoup,
        5 => Liquids.Broth,
        6 => Liquids.Egg,
        7 => Liquids.Jam,
        _ => Liquids.Curry,
    };

    static SceneObject Bottle(SceneObject parent, int color)
    {
        var holder = parent.AddChild($"Bottle {color}", new(0, -4, 0)).Scaled(0.85f);
        Tools.OpenBottle.Build(holder, Syrups[color]);
        return holder;
    }
}
