namespace Kelu.MiniGames.MG374;

/// <summary>
/// The ladle, spoon or bottle: it swings over the food, pours, moves aside, and comes back full for the next one.
/// </summary>
sealed class MG374_TimingCooking_Otama : MG374_TimingCooking_Item
{
    const float Tilting = 4, Reaching = 12, PourEnd = 30.67f, HoldEnd = 52.67f, NEXT_IN_CNT = 30;
    const float P_X_TIMING_COOKING_OTAMA_OUT = -50, DIV_Y_OTAMA_UP = 5;

    /// <summary>Where a filling slides to on the tilted spoon. From there it falls as a part of the food.</summary>
    static readonly Vector3 OffSpoon = new(2.8f, 1.4f, 0);

    /// <summary>Where it waits, and where it pours.</summary>
    public float RestX, OverX;

    /// <summary>Its tilt while it pours, in degrees.</summary>
    public float Tilt;

    public SE Sound;

    /// <summary>What is in it; a bottle never runs dry.</summary>
    public SceneObject? Content;
    public LiquidStream? Stream;

    /// <summary>Each bottle with the colour of its syrup.</summary>
    public SceneObject[] Bottles = [];
    public Color[] Syrups = [];

    /// <summary>Where a swipe begins.</summary>
    public SceneObject Touch = null!;

    bool _isBusy, _foodLeaves;

    public override float Frames => PourEnd - Tilting + Reaching;

    public MG374_TimingCooking_Otama Serve()
    {
        HasReached = false;
        return this;
    }

    public void ShowBottle(int number)
    {
        for (int i = 0; i < Bottles.Length; i++) Bottles[i].Active = i == number;
        if (Syrups.Length > 0) Stream!.Paint(Syrups[number]);
    }

    public override void Act()
    {
        _foodLeaves = false;
        StartRoutine(Pour());
    }

    public override void Leave() => _foodLeaves = true;

    IEnumerator<Wait> Pour()
    {
        yield return Kelu.Engine.Wait.Until(() => !_isBusy);
        _isBusy = true;
        float height = Object.LocalPosition.Y;
        Tween.MoveToLocal(Object, new(X: OverX), Seconds(TIMING_COOKING_ITEM_IN_CNT), Ease.OutSine);
        yield return Wait(TIMING_COOKING_ITEM_IN_CNT);

        Tween.Value(Object, 0, Tilt, Seconds(Tilting), Ease.Linear, Lean);
        yield return Wait(Tilting);

        SoundManager.playSE(Sound);
        if (Stream != null) Stream.Flow = 1;
        if (Stream == null)
            Tween.MoveToLocal(Content!, OffSpoon, Seconds(Reaching + 2), Ease.InQuad).Then(() => Content!.Scaled(0));
        else if (Content != null) Tween.ScaleTo(Content, Vector3.Zero, Seconds(PourEnd), Ease.InSine);
        yield return Wait(Reaching);

        HasReached = true;
        yield return Wait(PourEnd - Tilting - Reaching);

        if (Stream != null) Stream.Flow = 0;
        yield return Wait(HoldEnd - PourEnd);

        Tween.Value(Object, Tilt, 0, Seconds(Tilting), Ease.Linear, Lean);
        yield return Wait(Tilting);

        SoundManager.stopSE(Sound);
        Tween.MoveToLocal(Object, new(X: P_X_TIMING_COOKING_OTAMA_OUT, Y: height + DIV_Y_OTAMA_UP),
            Seconds(TIMING_COOKING_ITEM_IN_CNT));
        yield return Kelu.Engine.Wait.Until(() => _foodLeaves);

        if (Content != null) Content.At(0, 0, 0).Scaled(1);
        Tween.MoveToLocal(Object, new(X: RestX, Y: height), Seconds(NEXT_IN_CNT), Ease.OutSine);
        yield return Wait(NEXT_IN_CNT);

        _isBusy = false;
    }

    void Lean(float angle) => Object.LocalAngles = new(0, 0, angle);
}
