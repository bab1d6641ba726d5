/*
 * Builds the stage for the stirring game and registers it under Name. Build lays out the walls,
 * then the bowl, then the tool as the bowl's child, and hands them to a new MG005_Roll with its
 * meter and effects. The tool is either a spatula or chopsticks, depending on the mixture, but the
 * game moves the same kind of end object in both cases.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG005;

/// <summary>The mixing bowl on the table, seen from above.</summary>
sealed class MG005_Scene : IContent
{
    public const string Name = "MG005_Roll";

    const float Gravity = 70;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        // MG005_Roll looks up its own mixture by the same number, so tool, table and contents
        // agree.
        var mixture = Mixture.Of(keluGameInfo.MG_GET_GAMEPARANUM());
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 5, 0), pitch: 66, distance: 96);
        var (root, flat) = (stage.Root, stage.Root2D);
        root.Add(new SceneGravity { Strength = Gravity });
        BuildWalls(root);
        var bowl = Bowl(root);
        var tool = Tool(bowl, mixture);
        var game = stage.Add(new MG005_Roll
        {
            p_Bowl = bowl,
            NextFood = Table.Lay(root, mixture),
            p_Item = tool,
            HeldTool = tool.Get<TipsFollower>()?.Sticks.Object ?? tool,
            p_MeterTask = MG_Meter.LoadMgMeterBarComponent(flat),
            p_Part_Maru = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_Light_02_00)!,
            p_ShockEffect = eff_PT_Common.LoadCustomEffect(pPT_Shock_00)!,
            p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!,
            p_TouchCheckR = 300,
        });
        Caption<Tip>.Build(flat, game: 5, () => game.Advice, warnings: [Tip.Slow, Tip.Thrown],
            opening: () => mixture.Pours.Length > 0 ? Tip.Pour : Tip.Stir);
    }

    /// <summary>What a bowl that flies off lands on and hits.</summary>
    static void BuildWalls(SceneObject root)
    {
        // Centred at -5 and 10 high, the counter has its top at 0. The wall's near face is at -31
        // + 5 = -26.
        Add("Counter", new(0, -5, 0), new(300, 10, 200));
        Add("Wall", new(0, 40, -31), new(300, 100, 10));

        void Add(string name, Vector3 place, Vector3 size) => root.AddChild(name, place).Add(new BoxCollider { Size = size });
    }

    static SceneObject Bowl(SceneObject root)
    {
        var bowl = Tool_Common.Load(eRES_TOOL_COMMON.tool_bowl)!.Copy(root).AsMover();
        tool_bowl.GetComponentSub(bowl)!.SetBowl_ColliderActive(true);
        // Kinematic, so gravity and collisions do not move the bowl while it stands; interpolation
        // smooths its motion between physics steps.
        bowl.Add(new RigidBody { IsKinematic = true, Interpolation = Interpolation.Interpolate });
        return bowl;
    }

    static SceneObject Tool(SceneObject bowl, Mixture mixture)
    {
        var end = bowl.AddChild("ToolObj").AsMover();
        if (!mixture.IsStirredWithSpatula)
        {
            // The sticks are built on the bowl and not on the end object, so they do not move or
            // hide with it by themselves; TipsFollower passes both on.
            var sticks = HeldChopsticks.Build(bowl, Tools.Bowl.Hollow!);
            sticks.Object.Add<ReachingHand>();
            end.Add(new TipsFollower { Sticks = sticks });
            return end;
        }

        // So high that one still sees its blade in the batter.
        var spatula = Tool_Common.Load(eRES_TOOL_COMMON.tool_hera_00)!.Copy(end).At(0, 1.1f, 0).Scaled(1.25f);
        StirringHand.Hold(end, spatula, Tools.Spatula, bowl, Tools.Bowl.Hollow!).Object.Add<ReachingHand>();
        return end;
    }

    /// <summary>Keeps the chopsticks where the rules move the tool, and puts them away with it.</summary>
    sealed class TipsFollower : Component
    {
        public HeldChopsticks Sticks = null!;

        /// <summary>
        /// Sticks has to be set before the component is added, as the initializer in Tool does,
        /// since all three methods use it unchecked.
        /// </summary>
        protected override void OnEnabled() => Sticks.Object.Active = true;

        protected override void OnDisabled() => Sticks.Object.Active = false;

        /// <summary>
        /// Copied at each update, so the tips follow wherever the end object is moved, by itself or
        /// with the bowl.
        /// </summary>
        protected override void OnUpdate() => Sticks.Tips = Object.Position;
    }
}
