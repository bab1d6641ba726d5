namespace Kelu.MiniGames.MG663;

/// <summary>A pile of little hot cakes under a flag. As many of them are lit as the tower is high.</summary>
sealed class HeightMeter
{
    const int METER_ICON_MAX = 11;
    const float METER_ICON_POS_H = 27.5f, Unlit = 0.25f;

    static readonly Vector3 METER_POS = new(-350, -240, -1), METER_ICON_SCL = new(1.5f, 1.75f, 1);
    static readonly Vector3 METER_FLAG_MOVE = new(15, 0, -1), METER_FLAG_SCL = new(2, 1.5f, 1);

    readonly SpriteRenderer[] s_MeterIcon;

    public HeightMeter(SceneObject parent, Sprite board, Sprite icon, Sprite flag)
    {
        var meter = Ui.Group(parent, "Meter").At(METER_POS);
        Ui.Image(meter, board, 0, METER_ICON_POS_H * (METER_ICON_MAX - 1) / 2).Object.LocalPosition += Vector3.UnitZ;
        s_MeterIcon = new SpriteRenderer[METER_ICON_MAX];
        for (int k = 0; k < METER_ICON_MAX; k++) s_MeterIcon[k] = Picture(icon, new(0, METER_ICON_POS_H * k, -k), METER_ICON_SCL);
        Picture(flag, s_MeterIcon[^1].Object.LocalPosition + METER_FLAG_MOVE, METER_FLAG_SCL);
        Show(0);

        SpriteRenderer Picture(Sprite sprite, Vector3 place, Vector3 scale)
        {
            var picture = Ui.Image(meter, sprite);
            (picture.Object.LocalPosition, picture.Object.LocalScale) = (place, scale);
            return picture;
        }
    }

    /// <summary>The lowest one, which can't fall, is always lit.</summary>
    public void Show(int cakes)
    {
        for (int k = 1; k < s_MeterIcon.Length; k++) s_MeterIcon[k].Color = Color.White.WithAlpha(k <= cakes ? 1 : Unlit);
    }
}
