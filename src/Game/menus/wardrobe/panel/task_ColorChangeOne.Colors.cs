/*
 * Links the chosen colour with the save and with what is on show. SavedColor reads where the panel
 * starts, Wear dresses Kelu in a touched colour without writing anything, and Save writes the
 * choice when it is selected. Wear and Save go through the same cases of clothing and must agree,
 * or Kelu would end up in something other than what she tried on. ShowSaved draws from the save
 * and therefore has to come after Save.
 */
using static Kelu.Game.keluUseItem;
using static Kelu.Game.MENU_SelectToolColor_Common;
using static Kelu.Game.SECRET_ITEM_CATEGORY;
using BodyKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_BODY_TYPE;
using HeadKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_HEAD_TYPE;
using KitchenPart = Kelu.Game.eKELU_SAVE_USE_ITEM_KITCHEN_DEF;
using Slot = Kelu.Game.eKELU_SAVE_USE_ITEM_ACCE_CATEGORY;

namespace Kelu.Game;

// What the save says of the item, and how a choice is shown and kept. Where clothes don't go together, the base hat helps out.
public sealed partial class task_ColorChangeOne
{
    /// <summary>
    /// Passed to Load_KeluIshouData for a colour that the choice leaves alone; from HairUnderOwnHat
    /// it also tells Save not to touch the hair.
    /// </summary>
    const int Unchanged = -1;

    /// <summary>
    /// Set by Select, which compares SavedLook before and after saving, and read by Rejoice once
    /// Kelu is dressed: without a change she doesn't celebrate.
    /// </summary>
    bool _hasChanged;

    bool IsSeasonHat => s_CategoryNo == EVENT_SEASON_KELUISHOU && s_SubTypeNo == EVENT_ISHOU_SUB_NO_HEAD;

    bool IsWall => s_CategoryNo == KITCHEN && (KitchenPart)s_SubTypeNo == KitchenPart._WALL;

    /// <summary>
    /// Makes sense for earring, neck and ring only, and needs both enums to list these in the same
    /// order; the earring is slot 0.
    /// </summary>
    Slot Jewel => (Slot)(s_CategoryNo - KELU_ACCE_EARRING);

    /// <summary>
    /// The types of TOOL_KEY count from _REIZOUKO, so its type 0 is _REIZOUKO itself and type 1 the
    /// utensil after it.
    /// </summary>
    eTOOL_CHG_COLOR_DEF Utensil => s_SubTypeNo + (s_CategoryNo == TOOL_KEY ? eTOOL_CHG_COLOR_DEF._REIZOUKO : 0);

    /// <summary>Whether the item is worn or stands in the kitchen, so that it has a present colour.</summary>
    bool IsInUse => s_CategoryNo switch
    {
        KELUISHOU_HEAD => GetKeluIshouHead_Type() == HeadDefTbl[s_SubTypeNo],
        KELUISHOU_BODY => GetKeluIshouBody_Type() == BodyDefTbl[s_SubTypeNo],
        KELUISHOU_02 => GetKeluIshouBody_Type() == Body2DefTbl[s_SubTypeNo],
        KELUISHOU_ACCEHEAD => GetKeluIshouHead_Type() == Head2DefTbl[s_SubTypeNo],
        EVENT_SEASON_KELUISHOU => WornSeason >= 0,
        KELU_ACCE_KAMIKAZARI => AccessoryIn(Slot._KAMIKAZARI).Type == s_SubTypeNo,
        _ => true,
    };

    /// <summary>The season whose hat or costume Kelu wears, or a negative number.</summary>
    int WornSeason => (IsSeasonHat
        ? Array.IndexOf(HeadDefTbl, GetKeluIshouHead_Type())
        : Array.IndexOf(BodyDefTbl, GetKeluIshouBody_Type())) - EVENT_ISHOU_TOP_NO;

    static (int Type, int Color) AccessoryIn(Slot slot)
    {
        GetKeluIshouAcce(slot, out int type, out int color);
        return (type, color);
    }

    /// <summary>
    /// The first button is exempt from the check if it stands for no item, so that taking the item
    /// off is possible at any time.
    /// </summary>
    bool IsSelectable(int color) =>
        (p_StartButtonStopFlag && color == 0) || CheckColorOpen(s_CategoryNo, s_SubTypeNo, color);

