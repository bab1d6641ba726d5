/*
 * Builds the display that p_eTestObjNo selects at the start, and reads that display's keys in each
 * update; the equipment board has none. The keys change public fields, which the Show methods pass
 * on while they build, so a change is seen once E has built the display anew. Each Show method
 * first removes what its field still holds from the last time. The message and the catch are also
 * watched from update to update and released when they report their end.
 */
using static Kelu.Engine.Key;
using static Kelu.Game.TesterKeys;

namespace Kelu.Game;

/// <summary>Shows a message, a bonus or a catch, and changes it by keys, which the debug text explains.</summary>
public sealed class TestJorn_Object : Component
{
    public enum Test_ObjctNo { NONE, BOARD, CHARA_MESS, GET_CHARA, BONUS, FISHING_GET, MAX }

    /// <summary>
    /// The phases of a message: it waits for the closing touch, then for its way out to end, and is
    /// then over.
    /// </summary>
    enum Step { WaitForTouch = 0, WaitForEnd = 5, Over = 10 }

    static readonly Vector3 V3_POS_WAVE = new(0, 0, -1);

    public Test_ObjctNo p_eTestObjNo = Test_ObjctNo.BOARD;
    public SceneObject p_2DMain = null!;

    /// <summary>The templates of the equipment board, of the message and of the catch.</summary>
    public List<SceneObject> m_PrefabTask = [];
    public SceneObject m_BonusPrefab = null!;
    /// <summary>
    /// Read only while ShowMessage builds, so W and Q leave a message that is already up as it is.
    /// </summary>
    public bool m_bSubTextOn;
    public Menu_Fishing_Tbl.FISH_CATEGORY m_eFishType = Menu_Fishing_Tbl.FISH_CATEGORY.MAX;
    public CHARA_DATA m_eCharaData = CHARA_DATA.BOY;
    public eMG_BONUS_PIC_TYPE m_ePickType;
    public eMG_BONUS_MODE m_eBoardMode;
    public eMG_BONUS_BOARD m_eBoardType;

    SceneObject? m_objChara, m_objBonus;
    task_Character_Message? m_tkCharaData;
    task_FishingGetEffect? m_tkFishingEff;
    Step m_iProc;

    protected override void OnStarted()
    {
        switch (p_eTestObjNo)
        {
            case Test_ObjctNo.BOARD: task_FishingItemInfo.Entry(m_PrefabTask[0], Object, Vector3.Zero); break;
            case Test_ObjctNo.CHARA_MESS: ShowMessage(); break;
            case Test_ObjctNo.GET_CHARA: ShowPerson(); break;
            case Test_ObjctNo.BONUS: ShowBonus(); break;
            case Test_ObjctNo.FISHING_GET: ShowCatch(); break;
        }
    }

    protected override void OnUpdate()
    {
        switch (p_eTestObjNo)
        {
            case Test_ObjctNo.CHARA_MESS: TestMessage(); break;
            case Test_ObjctNo.GET_CHARA: TestPerson(); break;
            case Test_ObjctNo.BONUS: TestBonus(); break;
            case Test_ObjctNo.FISHING_GET: TestCatch(); break;
        }
    }

    void TestMessage()
    {
        qzDebug_Font.Entry($"E: anew   W/Q: second text on/off ({m_bSubTextOn})");
        if (Struck(Q)) m_bSubTextOn = false;
        else if (Struck(W)) m_bSubTextOn = true;
        // A new message sets m_iProc back itself, so the old phase must not be carried on in the
        // same update.
        if (Struck(E)) ShowMessage();
        else if (m_tkCharaData != null) m_iProc = FollowMessage(m_tkCharaData);
    }

    /// <summary>
    /// Gives the phase for the next update and moves on by one at most: a touch leads from
    /// WaitForTouch to WaitForEnd, and the reported end from there to Over.
    /// </summary>
    Step FollowMessage(task_Character_Message message)
    {
        if (m_iProc == Step.WaitForTouch && message.IsTouchClose())
        {
            // Only starts the way out. The release has to wait for IsEnd, or the message would
            // vanish before it had played.
            message.SetOut();
            return Step.WaitForEnd;
        }
        if (m_iProc == Step.WaitForEnd && message.IsEnd())
        {
            message.Release();
            return Step.Over;
        }
        // Over lasts for one update and turns into WaitForTouch; a waiting phase stays until its
        // condition holds.
        return m_iProc == Step.Over ? Step.WaitForTouch : m_iProc;
    }

