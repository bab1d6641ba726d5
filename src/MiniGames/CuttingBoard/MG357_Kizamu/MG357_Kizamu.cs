/*
 * Sets up the herb chopping and plays its opening, up to the moment when the player may take the
 * blade. Load fetches the camera, meter, arrow and variant; InitSet needs them to place blade,
 * board and salt; StartSet sets the time limit and the meter. PreMainFunc then goes through the
 * steps of s_StartFlag: the herbs drop, salt is poured on them and the blade comes in. It answers
 * true only once the last step is reached.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG357.MG357_START;

namespace Kelu.MiniGames.MG357;

enum Tip { Rock, Swing, Further }

/// <summary>
/// The steps of the opening, in the order in which PreMainFunc takes them. START has to stay first,
/// because s_StartFlag is not set before it is read and so begins at zero.
/// </summary>
enum MG357_START { START, IN_PLATE, IN_INGRED, IN_SOLT, IN_MEZZA, END }

/// <summary>
/// COMMAND has to stay first for the same reason: s_MoveFlag begins at zero, and Play takes strokes
/// only in that state.
/// </summary>
enum MG357_MOVE { COMMAND, IN_CLEAR, IN_CLEARANIM, END }

/// <summary>
/// Chopping herbs with a mezzaluna: the finger rocks the blade from side to side. Half a swing is a chop, and one from end to
/// end is worth more. This file brings herbs, salt and blade onto the board.
/// </summary>
sealed partial class MG357_Kizamu : CookingGame
{
    const float s_TimeLimitScond = 7.5f, DIE_FALL_CNT = 40, DIV_Y_DIE_DRAWING_BASE_FALL = 30, HerbsY = 1.2f;
    const float s_StartClothY = 0.55f, s_StartMezza_Y = 0.8f;

    static readonly Vector3 s_BinVec = new(-5, 15, 0), PreviewEnd = new(0, 45, 0);

    /// <summary>By variant.</summary>
    public MG357_Kizamu_Data[] p_FileData = [];

    /// <summary>The chops that fill the meter.</summary>
    public int p_MeterCntMax;

    /// <summary>Its y is how far a chop turns the blade, in degrees.</summary>
    public Vector3 p_RotVector;

    /// <summary>For the chopped herbs.</summary>
    public SceneObject Bowl = null!;

    Camera p_Camera = null!;
    SceneObject _plate = null!, s_CutObj = null!, s_ClothObj = null!, s_CutFragments = null!, s_CircleKira = null!;
    SceneObject? s_objTool_Mezza_MENU;
    HerbHeap s_MainIngred = null!;
    MG357_Kizamu_Data s_GameData = null!;
    MG_Meter s_MeterTask = null!;
    MG_Line s_YajiData = null!;
    MG_IngredMove? s_ToolMove;
    MG_InIngredAnim m_BinAnim = null!;
    MG357_START s_StartFlag;
    float s_Cnt;

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        // The arrow stays during the first touch until a chop is counted, though pale. After that
        // it shows only while the blade is let go.
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_SLIDE)
            .When(() => s_MoveFlag == MG357_MOVE.COMMAND && (!s_TouchFlag || Done == 0), isReminder: true)
            .PaleWhen(() => s_TouchFlag);
        s_MeterTask = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
        s_CutFragments = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_powder_20_08)!;
        s_CircleKira = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_CircleKira)!;
        s_GameData = p_FileData[VariantUpTo(p_FileData.Length - 1)];
        // Fills p_ClothData, which InitSet copies as the board.
        s_GameData.Load();
    }

    protected override void InitSet()
    {
        s_CutObj = Tool_Common.Load(eRES_TOOL_COMMON.tool_Mezzaluna_00_00)!.Copy(Object)
            .At(0, s_StartMezza_Y, 0).AsMover().Hidden();
        _rocker = s_CutObj.Child(Mezzaluna.Rocker)!;
        s_ClothObj = s_GameData.p_ClothData.Copy(Object).At(0, s_StartClothY, 0);
        PutOutItem(StepItems.Board, s_ClothObj);
        _plate = Tools.Plate.Build(Object).At(0, HerbsY - 0.4f, 0).Scaled(1.2f).Hidden();
        m_BinAnim = MG_InIngredAnim.Hold(MG_InIngredAnim.Load(IN_INGRED_TYPE.ingred_tool_bin_000_Sio)!, Object, s_BinVec);
        m_BinAnim.Set_OutStart(false);
        m_BinAnim.Set_Active(false);
        s_objTool_Mezza_MENU = PutOutItem(ItemName(0), PreviewEnd);
    }

    protected override void StartSet()
    {
        // The limit is counted in updates, so the seconds are multiplied by the update rate.
        TimeSystem.setLimit((int)(s_TimeLimitScond * qzSysDef._FPS_UPDATE));
        s_MeterTask.SetMaxAndBlink(p_MeterCntMax);
    }

    /// <summary>
    /// A call takes one step at most. Where a guard doesn't hold yet, no case matches and the same
    /// step is tried again at the next call.
    /// </summary>
    protected override bool PreMainFunc()
    {
        if (!IsCurtainAtRest) return false;
        switch (s_StartFlag)
        {
            case START:
                // The herbs are a child of the board, so their heights in DropHerbs are measured
                // from it. They stay hidden until they fall.
                s_MainIngred = s_GameData.p_IngredData.Copy(s_ClothObj).Hidden().Get<HerbHeap>()!;
                s_StartFlag = IN_PLATE;
                break;
            case IN_PLATE when Menu_GameSelect_Item.IsObjItem_End(s_objTool_Mezza_MENU):
                MG357_Kizamu_Data.PlayFallSound();
                s_StartFlag = IN_INGRED;
                break;
            case IN_INGRED: DropHerbs(); break;
            // Happens once, when the first salt comes out: ChangeAnim raises the fineness from 0
            // to 0.05 / 0.25 = 0.2, which rounds to look 1, the whole sprig with salt.
            case IN_SOLT when m_BinAnim.Poured > 0 && s_MainIngred.Fineness == 0:
                s_GameData.ChangeAnim(s_MainIngred);
                break;
            case IN_SOLT when m_BinAnim.IsEnd_IntoIngred():
                m_BinAnim.Set_Active(false);
                s_CutObj.Active = true;
                s_ToolMove = MG_IngredMove.Entry(s_CutObj, eINGRED_MOVE_MODE.IN);
                s_StartFlag = IN_MEZZA;
                break;
            // The hands are added only when the blade has come to rest.
            case IN_MEZZA when s_ToolMove!.Get_End():
                s_ToolMove.Release();
                m_BinAnim.Release();
                Mezzaluna.Hold(s_CutObj);
                s_StartFlag = END;
                break;
        }

        return s_StartFlag == END;
    }

    /// <summary>
    /// Lowers the herbs evenly from 30 to 1.2 in 40 frames; after 10 frames they are at 22.8. On
    /// landing the share is set to 1, so that they end exactly at HerbsY.
    /// </summary>
    void DropHerbs()
    {
        bool landed = FrameCounter.Reaches(ref s_Cnt, DIE_FALL_CNT);
        float fallen = landed ? 1 : s_Cnt / DIE_FALL_CNT;
        s_MainIngred.Object.At(0, float.Lerp(DIV_Y_DIE_DRAWING_BASE_FALL, HerbsY, fallen), 0).Active = true;
        if (!landed) return;

        // Play counts the frames of the closing effect with the same field, and a remainder would
        // cut that short.
        s_Cnt = 0;
        m_BinAnim.Set_Active(true);
        m_BinAnim.Set_AnimStart(true);
        s_StartFlag = IN_SOLT;
    }
}
