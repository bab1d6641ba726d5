/*
 * Checks what the characters wear: bodies, heads, hair colours and accessories, and how changes
 * fit with movement and the save. Most tests dress Cook through Wear, which requests a costume and
 * runs frames until it is in place, then compare object and texture names with names built from
 * the costume's numbers. Others write a head to the save and load it, because a newly entered Kelu
 * or Brom is dressed from what was loaded.
 */
using Body = Kelu.Game.eKELU_ANIM_BODY_DEF;
using BodyKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_BODY_TYPE;
using HeadKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_HEAD_TYPE;
using Slot = Kelu.Game.eKELU_SAVE_USE_ITEM_ACCE_CATEGORY;

namespace Kelu.Tests;

public sealed class CostumeTests : CharacterTest
{
    [Fact]
    public void EveryBodyOfTheTableCanBeWornInItsColour()
    {
        foreach (var row in keluControlTbl.s_clsKeluTbl_Array.Where(row => row.m_eBodyType != BodyKind._BROM))
        {
            Wear(row.m_eBodyType, row.m_iColNo);
            Assert.Equal($"tex_body_00_{(int)row.m_eBodyType:00}_{row.m_iColNo:00}", PictureOn(Joints.Spine));
            // The texture is named after the body type and colour, but the object after the row's
            // shape number: shape 8 gives body_00_08.
            Assert.Equal($"body_00_{row.m_iTypeNo:00}", Cook.m_clsBodyObj!.Name);
            Assert.Equal(row.m_eBodyType == BodyKind._DOJYO, Cook.IsMode_Doujyou());
            Assert.True(Shows(Cook, "face"));
        }
    }

    [Fact]
    public void EveryHeadCanBeWornWithEveryHairColour()
    {
        for (var head = HeadKind._ZUKIN01; head < HeadKind.MAX; head++)
        {
            for (int hair = 0; hair < GameSecret_Item.SECRTE_COLOR_MAX_KELUISHOU_HAIR; hair++)
            {
                bool isHood = head <= HeadKind._ZUKIN03;
                // Hoods take their own colour from the same counter, wrapped to 0 to 5; other
                // heads stay at colour 0.
                Wear(head: head, headColor: isHood ? hair % 6 : 0, hair: hair);
                Assert.Equal((isHood, !isHood), (Shows(Cook, HeadParts.Hood), Shows(Cook, "Decoration")));
                // The hair number must end the name, with or without the suffix: hair 3 accepts
                // _03 and _03_hair.0000.
                Assert.Matches($"_{hair:00}(_hair.0000)?$",
                    PictureOn(Shows(Cook, HeadParts.OwnHair) ? HeadParts.OwnHair : HeadParts.Fringe));
                // Hood textures are numbered in blocks of six: head value 1 with colour 2 gives 6
                // * 1 + 2, written 08.
                if (isHood) Assert.Equal($"tex_head_00_{6 * (int)head + hair % 6:00}_etc.0000", PictureOn("Dome"));
            }
        }
    }

    [Fact]
    public void EveryAccessoryCanBeWornAndMovesToANewBody()
    {
        for (var slot = Slot._EARRING; slot < Slot.MAX; slot++)
        {
            for (int type = 1; type < keluUseItem.GetKeluIshouAcceTypeMax(slot); type++)
            {
                int color = keluUseItem.GetKeluIshouAcceColMax(slot, type) - 1;
                Assert.True(Cook.Load_KeluAcce(slot, type, color));
                // Odd and even types get different bodies, so going from one type to the next
                // really replaces the body and the accessory has to move.
                Wear(type % 2 == 0 ? BodyKind._KIMONO : BodyKind._CHINA);
                var worn = Cook.m_clsAcceObj_Array[(int)slot]!;
                Assert.True(worn.IsWithin(Cook.m_clsBodyObj!) && worn.GetInTree<MeshRenderer>() != null);
                // Types count from 1 here, while the texture names count from 0.
                if (slot == Slot._KAMIKAZARI) Assert.Equal($"tex_accePart_03_{type - 1:00}_{color:00}", PictureOn("Colored"));
            }
        }

        Wear(head: HeadKind._CHRISTMAS);
        // Under this head the hair ornament is kept as an object but shrunk to nothing.
        Assert.Equal(Vector3.Zero, Cook.m_clsAcceObj_Array[(int)Slot._KAMIKAZARI]!.LocalScale);
    }

