using static Kelu.Game.Menu_Restaurant_CharaFunc.TABLE_STAT;
using static Kelu.Game.Menu_Restaurant_Parts;

namespace Kelu.Game;

public sealed partial class Menu_Restaurant_CharaFunc
{
    /// <summary>
    /// A guest: queues at the counter, orders, sits down, is served, eats, leaves a heart and goes. Whose chair is taken away
    /// vanishes, and the rest of the visit takes place unseen, so that nothing is lost.
    /// </summary>
    public sealed partial class CHARA_FUNC : StoryComponent
    {
        const float FacingCounter = 270, FacingPlayer = 30, FacingDoor = 180, Step = 10, SecondsAside = 0.3f;

        /// <summary>Whoever waits for a seat steps into the doorway, for the nearest chair is right before the counter.</summary>
        static readonly Vector3 Doorway = new(3, 0, -1);

        /// <summary>From where it came in, behind the wall: nobody sees guests appear, vanish or wait out there.</summary>
        static readonly Vector3 Outside = new(0, 0, -7);

        static readonly float MOVE_FRM = qzSysDef.qzCHG_FPS60(30), WAIT_FRM = qzSysDef.qzCHG_FPS60(60),
            WAIT_S_FRM = qzSysDef.qzCHG_FPS60(3), FADE_FRM = qzSysDef.qzCHG_FPS60(10);

        public Menu_Restaurant_CharaFunc m_oya = null!;
        public Menu_Restaurant m_main = null!;
        public SceneObject m_objChara = null!;

        /// <summary>Where it came in.</summary>
        public Vector3 m_pos;

        public int m_myNo;

        /// <summary>What it has ordered, until its heart has been credited.</summary>
        public RECIPE_NO_DEF m_eatRcpNo;

        /// <summary>The experience of that order.</summary>
        public int Exp { get; private set; }

        ChairDat? m_cdat;
        RECIPE_NO_DEF m_eatRcpNoRsv;
        bool m_skip;

        bool IsHead => m_oya.m_KyakuOk == m_myNo;

        public void setCharaAnim(int no) => m_objChara.Get<RestaurantFigure>()!.Act(no);

        public void Show(bool on)
        {
            m_objChara.Active = on && !m_skip;
            m_moveJoint?.Active = on;
            foreach (var balloon in (task_OkyakuFukidashi?[])[m_Fukidashi, m_FukidashiHart]) balloon?.Object.Active = on;
        }

        protected override void OnCreated() => m_objChara.LocalPosition = Outside;

        protected override IEnumerable<Func<bool>> Live()
        {
            foreach (var wait in Queue()) yield return wait;
            m_eatRcpNoRsv = Menu_Restaurant.getRecipeStockUseNo(true);
            foreach (var wait in FindSeat()) yield return wait;
            if (m_cdat == null)
            {
                foreach (var wait in GoUnserved()) yield return wait;
            }
            else
            {
                foreach (var wait in SitDown()) yield return wait;
                foreach (var wait in WaitForDish()) yield return wait;
                foreach (var wait in Eat()) yield return wait;
                foreach (var wait in GiveHeart()) yield return wait;
                foreach (var wait in GoHome()) yield return wait;
            }
            m_oya.m_lst_Chara.Remove(this);
            Object.Destroy();
        }

        IEnumerable<Func<bool>> Queue()
        {
            var walk = Walk(m_pos + new Vector3(0, 0, Step));
            for (bool isComing = false; !walk.IsEnd();)
            {
                if (!isComing && IsHead) Tween.MoveToLocal(m_objChara, Vector3.Zero, SecondsAside);
                isComing = IsHead;
                walk.SetStopOnOff(!isComing);
                yield return NextFrame;
            }
            walk.Release();
            Turn(FacingCounter);
            setCharaAnim(0);
            yield return Frames(WAIT_FRM / 2);
        }

