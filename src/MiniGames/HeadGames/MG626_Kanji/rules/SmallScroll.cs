namespace Kelu.MiniGames.MG626;

/// <summary>The little scroll with the character to find. It flies in rolled up, and is unrolled for each question.</summary>
sealed class SmallScroll : Component
{
    const float F_TIME_MOVE_SCROLL = 30, F_TIME_SCROLL = 6, F_HEIGHT_SCROLL = 60, F_POS_SCROLL_CLOSE = 0.5f, Spins = 5;

    static readonly Vector3 VEC_POS_QUESTION = new(-75, 155, -1), VEC_POS_QUESTION_INIT = new(-600, 155, -1);

    SceneObject m_objScrollBoard = null!, m_objScrollRight = null!;
    task_ModelCircleJump? m_compMoving;
    float m_fScrollTime, _openPlace;

    public bool HasArrived => m_compMoving?.IsEnd() != false;

    public static SmallScroll Build(SceneObject parent)
    {
        var scroll = Ui.Group(parent, "Question").At(VEC_POS_QUESTION_INIT);
        var (board, bar) = ScrollArt.BuildSmall(scroll);
        var small = new SmallScroll { m_objScrollBoard = board, m_objScrollRight = bar, _openPlace = bar.LocalPosition.X };
        small.Unroll(0);
        return scroll.Add(small);
    }

    public void SetKanji(int kanji) => ScrollArt.Write(m_objScrollBoard, KanjiTable.All[kanji].Kanji);

    public void FlyIn()
    {
        m_compMoving = task_ModelCircleJump.Entry(Object, VEC_POS_QUESTION, F_HEIGHT_SCROLL, F_TIME_MOVE_SCROLL);
        m_compMoving.SetRotate(new(0, 0, 360 * Spins));
    }

    /// <summary>To be called in every frame until it answers that the scroll is open.</summary>
    public bool IsOpenScroll() => Roll(opens: true);

    /// <summary>The same until it is closed.</summary>
    public bool IsCloseScroll() => Roll(opens: false);

    bool Roll(bool opens)
    {
        bool isDone = FrameCounter.Reaches(ref m_fScrollTime, F_TIME_SCROLL);
        float share = isDone ? 1 : m_fScrollTime / F_TIME_SCROLL;
        Unroll(opens ? share : 1 - share);
        return isDone;
    }

    void Unroll(float share)
    {
        m_objScrollBoard.LocalScale = new(share, 1, 1);
        float place = float.Lerp(F_POS_SCROLL_CLOSE, _openPlace, share);
        m_objScrollRight.LocalPosition = new(place, 0, m_objScrollRight.LocalPosition.Z);
    }
}
