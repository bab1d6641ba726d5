namespace Kelu.MiniGames.MG128;

/// <summary>
/// What is in the mixer: the ingredients as they drop in; while they are chopped, the mash that grows below them; and then all of
/// it, whirling or at rest.
/// </summary>
sealed class MG128_Mixer_Ingred : Component
{
    /// <summary>From above the picture, and through the lid, where that hovers above the jar.</summary>
    const float FallHeight = 24, FallSeconds = 0.22f;

    /// <summary>Which mixer these ingredients go into.</summary>
    public int p_MixerItemNo;

    public SceneObject p_StartIngredOya = null!;
    public SceneObject[] p_StartIngredModel = [];

    /// <summary>The growing mash, the whirl, and what comes of it.</summary>
    public SceneObject Mash = null!, Whirl = null!, Result = null!;

    /// <summary>How deep the ingredients sink while they are chopped.</summary>
    public float DIV_Y_INGRED_DOWN;
    public ParticleEmitter Drops = null!;

    SceneObject? _falling;
    Vector3 _restingPlace;
    float _fallen, _progress;
    bool _isTurning;

    public Vector3 Angles => Mash.LocalAngles;

    public static string Path(int variant) => $"{_heslip_Folder.MG}MG128_{variant:00}";

    public void SetDispONStartIngred(int number)
    {
        _falling = p_StartIngredModel[number];
        (_restingPlace, _fallen) = (_falling.LocalPosition, 0);
        _falling.LocalPosition += FallHeight * Vector3.UnitY;
        _falling.Active = true;
    }

    public int GetStartIngredNum() => p_StartIngredModel.Length;

    public void SetDispIngredInit() => ShowProgress(0);

    public void Turn(float degrees)
    {
        var turned = new Vector3(0, Mash.LocalAngles.Y + degrees, 0);
        (Mash.LocalAngles, Whirl.LocalAngles, Result.LocalAngles) = (turned, turned, turned);

        // Coarse pieces hop about instead of whirling.
        p_StartIngredOya.LocalAngles += new Vector3(0, 0.3f * degrees, 0);
        _isTurning = true;
    }

    /// <param name="share">Up to 1 the ingredients are being chopped; from then on it is all one.</param>
    public void ShowProgress(float share)
    {
        _progress = share;
        bool isChopping = share <= 1;
        p_StartIngredOya.Active = isChopping;
        p_StartIngredOya.LocalPosition = new(0, share * DIV_Y_INGRED_DOWN, 0);
        p_StartIngredOya.LocalScale = new Vector3(1).WithY(1 - 0.45f * share);
        Mash.Active = isChopping;
        Mash.LocalScale = new Vector3(1).WithY(0.08f + 0.92f * share);
        Whirl.Active = !isChopping && _isTurning;
        Result.Active = !isChopping && !_isTurning;
    }

    public void Rest()
    {
        _isTurning = false;
        if (_progress > 1) ShowProgress(_progress);
        Settle();
    }

    public void ShowEnd() => Rest();

    public void Settle() => Result.Get<Jelly>()!.Slap(0.14f);

    /// <summary>Without its lid the mixer spits.</summary>
    public void Spurt() => Drops.Play();

    protected override void OnUpdate()
    {
        if (_falling == null) return;
        _fallen += Time.Delta;
        float share = Math.Min(_fallen / FallSeconds, 1);
        _falling.LocalPosition = _restingPlace + FallHeight * (1 - share * share) * Vector3.UnitY;
        if (share < 1) return;
        _falling.Get<Jelly>()!.Slap(0.3f);
        _falling = null;
    }
}
