namespace Kelu.MiniGames.MG032;

/// <summary>The liquid, which fills the pot at the beginning.</summary>
sealed class MG032_Suimen : Component
{
    const float c_fFrm_App = 15;

    public Liquid Liquid = null!;
    public float Level, Boil;

    protected override void OnStarted()
    {
        Liquid.Boil = Boil;
        Tween.Value(Object, 0, Level, c_fFrm_App / qzSysDef._FPS_UPDATE, Ease.OutQuad, fill => Liquid.Fill = fill);
    }
}
