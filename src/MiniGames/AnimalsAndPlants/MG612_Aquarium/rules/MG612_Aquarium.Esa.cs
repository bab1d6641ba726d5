namespace Kelu.MiniGames.MG612;

sealed partial class MG612_Aquarium
{
    /// <summary>A biscuit that sinks, swaying, while a string of bubbles rises below it.</summary>
    public sealed class Esa : Component
    {
        /// <summary>In the tank's units a frame.</summary>
        public const float V_INGRED_FALL_SPD = 1.75f;

        const int ESA_ENTRY_W = 44;
        const float ESA_ENTRY_Y = -90, ESA_OUT_Y = 110;
        const float BubblesRise = 585;
        const int LeastTilt = 40, TiltRange = 80;
        const float Size = 1.45f;

        MG612_Aquarium oya = null!;
        MG_Icon icon = null!;
        eff_EF_bubble_00.bubble_One awa = null!;

        /// <param name="number">Of the icon from which it falls.</param>
        public static Esa entry(MG612_Aquarium game, int number)
        {
            var food = game.p_oEsa.Copy(game.p_oField).At(PlaceBelow(number));
            var joint = food.Child("joint")!;
            joint.LocalAngles = new(LeastTilt + qzRand.qzGetRand(TiltRange), 0, 0);
            Tween.ScaleTo(joint.Scaled(0.3f), new Vector3(Size), 0.2f, Ease.OutBack);
            task_ModelEffect_Yureru.Change_Yureru(
                food, eMODELEFFECT_MODE_DEF.ROT_Z, 500, -30, 30, bRand: true, bInit: false);
            var piece = food.Add(new Esa { oya = game, icon = game.m_objIcon[number] });
            game.m_esa_List.Add(piece);
            return piece;
        }

        /// <summary>Where the biscuit of an icon starts to sink.</summary>
        public static Vector3 PlaceBelow(int number) => new(ESA_ENTRY_W * (Icons / 2 - number), ESA_ENTRY_Y, 0);

        public void release()
        {
            awa.Release();
            oya.m_esa_List.Remove(this);
            icon.SetDelayFrame(0);
            Object.Destroy();
        }

        // The bubbles come up from the icon, and so show which biscuit it has let go.
        protected override void OnStarted() => awa = oya.m_cmp_bubble.entryOne(
            ICON_POS with { X = MGMaker.GetScreenPos(Object).X }, new(0.75f, 0.75f, 1), BubblesRise,
            (ESA_OUT_Y - ESA_ENTRY_Y) / V_INGRED_FALL_SPD, setNum: 1, swingW: 8, swingF: 30);

        protected override void OnUpdate()
        {
            Object.LocalPosition += new Vector3(0, V_INGRED_FALL_SPD * qzSysDef.qzCOUNT_UP(), 0);
            if (Object.LocalPosition.Y < ESA_OUT_Y) return;
            oya.setMiss();
            release();
        }
    }
}
