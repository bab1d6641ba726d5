/*
 * Brings one ingredient in from above and then draws a line pattern at it. Entry lifts the
 * ingredient, shows it and adds this component, whose OnUpdate then goes through falling,
 * bouncing, asking and waiting. m_fCount serves both the fall and the wait, so Drop clears it on
 * landing. At the end Get_End stays true, and the line is kept until Release_Line is called.
 */
namespace Kelu.MiniGames.MG006;

/// <summary>Lets an ingredient drop into its place at the beginning, and shows for a while that it can be chosen.</summary>
sealed class scr006_Food : Component
{
    const float LINE_FRAME = 80, MOVE_IN_FRAME = 20, MOVE_IN_HEIGHT = 60, Rest = 0.5f;

    MG_Line m_scrMGLine = null!;
    Step m_iProc;
    float m_fCount;

    enum Step { Drop, Bounce, Ask, Asked, End }

    public bool Get_End => m_iProc == Step.End;

    public static scr006_Food Entry(SceneObject ingredient)
    {
        ingredient.LocalPosition = ingredient.LocalPosition.WithY(MOVE_IN_HEIGHT);
        ingredient.Active = true;
        SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_HANNYOU);
        return ingredient.Add(new scr006_Food());
    }

    public void Release_Line() => m_scrMGLine.Release();

    protected override void OnCreated() => m_scrMGLine =
        MG_Line.EntryWithObject(Object, MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_QUESTION), eSYS_LAYER_DEF.eL_2D_COM);

    protected override void OnUpdate() => m_iProc = m_iProc switch
    {
        Step.Drop => Drop(),
        Step.Bounce when Object.Get<task_ModelScaleEffect>() == null => Ask(),
        Step.Asked when FrameCounter.Reaches(ref m_fCount, LINE_FRAME) => Step.End,
        _ => m_iProc,
    };

    Step Drop()
    {
        bool hasLanded = FrameCounter.Reaches(ref m_fCount, MOVE_IN_FRAME);
        // Falls evenly: after 10 of the 20 frames the height is (1 - 10 / 20) * 60 = 30. On
        // landing Rest replaces the formula, which would not stop at 0.5.
        Object.LocalPosition =
            Object.LocalPosition.WithY(hasLanded ? Rest : (1 - m_fCount / MOVE_IN_FRAME) * MOVE_IN_HEIGHT);
        if (!hasLanded) return Step.Drop;

        m_fCount = 0;
        task_ModelScaleEffect.Entry(Object);
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
        return Step.Bounce;
    }

    Step Ask()
    {
        var place = qzModel_Matrix.Get_ScreenTranse(Object);
        m_scrMGLine.UseFreePass();
        m_scrMGLine.LineZ(place.X, place.Y, defineApl.Z_INST_LINE, MG_LINE_PAT_NO.MG_LINE_PAT_QUESTION);
        return Step.Asked;
    }
}
