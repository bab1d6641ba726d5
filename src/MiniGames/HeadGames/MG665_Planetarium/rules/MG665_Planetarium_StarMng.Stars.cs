namespace Kelu.MiniGames.MG665;

// Filling the sky.
sealed partial class MG665_Planetarium_StarMng
{
    const float STAR_LEN = 400, STAR_APPEAR_FRAME = 10, STAR_TWINCLE_FRAME = 10, DimmedStar = 0.6f;
    const float STAR_AF_FADEOUT_FRAME = 15, STAR_AF_INTARVAL = 15, TrailAlpha = 0.62f;
    const int STAR_AF_NUM = 8;

    static readonly Vector3 STAR_AF_SCALE = new(0.8f, 0.8f, 1);
    static readonly Vector3 STAR_AF_DISP_LIMIT_MIN = new(-565, -295, 301), STAR_AF_DISP_LIMIT_MAX = new(565, 315, 306);

    /// <param name="first">It stands at the top, and the others follow clockwise.</param>
    void MakeCostellation(int first)
    {
        m_objStarParent = Ui.Group(Object, "StarParent", STAR_PARENT_POS.X, STAR_PARENT_POS.Y, STAR_PARENT_POS.Z);
        m_clsStar = new Constellation[StarPicture.All.Length];
        for (int i = 0; i < m_clsStar.Length; i++)
        {
            float angle = i * 360f / m_clsStar.Length;
            var holder = Ui.Group(m_objStarParent, "Star", Maths.Sin(angle) * STAR_LEN, Maths.Cos(angle) * STAR_LEN);
            holder.LocalAngles = new(0, 0, -angle);
            m_clsStar[i] = Constellation.Entry(holder, (first + i) % m_clsStar.Length);
        }
        _fade = task_CellFade.EntryTask(m_objStarParent, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.IN, STAR_APPEAR_FRAME);
    }

    /// <summary>A star twinkles, and leaves a trail when the sky turns.</summary>
    void Enliven(SpriteRenderer star)
    {
        task_CellFade.EntryTask(star.Object, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.INOUT, STAR_TWINCLE_FRAME, -1, 1, DimmedStar)
            .SetTask_FrameRand();
        var copy = SceneObject.Template(() => Faint(star.Sprite!));
        var trail = task_ModelAfterImage.Entry(Object, star.Object, STAR_AF_INTARVAL, copy);
        trail.SetBit_FadeType(task_ModelAfterImage.BIT_FADE_ALPHA);
        trail.SetFrameFadeOut(STAR_AF_FADEOUT_FRAME);
        trail.SetSca_AfterImage(STAR_AF_SCALE);
        trail.SetDisp_LimitMinMax(STAR_AF_DISP_LIMIT_MIN, STAR_AF_DISP_LIMIT_MAX);
        trail.MakeBuffer(STAR_AF_NUM);
    }

    static SceneObject Faint(Sprite star)
    {
        var image = Ui.Image(null, star);
        image.Color = Color.White.WithAlpha(TrailAlpha);
        return image.Object;
    }
}
