/*
 * Fills the bowl with loose peels in step with the strips taken off in the game. Build puts the
 * component on the bowl but the heap under the root, so the bowl's scaling doesn't squash the
 * peels. Each update drops at most one peel, which stays hidden for a moment and then falls to its
 * place.
 */
namespace Kelu.MiniGames.MG026;

/// <summary>The bowl below the food, in which the peels gather.</summary>
sealed class PeelBowl : Component
{
    const int Most = 20;
    const float FallSeconds = 0.1f, Height = 2;

    /// <summary>Until the strip itself has fallen so far.</summary>
    const float StripSeconds = 0.4f;

    static readonly Vector3 Place = new(-14.6f, 0, 5.4f);

    MG026_Peeler _game = null!;
    SceneObject _heap = null!;
    int _fallen;

    public static void Build(SceneObject root, MG026_Peeler game)
    {
        var bowl = PropTemplates.Shown(eTOOL_CHG_COLOR_DEF._BOWL, Tools.Bowl, root).At(Place).Scaled(0.82f, 0.6f, 0.82f);
        bowl.Add(new PeelBowl { _game = game, _heap = root.AddChild("Peels", Place + 1.4f * Vector3.UnitY) });
    }

    protected override void OnUpdate()
    {
        int strips = scr026_Food.Strips * _game.m_iModelMax;
        // Multiplied out, as integer division would round: with 40 strips in all, the first peel
        // falls at Done 1, the second at Done 3.
        if (_fallen < Most && _fallen * strips < _game.Done * Most) Drop(_game.m_scrFood!.Object.Get<PeelKind>()!.Colors);
    }

    static Vector3 Curl(float along)
    {
        float radius = 1.3f + 1.6f * along;
        return new(radius * Maths.Cos(400 * along), 0.8f + 0.7f * Maths.Sin(500 * along), radius * Maths.Sin(400 * along));
    }

    void Drop(PeelColors colors)
    {
        var look = new RopeLook(0.9f, colors.Skin) { Flatness = 0.1f, Under = colors.Under };
        var peel = Rope.Build(_heap, "Peel", Materials.Vegetable, look, Curl).Object.AsMover();
        // The heap grows, with odd peels one unit higher still: peel 2 lies at 0.3, peel 3 at
        // 1.45.
        var place = Shape.Spread(_fallen, Most, 5).WithY(0.15f * _fallen + _fallen % 2);
        // Every other one shows its inside.
        peel.At(place + Height * Vector3.UnitY).Turned(_fallen % 2 * 180, 137 * _fallen, 20 * Shape.Jitter(_fallen)).Hidden();
        After(StripSeconds, () =>
        {
            peel.Active = true;
            Tween.MoveToLocal(peel, place, FallSeconds, Ease.InQuad).Then(() => peel.Moving = false);
        });
        // Counted before it lands, or the next update could drop the same peel again.
        _fallen++;
    }
}