    void TestPerson()
    {
        qzDebug_Font.Entry($"E: anew   Q/W: {m_eCharaData}");
        // This circle has bounds of its own, BOY and WOMAN: Q leads from WOMAN to BOY, and W from
        // BOY to WOMAN. TesterKeys.Step would turn around at the number 0 instead. The choice
        // comes before E, so a person built in the same update already follows it.
        if (Struck(Q)) m_eCharaData = m_eCharaData == CHARA_DATA.WOMAN ? CHARA_DATA.BOY : m_eCharaData + 1;
        else if (Struck(W)) m_eCharaData = m_eCharaData == CHARA_DATA.BOY ? CHARA_DATA.WOMAN : m_eCharaData - 1;
        if (Struck(E)) ShowPerson();
    }

    void TestBonus()
    {
        qzDebug_Font.Entry($"E: anew   Q/W: {m_ePickType}   A/S: {m_eBoardMode}   Z/X: {m_eBoardType}");
        // Built before the steps below, so a value that is changed in this same update only shows
        // with the next E.
        if (Struck(E)) ShowBonus();
        TesterKeys.Step(ref m_ePickType, (int)eMG_BONUS_PIC_TYPE._HIT, Q, W);
        TesterKeys.Step(ref m_eBoardMode, (int)eMG_BONUS_MODE._MODEL_ANIM_ONLY, A, S);
        TesterKeys.Step(ref m_eBoardType, (int)eMG_BONUS_BOARD._HIT, Z, X);
    }

    void TestCatch()
    {
        qzDebug_Font.Entry($"E: anew   Q/W: {m_eFishType}");
        // The field starts at MAX, not at a category of the circle. Step takes any number from
        // DUST upwards to 0 when Q is struck.
        TesterKeys.Step(ref m_eFishType, (int)Menu_Fishing_Tbl.FISH_CATEGORY.DUST, Q, W);
        if (Struck(E)) ShowCatch();
        else if (m_tkFishingEff != null && m_tkFishingEff.IsEnd()) m_tkFishingEff.Release();
    }

    void ShowMessage()
    {
        if (m_tkCharaData != null) m_tkCharaData.Release();
        // A message needs somebody to speak it, so NONE becomes BOY. The field itself changes and
        // keeps the new value.
        if (m_eCharaData == CHARA_DATA.NONE) m_eCharaData = CHARA_DATA.BOY;
        m_tkCharaData = task_Character_Message.Entry(m_PrefabTask[1], p_2DMain, m_eCharaData, CHARA_FACE_TYPE._01,
            eKELU_TEXT.VILLAGE_MESS_TIME_UP_01);
        if (m_bSubTextOn) m_tkCharaData.SetSubText(eKELU_TEXT.VILLAGE_MESS_TIME_UP_02);
        // The new message has not been touched yet, whatever phase the last one had reached.
        m_iProc = Step.WaitForTouch;
    }

    void ShowPerson()
    {
        if (m_objChara != null) m_objChara.Destroy();
        // The person comes from the message's template, the second in the list, but hangs on this
        // object and not on p_2DMain.
        m_objChara = task_Character_Message.GetCharaObject(m_PrefabTask[1], Object, m_eCharaData, CHARA_FACE_TYPE._01);
    }

    void ShowBonus()
    {
        if (m_objBonus != null) m_objBonus.Destroy();
        // Entry gets no parent here, so this field is the tester's only hold on the bonus when it
        // has to go.
        m_objBonus = MG_Bonus.Entry(m_BonusPrefab, m_ePickType, m_eBoardMode, m_eBoardType);
    }

    // The first fish of the category; where there is none, the first of all.
    void ShowCatch()
    {
        if (m_tkFishingEff != null) m_tkFishingEff.Release();
        var fish = Menu_Fishing_Tbl.getFishTypeListByCategory(m_eFishType).FirstOrDefault();
        m_tkFishingEff = task_FishingGetEffect.Entry(m_PrefabTask[2], Object, V3_POS_WAVE, Menu_Fishing_Tbl.getFishData(fish));
    }
}
