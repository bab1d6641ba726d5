using static Kelu.Game.Menu_Restaurant;

namespace Kelu.Game;

public sealed partial class Menu_Restaurant_CharaFunc
{
    // From the order to the heart.
    public sealed partial class CHARA_FUNC
    {
        const float BOFUN_FRM = 0.1f, PASS_JMP_H = 20, PASS_JMP_FRM = 0.2f, TableDistance = 10;

        /// <summary>How long the dish takes, the meal lasts and the guest stays at least. A crowd takes longer.</summary>
        static readonly float EAT_WAIT_FRM = qzSysDef.qzCHG_FPS60(60), EAT_WAIT_FRM_PLS = qzSysDef.qzCHG_FPS60(300),
            EAT_FRM = qzSysDef.qzCHG_FPS60(1200), EAT_FRM_PLS = qzSysDef.qzCHG_FPS60(1500),
            EAT_END_FRM = qzSysDef.qzCHG_FPS60(120);

        static readonly float IconPulseFrames = qzSysDef.qzCHG_FPS60(10);
        static readonly Vector3 IconSwell = new(1.25f, 1.25f, 1), OverGuest = new(0, 13, 0), OverCover = new(0, 9, 0);

        SceneObject? m_rcpIcon, m_moveJoint;
        task_OkyakuFukidashi? m_Fukidashi, m_FukidashiHart;
        float frm;

        float Crowd => (float)m_main.getOrderWait() / Menu_Restaurant_Tbl.ENABLE_SET_TABLE[^1];

        /// <summary>The dish shows up over the covered dishes, and goes to the table when the player touches it.</summary>
        IEnumerable<Func<bool>> WaitForDish()
        {
            frm = EAT_WAIT_FRM + EAT_WAIT_FRM_PLS * Crowd;
            while (!CountDown()) yield return NextFrame;
            MakeDish(out var cloche);
            if (m_skip)
            {
                m_main.setCloche_Serve(m_eatRcpNo);
                yield break;
            }
            m_oya.addWaitCloche(cloche, m_rcpIcon!);
            m_moveJoint!.Position = cloche.Position + OverCover;
            var pop = task_Bofun.Entry_Relative(m_moveJoint, m_rcpIcon!, IconSwell, Vector3.One, BOFUN_FRM, SE.SE_MAX, 0, false);
            yield return () => pop.m_bTerminate;
            pop.Release();
            var pulse = task_CellFade.EntryTask(
                m_rcpIcon!, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, IconPulseFrames, -1, 1.25f, 1, useBase: true);

            var dish = m_rcpIcon!.Get<ServedDish>()!;
            // One touch takes one dish, so the next one at that place is asked from the next frame on.
            while (!IsChairGone() && !isStatClose() && !m_main.m_AutoTouch
                && !(dish.IsReady && dish.IsTouched()))
            {
                dish.IsReady = m_oya.IsOffered(m_rcpIcon);
                if (dish.IsReady) m_main.entryTouchMark(TOUCH.CLOCHE, dish.Lid);
                yield return NextFrame;
            }
            dish.Leave();
            m_oya.removeWaitCloche(m_rcpIcon!, m_skip);
            pulse.ReleaseTask(restore: true);
            if (m_skip) m_moveJoint.LocalPosition = Vector3.Zero;
            else
            {
                if (!isStatClose()) SoundManager.playSE(SE.SE_KYOTSU_TOBUOTO_HANYOU, 0.2f);
                var hop = task_ModelCircleJump.Entry(m_moveJoint, Vector3.Zero, PASS_JMP_H, PASS_JMP_FRM * qzSysDef._FPS_UPDATE);
                m_main.cancelTouchMark(TOUCH.CLOCHE, true);
                yield return hop.IsEnd;
                hop.Release();
            }
            m_main.setCloche_Serve(m_eatRcpNo);
        }

        void MakeDish(out SceneObject cloche)
        {
            float yaw = m_objChara.LocalAngles.Y;
            var joint = Object.AddChild("joint", TableDistance * new Vector3(Maths.Sin(yaw), 0, Maths.Cos(yaw)));
            m_moveJoint = joint.AddChild("move");
            m_rcpIcon = ServedDish.Build(m_moveJoint, m_main.m_sprReciprIcon_Array, m_eatRcpNo).Object;
            cloche = m_main.setCloche(m_eatRcpNo);
        }

        IEnumerable<Func<bool>> Eat()
        {
            frm = EAT_FRM + EAT_FRM_PLS * Crowd;
            if (!m_skip)
            {
                setCharaAnim(7);
                if (!isStatClose()) BringPresent();
            }
            while (IsPresentBusy() || !CountDown()) yield return NextFrame;
            setCharaAnim(8);
        }

        /// <summary>The experience is credited when the heart has reached the meter.</summary>
        IEnumerable<Func<bool>> GiveHeart()
        {
            m_Fukidashi?.SetClose();
            var heart = m_FukidashiHart = m_main.setHartEffect(Exp, qzModel_Matrix.Get_ScreenTranse(m_rcpIcon!), Object, true);
            heart.SetNoTouch(m_skip || isStatClose());
            var dishFade = task_CellFade.EntryTask(m_rcpIcon!, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, FADE_FRM, useBase: true);

            frm = 0;
            bool isTaken = false;
            while (!heart.m_bIsEnd)
            {
                if (!isTaken && heart.m_bTouchOk)
                {
                    isTaken = true;
                    m_main.cancelTouchMark(TOUCH.HEART, true);
                }
                if (!isTaken)
                {
                    IsChairGone();
                    heart.SetNoTimer(!m_main.m_AutoTouch);
                    if (!m_main.m_AutoTouch && !m_skip && !isStatClose()) m_main.entryTouchMark(TOUCH.HEART, heart.Object);
                }
                IsPresentBusy();
                frm += qzSysDef.qzCOUNT_UP();
                yield return NextFrame;
            }
            heart.Release();
            m_FukidashiHart = null;
            m_main.setExpBarBofun(m_eatRcpNo);
            m_eatRcpNo = RECIPE_NO_DEF.NONE;
            while (IsPresentBusy() || m_Fukidashi != null || !dishFade.Get_End() || !IsChairGone() && frm < EAT_END_FRM)
            {
                frm += qzSysDef.qzCOUNT_UP();
                yield return NextFrame;
            }
        }

        /// <summary>Time passes at once for a guest whose chair is gone, and quickly after closing time.</summary>
        bool CountDown()
        {
            if (IsChairGone()) frm = 0;
            if (isStatClose()) frm /= 2;
            frm -= qzSysDef.qzCOUNT_UP();
            return frm <= 0;
        }
    }
}
