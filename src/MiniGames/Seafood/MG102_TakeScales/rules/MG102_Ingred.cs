using static Kelu.Game.INST_CHANGE_COMMAND;

namespace Kelu.MiniGames.MG102;

/// <summary>The fish: it lands, loses the scales of one side, leaps over to the other, and loses those too.</summary>
sealed class MG102_Ingred : Component
{
    const float c_fFrm_Move = 30, c_fFrm_WaitTurn = 60, c_fLength_Shibuki = 15, c_fSnd_seTurnDelay = 0.5f;
    const float c_fWidth_Warning = 0.2f, c_fFrm_Warning = 15, c_fNum_Warning = 2;

    /// <summary>The size of the guide when it shows where the last scales are, and how far it is above them.</summary>
    const float SmallGuide = 0.6f, AboveScales = 2;

    static readonly Vector3 c_vec3Pos_IngredMove = new(0, 4.2f, 0), c_vec3Rot_IngredTurned = new(0, 0, 180);

    /// <summary>The fish at rest, and the one that leaps.</summary>
    public SceneObject m_objIngredMain = null!, m_objIngredAnim = null!;

    /// <summary>Their children are the areas of each side.</summary>
    public SceneObject m_resIngredSub_Front = null!, m_resIngredSub_Back = null!;

    /// <summary>Where the swipe begins that turns it over.</summary>
    public SceneObject m_objTpCollider = null!;

    public FishScaler Scaler = null!;

    SceneObject m_resPtShibuki = null!;

    /// <summary>The areas of the upper side.</summary>
    public MG102_IngredSub[] Areas { get; private set; } = [];

    protected override void OnCreated()
    {
        m_resPtShibuki = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_sibuki_03_01)!;
        Cover(m_resIngredSub_Front);
    }

    public IEnumerator<Wait> Land()
    {
        float seconds = c_fFrm_Move / qzSysDef._FPS_UPDATE;
        Tween.MoveToLocal(Object, c_vec3Pos_IngredMove, seconds);
        yield return Wait.Seconds(seconds);
        Slap();
    }

    /// <summary>Until the upper side is clean.</summary>
    public IEnumerator<Wait> TakeScales(MG_Line guide)
    {
        int m_iSaveLevel = 0;
        bool isRubbed = false;
        foreach (var area in Areas) area.IsOpen = true;
        Scaler.Enabled = true;
        while (!Array.TrueForAll(Areas, area => area.IsClean))
        {
            yield return Wait.Frame;
            if (isRubbed && m_iSaveLevel > 0 && !qzInput.IsTpDat()) ShowRest(guide);
            isRubbed = qzInput.IsTpDat();
            int level = 0;
            foreach (var area in Areas) level += area.m_iTakeLevel;
            if (level <= m_iSaveLevel) continue;
            m_iSaveLevel = level;
            guide.Change(INST_OUT_IN_WAIT);
            var shake = task_ModelWarning.EntryPlay(Object, new(c_fWidth_Warning, 0, 0));
            shake!.Set_Frame(c_fFrm_Warning, c_fNum_Warning);
            shake.Set_SE(SE.SE_MAX);
        }

        guide.Change(INST_OUT);
        Scaler.Enabled = false;
    }

    public IEnumerator<Wait> TurnOver()
    {
        (m_objIngredMain.Active, m_objIngredAnim.Active) = (false, true);
        SoundManager.playSE(SE.SE_KYOTSU_TOBUOTO_HANYOU, delay: c_fSnd_seTurnDelay);
        yield return FrameCounter.MoreThan(c_fFrm_WaitTurn);
        (m_objIngredMain.Active, m_objIngredAnim.Active) = (true, false);
        m_objIngredMain.LocalAngles = c_vec3Rot_IngredTurned;
        Cover(m_resIngredSub_Back);
        Slap();
    }

    /// <summary>Nothing more can be scraped.</summary>
    public void Rest()
    {
        StopRoutines();
        Scaler.Enabled = false;
        foreach (var area in Areas) area.IsOpen = false;
    }

    void ShowRest(MG_Line guide)
    {
        guide.Move(Areas.MinBy(static area => area.m_iTakeLevel)!.MiddleOfRest + AboveScales * Vector3.UnitY);
        guide.CellLineScale_Per(SmallGuide, 1, SmallGuide);
    }

    void Cover(SceneObject scales) =>
        Areas = [.. scales.Copy(Object).At(0, 0, 0).GetAllInTree<MG102_IngredSub>()];

    void Slap()
    {
        eff_PT_Shibuki_03.Entry(m_resPtShibuki, Object, eEFF_PT_SHIBUKI_03_MODE._00_RADIAL_XZ, c_fLength_Shibuki, 0);
        eff_PT_Shibuki_03.Entry(m_resPtShibuki, Object, eEFF_PT_SHIBUKI_03_MODE._00_RADIAL_XZ, c_fLength_Shibuki, 15);
        SoundManager.playSE(SE.SE_KYOTSU_OTOSU_BECHA2);
    }
}
