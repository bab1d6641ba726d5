/*
 * Plays one catch as a clip of 1.25 seconds: a fish leaps out of a wave with a splash, and a rare
 * one also gets a gold tint and an area sparkle. Entry copies the template and hands over the
 * place and the fish data, which OnStarted reads to build the stage and start everything together.
 * When the time is up, Finish sets the flag behind IsEnd. The object stays until its owner calls
 * Release.
 */
namespace Kelu.Game;

/// <summary>
/// The moment of a catch: it leaps out of a wave, and everybody sees what it is. A rare one shines under a rain of sparkles.
/// </summary>
public sealed class task_FishingGetEffect : Component
{
    /// <summary>
    /// Seconds is the common clock of the clip, the gold tint and Finish. The inner key times of
    /// the clip are plain numbers, so a shorter length must still lie beyond them. F_DIS separates
    /// the layers in depth: the wave sits at -10 and the splash at -20, relative to the catch.
    /// </summary>
    const float F_DIS = 10, Seconds = 1.25f, OutOfPicture = -460;
    const string Leap = "Leap";

    static readonly Color Gold = new(1, 1, 0);
    static readonly Vector3 WavePlace = new(0, -40, 0);

    public Sprite m_WavePrefab = null!;

    Menu_Fishing_Tbl.FishData _catch = null!;
    Vector3 m_v3BacePos;
    eff_PT_AreaKira? m_cmpAreakira;

    public static SceneObject Template => SceneObject.Template(static () =>
        Ui.Group(null, "FishingGet").Add(new task_FishingGetEffect
        {
            m_WavePrefab = WaveArt.Crown,
        }).Object);

    public bool m_bEnd { get; private set; }

    public static task_FishingGetEffect Entry(
        SceneObject template, SceneObject parent, Vector3 v3FishPos, Menu_Fishing_Tbl.FishData fish)
    {
        var effect = template.Copy(parent).At(0, 0, 0).Get<task_FishingGetEffect>()!;
        (effect.m_v3BacePos, effect._catch) = (v3FishPos, fish);
        return effect;
    }

    public bool IsEnd() => m_bEnd;

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        bool isRare = _catch.m_eCategory == Menu_Fishing_Tbl.FISH_CATEGORY.RARE;
        var stage = Ui.Group(Object, "Stage").At(m_v3BacePos);
        var fish = Ui.Image(Ui.Group(stage, "Fish"), Menu_Fishing_Prefab_Tbl.PictureOf(_catch.m_eType), name: "Body");
        // The scale of this kind of fish goes on the child Body, because the clip drives the scale
        // of the group Fish from 0.5 to 1.8 and would overwrite it there.
        fish.Object.Scaled(Menu_Fishing_Prefab_Tbl.ScaleOf(_catch.m_eType));
        if (isRare) StartRoutine(Shine(fish));
        Ui.Image(stage, m_WavePrefab, name: "Wave").Object.At(WavePlace - new Vector3(0, 0, F_DIS));
        stage.SetLayerOfTree(Object.Layer);
        // The clip finds its parts by the names Fish and Wave, so they must match the groups built
        // above. The fish is hidden until 0.16 s, rises from -60 to 150 at 0.42 s, hangs near 160
        // until 0.7 s and drops to -460 at the end.
        stage.Animate(Clip.Once(Leap, Seconds).Show("Fish", false, (0.16f, true))
            .MoveY("Fish", -60, (0.42f, 150, Ease.OutQuad), (0.7f, 160), (Seconds, OutOfPicture, Ease.InQuad))
            .TurnZ("Fish", -78, (0.45f, -20), (0.75f, 40), (Seconds, 78)).Scale("Fish", 0.5f, (0.5f, 1.2f), (Seconds, 1.8f))
            .Stretch("Wave", new Vector3(0.4f, 0, 1), (0.16f, new Vector3(1.1f, 1.25f, 1)), (0.4f, new Vector3(1.2f, 0.8f, 1)),
                (0.75f, new Vector3(1.5f, 0, 1)), new Vector3(1.5f, 0, 1)));

        var splash = qzParticle.Entry(eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_sibuki_44_00), Vector3.Zero, in_bAutoKill: true)!;
        splash.SetParent(Object, keepWorldPose: false);
        // The splash hangs on Object and not on the stage, so it needs the place of the catch and
        // the layer for itself.
        splash.At(m_v3BacePos - new Vector3(0, 0, 2 * F_DIS)).SetLayerOfTree(Object.Layer);
        if (isRare)
        {
            m_cmpAreakira = eff_PT_AreaKira.Entry(eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_PT_AreaKira), Object,
                Vector3.Zero);
            m_cmpAreakira?.SetExecute();
        }
        After(Seconds, Finish);
    }

    static IEnumerator<Wait> Shine(SpriteRenderer fish)
    {
        // The length is turned from seconds into frames, so that the tint reaches plain white just
        // as the clip ends.
        yield return FrameCounter.Over(Seconds * qzSysDef._FPS_UPDATE,
            share => fish.Color = Color.Lerp(Gold, Color.White, share));
    }

    void Finish()
    {
        m_cmpAreakira?.Release();
        m_bEnd = true;
    }

    static class WaveArt
    {
        /// <summary>A crown of water, standing on its origin, where it melts into the water below.</summary>
        public static Sprite Crown => Painter.Sprite("WaveCrown", 300, 150, static p =>
        {
            var front = Figure.Curve("M-130 -44 C-122 -20 -126 4 -114 26 C-102 16 -92 12 -74 14 C-62 30 -58 44 -44 66 C-30 42 "
                + "-24 26 0 24 C24 26 30 42 44 66 C58 44 62 30 74 14 C92 12 102 16 114 26 "
                + "C126 4 122 -20 130 -44 C96 -70 -96 -70 -130 -44Z");
            var back = Figure.Curve("M-116 -44 C-112 0 -92 26 -80 60 C-66 40 -54 30 -40 28 C-22 30 -10 46 0 70 C10 46 22 30 40 28 "
                + "C54 30 66 40 80 60 C92 26 112 0 116 -44Z");
            // The back goes first so that the front covers it; the last step takes paint away
            // again towards the foot of the wave.
            p.Fill(back, Palette.Sky.Lighter(0.25f)).Outline(back, Color.White.WithAlpha(0.5f), 3)
                .Fill(front, (Palette.Water.Lighter(0.55f), Palette.Sky)).Outline(front, Color.White.WithAlpha(0.8f), 4)
                .Without(() => p.Fill(Figure.Box(300, 70).At(0, -15), (Color.White.WithAlpha(0), Color.White))
                    .Fill(Figure.Box(300, 30).At(0, -64), Color.White));
            foreach (var (x, y, size) in ((float, float, float)[])[(-122, 40, 7), (-62, 66, 6), (64, 64, 8), (120, 38, 6),
                (0, 46, 5)])
                p.Fill(Figure.Circle(size).At(x, y), Palette.Water.Lighter(0.6f));
        }) with { Pivot = new(0.5f, 0.1f) };
    }
}