        /// <summary>Orders, if there is a dish and a seat; by itself or with the player's help.</summary>
        IEnumerable<Func<bool>> FindSeat()
        {
            if (m_eatRcpNoRsv == RECIPE_NO_DEF.NONE) yield break;
            if (m_main.m_AutoTouch) m_cdat = m_main.m_cmpParts.IsGetChair();
            else if (m_main.m_cmpParts.CheckGetChair())
            {
                m_oya.m_tableOk = WAIT;
                m_main.setTableWaitScaleEffect(false);
                Turn(FacingPlayer);
                setCharaAnim(3);
                Tween.MoveToLocal(m_objChara, Doorway, SecondsAside, Ease.InOutSine);
                while (m_oya.m_tableOk == WAIT && !Menu_Restaurant.isStatClose())
                {
                    if (m_main.m_AutoTouch)
                    {
                        if (m_main.m_cmpParts.IsGetChair() is { } free) m_oya.SetTableWait(free);
                        break;
                    }
                    m_main.setTableWaitScaleEffect(true);
                    yield return NextFrame;
                }
                if (m_oya.m_tableOk == OK) m_cdat = m_oya.m_cdat;
                m_oya.m_tableOk = NONE;
                setCharaAnim(0);
                Tween.MoveToLocal(m_objChara, Vector3.Zero, SecondsAside, Ease.InOutSine);
                m_main.cancelTableWaitScaleEffect(false);
            }
            if (m_cdat == null) yield break;
            m_eatRcpNo = m_eatRcpNoRsv;
            Exp = m_main.setExpUp(m_eatRcpNo, false);
            m_main.setRecipeOrderCount(m_eatRcpNo);
            Turn(FacingPlayer);
        }

        IEnumerable<Func<bool>> SitDown()
        {
            m_oya.setKeluAnim(5);
            SoundManager.playSE(SE.SE_MOYACHI_CHIGIRI_UGOKASU, 0.3f);
            m_oya.m_KyakuOk++;
            setCharaAnim(1);
            var seat = PlaceOf(m_cdat!.bfDat.x, m_cdat.bfDat.y);
            var way = seat - Object.LocalPosition;
            float yaw = Maths.Atan2(way.X, way.Z);
            Turn(yaw);
            var walk = Walk(Object.LocalPosition + Step * new Vector3(Maths.Sin(yaw), 0, Maths.Cos(yaw)));
            yield return Frames(WAIT_S_FRM);
            var fade = Scale(eCELLFADE_MODE.OUT);
            yield return () => fade.Get_End() && walk.IsEnd();
            fade.ReleaseTask(restore: true);
            walk.Release();

            fade = Scale(eCELLFADE_MODE.IN);
            Object.LocalPosition = seat;
            Turn(90 * (m_cdat.bfDat.rot - 3));
            var hop = task_ModelCircleJump.Entry(Object, seat, Step, FADE_FRM);
            setCharaAnim(6);
            SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN, 0.5f);
            yield return () => fade.Get_End() && hop.IsEnd();
            fade.ReleaseTask();
            hop.Release();
        }

        IEnumerable<Func<bool>> GoHome()
        {
            var fade = Scale(eCELLFADE_MODE.OUT);
            if (!IsChairGone()) m_main.entryOutEffect(Object);
            yield return fade.Get_End;
            if (!IsChairGone())
            {
                m_cdat!.ChangeStat(ChairDat.STAT._NONE);
                m_main.addTableWaitScaleEffect(m_cdat.bno);
                SoundManager.playSE(SE.SE_JYOUCHU_ICON_FADE_OUT, 0.2f);
                SoundManager.playSEone(SE.SE_HYOUKA_TOTEMOJYOUZU);
            }
            m_main.setGoOut();
        }

        IEnumerable<Func<bool>> GoUnserved()
        {
            m_oya.setKeluAnim(4);
            SoundManager.playSE(SE.KELU4_MGCOM_FUKU, 0.5f);
            m_oya.m_KyakuOk++;
            if (!Menu_Restaurant_Tbl.IsRecipeStock() && m_main.m_cmpParts.CheckGetChair()) m_main.ShowSoldOut();
            setCharaAnim(2);
            Turn(FacingDoor);
            var walk = Walk(m_pos);
            Tween.MoveToLocal(m_objChara, Outside, SecondsAside);
            yield return walk.IsEnd;
            walk.Release();
        }

        /// <summary>Whether the player has moved the chair or taken it away. From then on the guest isn't seen.</summary>
        bool IsChairGone()
        {
            if (m_skip) return true;
            if (m_cdat != null && m_cdat.stat != ChairDat.STAT._MOVE) return false;
            m_skip = true;
            m_objChara.Active = false;
            if (m_moveJoint != null) qzModel_Material.SetAlpha_AllRenders(m_moveJoint, 0);
            if (m_cdat != null) m_cdat.ChangeStat(ChairDat.STAT._NONE);
            m_FukidashiHart?.SetNoTouch(true);
            return true;
        }

        void Turn(float yaw) => m_objChara.LocalAngles = new(0, yaw, 0);

        task_ModelCircleJump Walk(Vector3 target) =>
            task_ModelCircleJump.Entry(Object, target, 0, MOVE_FRM, eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_D_Y);

        task_CellFade Scale(eCELLFADE_MODE mode) =>
            task_CellFade.EntryTask(Object, eCELLFADE_TYPE.SCALE, mode, FADE_FRM, useBase: true);
    }
}
