/*
 * Scrolls a ring of four stretches along Z and keeps the things on them. Entry lays the ring out;
 * Run scrolls it unless stopped, lets the things act and removes those that are gone or out of
 * view. When the foremost stretch has passed, Scroll clears it, moves it behind the last one and
 * has Furnish fill it from DrawPattern. m_objBG must stay sorted from the foremost stretch to the
 * last, and _panels must hold just the panels in m_compCharaList.
 */
using static Kelu.MiniGames.MG636.MG636_PFB;

namespace Kelu.MiniGames.MG636;

/// <summary>
/// The road: four stretches that come towards the player. One that has passed goes to the back and is furnished anew, so that
/// ten patterns in a row are all different.
/// </summary>
sealed class MG636_ScrollDeliver_Map : Component
{
    public const float SCROLL_SPD_MIN = 0.5f;

    const int I_BG_MAX = 4;
    const float VEC_POS_FIRST_BG = 60, Length = 100, F_LIMIT_BG = 230, F_LIMIT_VIEW = 150;

    readonly List<SceneObject> m_objBG = [];
    readonly List<MG636_ScrollDeliver_Object> m_compCharaList = [];
    readonly List<Panel> _panels = [];
    readonly List<int> m_classPatternList = [];

    /// <summary>In units a frame.</summary>
    public float m_fSpeed { get; set; } = SCROLL_SPD_MIN;

    public bool m_bStopOn { get; set; } = true;

    /// <summary>In the order in which they came.</summary>
    public IReadOnlyList<MG636_ScrollDeliver_Object> Things => m_compCharaList;

    public IReadOnlyList<Panel> Panels => _panels;

    /// <param name="stretch">What goes along with a stretch besides its things.</param>
    public static MG636_ScrollDeliver_Map Entry(SceneObject parent, SceneObject stretch)
    {
        var map = parent.AddChild("Map").Add<MG636_ScrollDeliver_Map>();
        for (int i = 0; i < I_BG_MAX; i++)
        {
            map.m_objBG.Add(stretch.Copy(map.Object).At(0, 0, VEC_POS_FIRST_BG - Length * i));
            // The stretches start at Z 60, -40, -140 and -240; the first, where the hands are,
            // stays empty.
            if (i > 0) map.Furnish(map.m_objBG[i], i == 1 ? MG636_ScrollDeliver_Map_Pattern.First : map.DrawPattern());
        }
        return map;
    }

    /// <param name="hands">To where the children look.</param>
    public void Run(Vector3 hands)
    {
        if (!m_bStopOn) Scroll(m_fSpeed * qzSysDef.qzCOUNT_UP());
        // Backwards, because Remove shortens the list. Things run even while the road is stopped.
        for (int i = m_compCharaList.Count - 1; i >= 0; i--)
        {
            var thing = m_compCharaList[i];
            thing.Run(hands);
            if (!thing.IsGone && thing.Object.Position.Z <= F_LIMIT_VIEW) continue;
            Remove(thing);
        }
    }

    void Scroll(float way)
    {
        foreach (var stretch in m_objBG) stretch.LocalPosition += new Vector3(0, 0, way);
        if (m_objBG[0].LocalPosition.Z <= F_LIMIT_BG) return;
        var passed = m_objBG[0];
        // Goes by Stretch and not by the parent, since a cone that was hit has left its stretch.
        for (int i = m_compCharaList.Count - 1; i >= 0; i--)
            if (m_compCharaList[i].Stretch == passed) Remove(m_compCharaList[i]);
        m_objBG.RemoveAt(0);
        // With the passed one at 231, the others are at 131, 31 and -69, so it goes to -169.
        passed.LocalPosition = m_objBG[^1].LocalPosition - new Vector3(0, 0, Length);
        m_objBG.Add(passed);
        Furnish(passed, DrawPattern());
    }

    void Remove(MG636_ScrollDeliver_Object thing)
    {
        thing.Object.Destroy();
        m_compCharaList.Remove(thing);
        if (thing is Panel panel) _panels.Remove(panel);
    }

    (MG636_PFB Kind, float X, float Z)[] DrawPattern()
    {
        // Refilled only when empty, so no pattern repeats within one filling, though the last of
        // one and the first of the next may be the same.
        if (m_classPatternList.Count == 0)
            m_classPatternList.AddRange(Enumerable.Range(0, MG636_ScrollDeliver_Map_Pattern.All.Length));
        int drawn = qzRand.qzGetRand(m_classPatternList.Count);
        var pattern = MG636_ScrollDeliver_Map_Pattern.All[m_classPatternList[drawn]];
        m_classPatternList.RemoveAt(drawn);
        return pattern;
    }

    void Furnish(SceneObject stretch, (MG636_PFB Kind, float X, float Z)[] pattern)
    {
        Panel? panel = null;
        foreach (var (kind, x, z) in pattern)
        {
            // A child is handed to the latest panel built here, so a pattern must name a panel
            // ahead of its child, or panel is still null.
            MG636_ScrollDeliver_Object thing = kind switch
            {
                PANEL => panel = Panel.Build(stretch),
                CONE => Cone.Build(stretch),
                DUSTBOX => Dustbox.Build(stretch),
                _ => panel!.Child = Child.Build(stretch, isGirl: kind == GIRL),
            };
            thing.Object.LocalPosition = new(x, 0, z);
            thing.Stretch = stretch;
            m_compCharaList.Add(thing);
            if (thing is Panel mat) _panels.Add(mat);
        }
    }
}