    [Fact]
    public void OnlyWhatDiffersIsLoadedAndRebuilt()
    {
        var body = Cook.m_clsBodyObj;
        // False here means that nothing differs from what she wears. The request further down also
        // gives false, but because the body cannot be loaded, which the log tells apart.
        Assert.False(Cook.Load_KeluIshouData());
        Wear(BodyKind._APRON01, color: 3);
        Assert.Same(body, Cook.m_clsBodyObj);

        Assert.False(Cook.Load_KeluIshouData(BodyKind._HALLOWEEN, 1, HeadKind._ZUKIN01, 0, 0));
        AssertLogged("loadBody()");
    }

    [Fact]
    public void HerHairStaysWhenAnotherSaveCameAndWentUnseen()
    {
        Wear(head: HeadKind._KIMONO);
        // No frame runs between the two loads, so the hood is replaced before she could put it on.
        foreach (var saved in new[] { HeadKind._ZUKIN01, HeadKind._KIMONO })
        {
            keluUseItem.SetKeluIshouHead(saved, 0);
            keluControl.Load_KeluData();
        }
        // Without this the new Kelu would hand over to the lasting one and vanish instead of being
        // dressed afresh.
        keluControl.Destroy_KeluControl();
        var next = Enter(() => Characters.Kelu());
        Hand.Frames(3);
        Assert.Equal("tex_acce_00_07_00",
            next.Object.Descendant(HeadParts.OwnHair)!.Get<MeshRenderer>()!.SharedMaterial.Texture!.Name);
    }

    [Fact]
    public void ANewBodyGoesOnWithTheMovement()
    {
        Cook.SetAnim_KeluControl(Body.SINGLE_GOOD, eKELU_ANIM_EYE_DEF.HEART, eKELU_ANIM_MOUTH_DEF.NONE);
        // Five frames is well before the big hand appears, so the new body has to take over an
        // animation in progress and show its later parts.
        Hand.Frames(5);
        Wear(BodyKind._KIMONO);
        Hand.WaitUntil(Cook.IsAnimEnd_KeluControl);
        Assert.True(Shows(Cook, "a_bigHand_R_00") && Shows(Cook, "Hearts"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ASlideAndAChangeOfCostumeInOneFrameBothHappen(bool slideFirst)
    {
        if (slideFirst) Cook.SetKeluAnim_Out();
        Cook.Load_KeluIshouData_Doujyou();
        if (!slideFirst) Cook.SetKeluAnim_Out();
        // Enough for the slide, which needs no more than 14 frames, and for the costume, whichever
        // was requested first.
        Hand.Frames(20);
        Assert.Equal(("body_00_08", false), (Cook.m_clsBodyObj!.Name, Cook.Object.Active));
    }

    [Theory]
    [InlineData(HeadKind._HALLOWEEN, "body_01_00", true)]
    [InlineData(HeadKind._SPRING, "body_01_00", true)]
    [InlineData(HeadKind._MOTHERS_DAY, "body_00_00", true)]
    [InlineData(HeadKind._KIMONO, "body_01_00", false)]
    public void BromDressesToMatchHerSavedHead(HeadKind head, string body, bool wearsHeadwear)
    {
        // Christmas is saved first, so Brom must follow the latest head and not keep the clothes
        // of the earlier one.
        foreach (var saved in new[] { HeadKind._CHRISTMAS, head })
        {
            keluUseItem.SetKeluIshouHead(saved, 0);
            keluControl.Load_KeluData();
        }
        var brom = Enter(() => Characters.Brom());
        brom.m_bUseTool = true;
        Hand.Frames(2);

        Assert.Equal((body, wearsHeadwear), (brom.m_clsBodyObj!.Name, brom.m_clsAcceHeadObj != null));
        Assert.Equal(!wearsHeadwear, Shows(brom, HeadParts.BromHair));
        Assert.True(Shows(brom, Bodies.SpoonName) && Shows(brom, Bodies.ForkName));
    }

    /// <summary>
    /// Arguments left out mean the zero value and not what she has on, so naming only a head also
    /// puts the first body, colour and hair back.
    /// </summary>
    void Wear(BodyKind body = default, int color = 0, HeadKind head = default, int headColor = 0, int hair = 0)
    {
        Cook.Load_KeluIshouData(body, color, head, headColor, hair);
        Hand.WaitUntil(Cook.Is_KeluIshouDataEnd);
    }
}
