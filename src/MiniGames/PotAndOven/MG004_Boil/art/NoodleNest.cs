namespace Kelu.MiniGames.MG004;

/// <summary>Noodles that drop into the pot and turn with the water.</summary>
sealed class NoodleNest : Component
{
    const float DropHeight = 22, DropSeconds = 0.45f;

    static readonly Color Soba = Color.Hex(0xDCCBB0), Udon = Color.Hex(0xF5DDB4);

    Liquid _water = null!;
    float _surface;

    public static SceneObject Build(Liquid water, float surface, bool isThick)
    {
        var nest = isThick
            ? water.Object.Part("Noodles", Materials.Wet, () => Preparations.Noodles(Udon, 7.4f, 1.4f, 0.46f))
            : water.Object.Part("Noodles", Materials.Wet, () => Preparations.Noodles(Soba, 7.6f, 1.3f, 0.27f));
        return nest.AsMover().Hidden().Add(new NoodleNest { _water = water, _surface = surface }).Object;
    }

    protected override void OnStarted()
    {
        var place = Vector3.UnitY * (_surface - 0.75f);
        Object.LocalPosition = place + Vector3.UnitY * DropHeight;
        Tween.MoveToLocal(Object, new(Y: place.Y), DropSeconds, Ease.InQuad).Then(() =>
        {
            _water.Plop(0, 0, 1.5f);
            SoundManager.playSE(SE.SE_KYOTSU_NABE_SHOKUZAI_IRERU);
        });
    }
}