    /// <summary>The item's colour in the save, or the first open one if the player doesn't have that.</summary>
    int SavedColor()
    {
        // For season clothes and jewels the number isn't a colour but tells which piece is worn.
        int saved = s_CategoryNo switch
        {
            TOOL or TOOL_KEY => GetTool_Col(Utensil),
            KITCHEN => GetKitchen_Col((KitchenPart)s_SubTypeNo),
            KELUISHOU_HEAD => GetKeluIshouHead_Col(),
            KELUISHOU_BODY or KELUISHOU_02 => GetKeluIshouBody_Col(),
            KELUISHOU_HAIR or KELUISHOU_ACCEHEAD => GetKeluIshouHair_Col(),
            TABLET => GetTablet_Col(),
            EVENT_SEASON_KELUISHOU => WornSeason,
            KELU_ACCE_KAMIKAZARI => AccessoryIn(Slot._KAMIKAZARI).Color,
            _ => AccessoryIn(Jewel).Type,
        };
        // WornSeason is negative when no season piece is on: a hat at place 0 of its table gives 0
        // - 3 = -3. Then the first selectable colour is taken, or 0 if there is none.
        return saved >= 0 && IsSelectable(saved) ? saved : Enumerable.Range(0, p_ColorNumMax).FirstOrDefault(IsSelectable);
    }

    /// <summary>All that Kelu may be pleased to see changed.</summary>
    (BodyKind, HeadKind, int, int, int, int, int) SavedLook() => (
        GetKeluIshouBody_Type(), GetKeluIshouHead_Type(), GetKeluIshouBody_Col(), GetKeluIshouHead_Col(), GetKeluIshouHair_Col(),
        SavedColor(), AccessoryIn(Slot._KAMIKAZARI).Type);

    /// <summary>Shows the chosen colour on Kelu, or on the recipe book.</summary>
    void Wear()
    {
        // The recipe book is coloured even when Kelu isn't there, and has no case below.
        if (s_CategoryNo == TABLET) MENU_SelectToolColor_Tbl.SetCol_Tablet(s_BaseTabletObj, s_ToolColNo);
        if (Kelu is not { } kelu) return;
        // These come from the save, not from what is being tried on, so one trial doesn't build on
        // the pieces of the last.
        var (body, head) = (GetKeluIshouBody_Type(), GetKeluIshouHead_Type());
        int color = s_ToolColNo;
        switch (s_CategoryNo)
        {
            case KELUISHOU_HEAD:
                kelu.Load_KeluIshouData(body, Unchanged, HeadDefTbl[s_SubTypeNo], color, HairUnderOwnHat);
                break;
            // A head that passes CheckNormalHeadType stays on with the new hair colour; in the
            // next case any other gives way to the base hat.
            case KELUISHOU_HAIR when CheckNormalHeadType(head):
                kelu.Load_KeluIshouData(body, Unchanged, head, Unchanged, color);
                break;
            case KELUISHOU_HAIR:
                kelu.Load_KeluIshouData(body, Unchanged, BASE_HEAD_TYPE, 0, color);
                break;
            case KELUISHOU_ACCEHEAD:
                // Here the chosen colour goes to the hair, and the hat itself is loaded with 0.
                kelu.Load_KeluIshouData(body, Unchanged, Head2DefTbl[s_SubTypeNo], 0, color);
                break;
            case EVENT_SEASON_KELUISHOU when IsSeasonHat:
                // The colour picks the piece: 0 is place 3 of the table, _HALLOWEEN. Among the
                // bodies, colour 8 reaches place 11, _AMAZON_T.
                kelu.Load_KeluIshouData(body, Unchanged, HeadDefTbl[EVENT_ISHOU_TOP_NO + color], 0, Unchanged);
                // A season hat and a hair ornament exclude each other, so the ornament comes off
                // here, and an event hat gives way when an ornament is chosen.
                kelu.Load_KeluAcce(Slot._KAMIKAZARI, USE_ITEM_NO_EQUIP, 0);
                break;
            case EVENT_SEASON_KELUISHOU:
                kelu.Load_KeluIshouData(BodyDefTbl[EVENT_ISHOU_TOP_NO + color], 0, head, Unchanged, Unchanged);
                break;
            case KELUISHOU_BODY:
                kelu.Load_KeluIshouData(BodyDefTbl[s_SubTypeNo], color, head, Unchanged, Unchanged);
                break;
            case KELUISHOU_02:
                kelu.Load_KeluIshouData(Body2DefTbl[s_SubTypeNo], color, head, Unchanged, Unchanged);
                break;
            case KELU_ACCE_KAMIKAZARI:
                kelu.Load_KeluAcce(Slot._KAMIKAZARI, s_SubTypeNo, color);
                if (CheckEventHead(head)) kelu.Load_KeluIshouData(body, Unchanged, BASE_HEAD_TYPE, 0, Unchanged);
                break;
            case KELU_ACCE_EARRING or KELU_ACCE_NECK or KELU_ACCE_RING:
                // A jewel's number goes in as its type, with 0 for the colour; SavedColor reads
                // the type back in the same way.
                kelu.Load_KeluAcce(Jewel, color, 0);
                break;
        }
    }

