namespace Kelu.MiniGames.MG337;

/// <summary>What can be seen through the lid: the water boils away, and the dumplings plump up.</summary>
sealed class PanLife : Component
{
    const float Steps = 24, WaterFill = 0.42f;

    Liquid _water = null!;

    public static SceneObject Build()
    {
        var root = new SceneObject("Starch water");
        var water = Liquid.In(root, Tools.Pan, WaterFill, Liquids.StarchWater);
        water.Object.At(0, -Tools.Pan.Hollow!.Floor, 0);
        return root.Add(new PanLife { _water = water }).Object;
    }

    protected override void OnUpdate()
    {
        if (_GameMainCommon.s_GameMainObj is not MG337_BurnGyouza game) return;
        _water.Boil = Maths.MoveTowards(_water.Boil, 1, Time.Delta);
        _water.Fill = WaterFill * (1 - 0.8f * game.Cooked);
        foreach (var dumpling in game.p_IngredObj) dumpling.Get<Baking>()?.Share = MathF.Floor(Steps * game.Cooked) / Steps;
    }
}
