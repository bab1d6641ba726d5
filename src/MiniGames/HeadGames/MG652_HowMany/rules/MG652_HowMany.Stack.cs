/*
 * Turns a drawn BoxStack into falling boxes and shows the effects of an answer. MakeBox replaces
 * the old boxes and gives each its waiting time; CheckBoxFall then tells when all have landed.
 * Rejoice or Burst starts their exit, and HaveBoxesGone tells when the next stack may be made.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG652;

// The boxes on the ground, and what they set off.
sealed partial class MG652_HowMany
{
    const float BOX_DIS = 6;

    static readonly Vector3 HeartPlace = new(0, -60, 0), StarsPlace = new(0, 0, -60);

    readonly List<MG652_HowMany_Box> m_tkBoxArray = [];

    /// <summary>One box for each picture. The first level shows only the first.</summary>
    public SceneObject[] p_Boxes = [];

    /// <summary>A cell of the ground.</summary>
    public SceneObject p_Grid = null!;

    BoxStack _stack = null!;
    /// <summary>
    /// Which pictures have been used in this round. It starts empty, which counts as all used, so
    /// the first draw creates it.
    /// </summary>
    bool[] m_bUseTex = [];
    SceneObject? m_oHeartSpread, m_pfbScreenStar, m_pfbBadEff;
    eff_PT_AreaKira? m_tkScreenStar;

    /// <summary>
    /// Bare cells are in the list too, so the stack is complete only when they have appeared as
    /// well.
    /// </summary>
    bool CheckBoxFall => m_tkBoxArray.TrueForAll(static box => box.IsFall);

    bool HaveBoxesGone => m_tkBoxArray.TrueForAll(static box => box.IsEnd);

    void LoadStack()
    {
        MG652_HowMany_Box.LoadSounds();
        SoundManager.loadSE(SE.KELU4_MGCOM_BOYON);
        m_oHeartSpread = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        m_pfbScreenStar = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_PT_AreaKira);
        m_pfbBadEff = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_NG_SMOKE_00_00);
    }

    void MakeBox()
    {
        // Vanished boxes are only inactive until here, where their objects are destroyed.
        m_tkBoxArray.ForEach(static box => box.Object.Destroy());
        m_tkBoxArray.Clear();
        _stack = BoxStack.Draw(Level);
        var template = p_Boxes[DrawPicture()];
        var (from, to) = _stack.Footprint();
        int dropped = 0;
        for (int x = 0; x < _stack.Side; x++)
        {
            // Within each x the lower layer comes before the upper, so a box starts to fall only
            // after the one it stands on.
            for (int layer = 0; layer < BoxStack.Layers; layer++)
            {
                for (int z = 0; z < _stack.Side; z++)
                {
                    bool isBox = _stack[x, layer, z];
                    // Bare cells within the footprint are marked as well, so the ground shows as a
                    // full rectangle.
                    bool isGround = layer == 0 && x >= from.X && x <= to.X && z >= from.Z && z <= to.Z;
                    if (!isBox && !isGround) continue;
                    // With 4 boxes and a FallWait of 6 they start at 0, 6, 12 and 18 frames; bare
                    // cells wait for the last, at 18.
                    float wait = Level.FallWait * (isBox ? dropped++ : _stack.Count - 1);
                    var place = new Vector3(PlaceOf(x), BOX_DIS * layer, PlaceOf(z));
                    m_tkBoxArray.Add(
                        MG652_HowMany_Box.Entry(isBox ? template : null, isGround ? p_Grid : null, Object, place, wait));
                }
            }
        }
        Friend.LooksAt = Object.PointToWorld(new(0, BOX_DIS, 0));
    }

    /// <summary>
    /// Centres the ground on the origin: a side of 2 gives -3 and 3, a side of 3 gives -6, 0 and 6.
    /// </summary>
    float PlaceOf(int cell) => BOX_DIS * (cell - (_stack.Side - 1) / 2f);

    /// <summary>None comes again before all have been shown.</summary>
    int DrawPicture()
    {
        // Starting over when all are used leaves at least one free picture, without which the loop
        // below would never end.
        if (Array.TrueForAll(m_bUseTex, static used => used)) m_bUseTex = new bool[p_Boxes.Length];
        int picture;
        do picture = qzRand.qzGetRand(m_bUseTex.Length);
        while (m_bUseTex[picture]);
        // Overrides the draw, so the first level may repeat its picture.
        if (m_nLv == 0) picture = 0;
        m_bUseTex[picture] = true;
        return picture;
    }

    void Rejoice()
    {
        m_tkBoxArray.ForEach(static box => box.SetClear());
        eff_PT_ox.EntryEff_Heart(m_oHeartSpread, HeartPlace);
        m_tkScreenStar = eff_PT_AreaKira.Entry(m_pfbScreenStar, m_objMainParent2D, StarsPlace);
        m_tkScreenStar?.SetSameZFlag();
        m_tkScreenStar?.SetExecute_NoSe(2, 15);
        Friend.Do(Gesture.Cheer, Mood.Laughing);
    }

    /// <summary>
    /// Runs before each new stack, so after a wrong answer there may be no stars to stop.
    /// </summary>
    void StopStars()
    {
        if (m_tkScreenStar != null) m_tkScreenStar.Release();
        m_tkScreenStar = null;
    }

    void Burst()
    {
        m_tkBoxArray.ForEach(static box => box.SetFailed());
        eff_PT_ox.EntryEff_Heart(m_pfbBadEff, Vector3.Zero);
        SoundManager.playSEone(SE.KELU4_MGCOM_BOYON);
        Friend.Do(Gesture.Startle, Mood.Surprised, seconds: 1.3f);
    }
}
