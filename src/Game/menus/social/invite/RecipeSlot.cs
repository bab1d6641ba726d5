namespace Kelu.Game;

/// <summary>
/// A recipe that a friend earns the player. At first it lies in a present box, with a small picture of it; then its icon is
/// there, beside the face of that friend.
/// </summary>
sealed class RecipeSlot
{
    const float FRAME_ANIM_IN = 10, FRAME_HAKKEN_JUMPWAIT = 60, FRAME_RECIPE_FRIEND_IN = 30, FRAME_HAKEN_END = 180;
    const float YURAYURA_TIME = 20, YURAYURA_ROT = 15;

    static readonly Vector3 VEC_POS_RECIPE_SMALL = new(20, -25, -6), VEC_POS_RECIPE_FRIEND = new(30, -35, -1);

    readonly SceneObject _icon;
    readonly SceneObject? _box;
    readonly FriendFace _friend;

    public RecipeSlot(SceneObject parent, Sprite[] icons, RECIPE_NO_DEF recipe, float x, float scale)
    {
        var top = Ui.Group(parent, "RecipeIconTop", x).Scaled(scale, scale, 1);
        _icon = keluFunc_Menu.EntryKelu_RecipeIcon(icons, recipe, objOya: top).At(Vector3.Zero);
        _friend = FriendFace.Build(top, 56);
        _friend.Object.At(VEC_POS_RECIPE_FRIEND).Active = false;
        if (keluGameInfo.IsRecipeOpenCntl(recipe))
        {
            Sway(_icon);
            return;
        }

        _icon.Active = false;
        _box = Ui.Picture(top, "wrapped_gift", 92).Object;
        keluFunc_Menu.EntryKelu_RecipeIcon(icons, recipe, objOya: _box).At(VEC_POS_RECIPE_SMALL).Scaled(0.7f, 0.7f, 1);
        Sway(_box);
    }

    /// <summary>Without a friend there is no face.</summary>
    public void Show(qzFriendData? friend)
    {
        _friend.Show(friend?.m_PictureUrl);
        _friend.Object.Active = _icon.Active && friend != null;
    }

    public IEnumerator<Wait> Open(Component owner)
    {
        var sparkles = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_CircleKira)!;
        yield return Wait.For(owner.StartRoutine(_icon.JumpOutOf(_box, sparkles, FRAME_ANIM_IN, FRAME_HAKKEN_JUMPWAIT)));
        _friend.Object.Active = true;
        _friend.Object.Pop(eCELLFADE_MODE.IN, FRAME_RECIPE_FRIEND_IN);
        SoundManager.playSE(SE.SHOP_JINGLE_SOSO);
        yield return FrameCounter.Frames(FRAME_HAKEN_END);
        Sway(_icon);
    }

    static void Sway(SceneObject piece) =>
        task_ModelEffect_Yureru.Entry(piece, eMODELEFFECT_MODE_DEF.ROT_Z, YURAYURA_TIME, YURAYURA_ROT);
}