    /// <summary>A hair colour that came with a bought hairdo stays with it.</summary>
    static int HairUnderOwnHat =>
        CheckNormalHeadType(GetKeluIshouHead_Type()) || CheckColorOpen(KELUISHOU_HAIR, 0, GetKeluIshouHair_Col()) ? Unchanged : 0;

    void Save()
    {
        int color = s_ToolColNo;
        switch (s_CategoryNo)
        {
            case TOOL or TOOL_KEY: SetTool_Col(Utensil, color); break;
            case KITCHEN: SetKitchen_Col((KitchenPart)s_SubTypeNo, color); break;
            case TABLET: SetTablet_Col(color); break;
            case KELUISHOU_HEAD:
                // Has to come before the head is saved, since HairUnderOwnHat judges by the head
                // and hair colour that are in the save.
                if (HairUnderOwnHat == 0) SetKeluIshouHair_Col(0);
                SetKeluIshouHead(HeadDefTbl[s_SubTypeNo], color);
                break;
            case KELUISHOU_HAIR:
                SetKeluIshouHair_Col(color);
                // The same swap for the base hat as in Wear, made lasting.
                if (!CheckNormalHeadType(GetKeluIshouHead_Type())) SetKeluIshouHead(BASE_HEAD_TYPE, 0);
                break;
            case KELUISHOU_ACCEHEAD:
                SetKeluIshouHead(Head2DefTbl[s_SubTypeNo], 0);
                SetKeluIshouHair_Col(color);
                break;
            case EVENT_SEASON_KELUISHOU when IsSeasonHat:
                SetKeluIshouHead(HeadDefTbl[EVENT_ISHOU_TOP_NO + color], 0);
                // Stored as taken off, as Wear showed it; otherwise the ornament would return with
                // the next look drawn from the save.
                SetKeluIshouAcce(Slot._KAMIKAZARI, USE_ITEM_NO_EQUIP, 0);
                break;
            case EVENT_SEASON_KELUISHOU: SetKeluIshouBody(BodyDefTbl[EVENT_ISHOU_TOP_NO + color], 0); break;
            case KELUISHOU_BODY: SetKeluIshouBody(BodyDefTbl[s_SubTypeNo], color); break;
            case KELUISHOU_02: SetKeluIshouBody(Body2DefTbl[s_SubTypeNo], color); break;
            case KELU_ACCE_KAMIKAZARI:
                SetKeluIshouAcce(Slot._KAMIKAZARI, s_SubTypeNo, color);
                if (CheckEventHead(GetKeluIshouHead_Type())) SetKeluIshouHead(BASE_HEAD_TYPE, 0);
                break;
            // Meant for earring, neck and ring. A new category needs a case of its own, or it is
            // stored as a jewel in a slot that Jewel works out wrongly.
            default: SetKeluIshouAcce(Jewel, color, 0); break;
        }
    }

    void ShowSaved()
    {
        if (IsWorn || s_CategoryNo == TABLET) ResetDispData(s_BaseTabletObj);
        // Among the utensils only the mat has something to be remade here.
        if (s_CategoryNo == TOOL && Utensil == eTOOL_CHG_COLOR_DEF._MAT) keluKitchen.RemakeToolCloth();
        if (s_CategoryNo != KITCHEN) return;
        keluKitchen.SetTexture();
        // The curtain and the season background are renewed for the wall alone; other kitchen
        // parts are done after SetTexture.
        if (!IsWall) return;
        KeluCurtain.ReloadCurtain((int)GetKitchenBG_Event());
        keluSaveData.CHG_SAVE_SEASON_BGNO();
    }
}
