namespace Kelu.Game;

/// <summary>The small board on which Brom says what his requests are about. It is over at a touch, or after a moment.</summary>
public sealed class Quest_Face : Menu_Window
{
    const SE c_seOut = SE.MG02_BLOOM;

    static readonly float c_fEndLimit = qzSysDef.qzCHG_FPS60(90);

    public qzFontText m_cmpLinkedFont_Title = null!, m_cmpLinkedFont_Sentence = null!;
    public SceneObject m_cmpLinkedButton_Brom = null!;

    float m_fEndTime;
    bool _isOver;

    public static Quest_Face Entry(SceneObject res, SceneObject? parent, Vector3 pos) =>
        Placing.Copy<Quest_Face>(res, parent, pos);

    public bool IsProcEnd() => _isOver;

    protected override void Ready()
    {
        m_cmpLinkedFont_Title.SetText(keluTextTable.Get(eKELU_TEXT.REQ_MIDASHI));
        m_cmpLinkedFont_Sentence.SetText(keluTextTable.Get(eKELU_TEXT.REQ_SETSUMEI));
        task_ModelEffect_Yureru.Change_YureruRotZ_Slow(m_cmpLinkedButton_Brom);
    }

    protected override void Run() =>
        _isOver |= BookPieces.CountPast(ref m_fEndTime, c_fEndLimit) || qzInput.IsTpDatJust() || BackKey.IsFor(this);

    protected override void ChildOut() => SoundManager.playSE(c_seOut);
}
