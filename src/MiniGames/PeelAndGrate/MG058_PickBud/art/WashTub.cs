namespace Kelu.MiniGames.MG058;

/// <summary>The tub out of which the potatoes leap. Its water splashes as one breaks the surface.</summary>
sealed class WashTub : Component
{
    const float Depth = -5, Surface = 3.3f;

    MG058_PickBud _game = null!;
    Liquid _water = null!;
    SceneObject _splash = null!;
    bool _isUnderWater = true;

    public static SceneObject Build(SceneObject root, MG058_PickBud game)
    {
        var tub = Tools.Bowl.Build(root, Palette.Sky).At(0, Depth, 0).Scaled(1.35f, 1.3f, 1.2f);
        tub.Add(new WashTub
        {
            _game = game,
            _water = Liquid.In(tub, Tools.Bowl, 0.8f, Liquids.Water),
            _splash = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_sibuki_21_00)!,
        });
        return tub;
    }

    protected override void OnUpdate()
    {
        if (_game.m_scrFood == null) return;

        bool isUnderWater = _game.m_scrFood.Object.LocalPosition.Y < Surface;
        if (_isUnderWater && !isUnderWater)
        {
            _water.Plop(0, 0, 2);
            SoundManager.playSE(SE.SE_KYOTSU_IRERU_MIZU);
            qzParticle.Entry(_splash, Object.Position.WithY(Surface) + 4 * Vector3.UnitZ, in_bAutoKill: true);
        }
        _isUnderWater = isUnderWater;
    }
}
