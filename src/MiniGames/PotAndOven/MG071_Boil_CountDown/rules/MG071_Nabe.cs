/*
 * Raises the water over 30 counted frames once SetProcWaterFloat is called, and brings it to the
 * boil once Boil is called; OnUpdate handles the two independently.
 */
namespace Kelu.MiniGames.MG071;

/// <summary>The pot (nabe), which fills with water at the start.</summary>
sealed class MG071_Nabe : Component
{
    const float c_fFrm_FloatSuimen = 30, LowLevel = 0.12f, FullLevel = 0.8f, BoilSeconds = 1;

    public Liquid Water = null!;

    float _counter;
    bool _isFilling, _boils;

    public void SetProcWaterFloat() => _isFilling = true;

    public void Boil() => _boils = true;

    protected override void OnStarted() => Water.Fill = LowLevel;

    protected override void OnUpdate()
    {
        if (_isFilling)
        {
            _isFilling = !FrameCounter.Reaches(ref _counter, c_fFrm_FloatSuimen);
            // Halfway, at 15, the level is 0.46. The cap keeps a count beyond 30 from overfilling
            // the pot.
            Water.Fill = float.Lerp(LowLevel, FullLevel, Math.Min(_counter / c_fFrm_FloatSuimen, 1));
        }
        if (_boils) Water.Boil = Maths.MoveTowards(Water.Boil, 1, Time.Delta / BoilSeconds);
    }
}
