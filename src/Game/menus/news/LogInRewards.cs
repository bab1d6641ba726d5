namespace Kelu.Game;

/// <summary>The row of what logging in to the social network brings: a game, a design, coins and ingredients.</summary>
static class LogInRewards
{
    const float PlateSize = 110, PictureSize = 80, Step = 140;

    /// <summary>Shows nothing while there is no game left to give.</summary>
    public static void Show(SceneObject parent, float y)
    {
        var game = keluFacebook.GetFBLogin_GetMGNo();
        if (game == GAME_NO_DEF.NONE) return;
        (Sprite Picture, SlabColors Plate)[] rewards =
        [
            (keluFunc_Menu.ReadKelu_MGIcon(game)!, Slabs.Primary), (Pictures.Shadowed("artist_palette", PictureSize), Slabs.Fair),
            (Symbols.Coin(PictureSize), Slabs.Low), (Pictures.Shadowed("basket", PictureSize), Slabs.Pink),
        ];
        foreach (var (i, (picture, plate)) in rewards.Index())
        {
            float x = Step * (i - (rewards.Length - 1) / 2f);
            var tile = Ui.Image(parent, UiSprites.Card(PlateSize, PlateSize, plate)).Object.At(x, y, -5);
            var reward = Ui.Image(tile, picture).Object;
            reward.LocalScale = new Vector3(PictureSize / Math.Min(picture.Size.X, picture.Size.Y)).WithZ(1);
            task_ModelEffect_Yureru.EntryRand(reward, eMODELEFFECT_MODE_DEF.ROT_Z);
        }
    }
}
