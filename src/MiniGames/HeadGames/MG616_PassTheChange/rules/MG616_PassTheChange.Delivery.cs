namespace Kelu.MiniGames.MG616;

// The counter, and what happens between two questions.
sealed partial class MG616_PassTheChange
{
    const float F_LIMIT_PRE_ALPHA = 180, BlinkFrames = 30, F_LIMIT_MOVE_PURSE = 10, F_LIMIT_JUMP = 15, F_JUMP_MOVE = 5;

    /// <summary>So far towards the player the purse is out of sight.</summary>
    const float PurseDistance = 20;

    static readonly Vector3 VEC_POS_READER = new(-16.4f, 1, 3), VEC_POS_CARTON = new(-15.4f, 0, 15.5f);
    static readonly Vector3 VEC_POS_PURSE = new(0, 0, 26), VEC_POS_PAY_COIN = new(0, 1, 0), PawAboveTray = new(0, 3, 0);

    readonly ChangeQuestions _questions = new();

    public Buyer Buyer = null!;

    SceneObject m_objChangePurse = null!, m_objCarton = null!, m_objFruit = null!, m_objPayCoin = null!;
    MG616_PassTheChange_Coin[] m_compPurseCoin = [];
    MG616_PassTheChange_Hand _hand = null!;
    TillDisplay _display = null!;
    QuestionTbl _question;
    Delivery m_iPreProc;
    int m_iFruitNum;
    float m_fPreCnt, m_fPurseCnt, _fruitHeight;

    enum Delivery { Ghosts, GhostsGo, FruitSetsOut, FruitComes, PayComes, PalmComes }

    protected override void InitSet()
    {
        Counter.AddReader(Object).At(VEC_POS_READER);
        m_objCarton = Counter.AddTray(Object).At(VEC_POS_CARTON);
        m_objChangePurse = Counter.AddPurse(Object);
        SlidePurse(F_LIMIT_MOVE_PURSE);
        m_compPurseCoin = [.. Enumerable.Range(0, Counter.Rooms).Select(room =>
            MG616_PassTheChange_Coin.Entry(m_objChangePurse, Counter.PlaceOfRoom(room), (MG616_COIN)room))];
        _display = TillDisplay.Build(m_objMainParent2D);
        _hand = MG616_PassTheChange_Hand.Entry(Object);
        Buyer.Welcome(_hand);
        LayGhosts();
    }

    protected override bool Introduce()
    {
        _hand.Run();
        if (m_iPreProc >= Delivery.FruitSetsOut) return Deliver();
        if (m_iPreProc == Delivery.Ghosts)
        {
            m_fPreCnt += qzSysDef.qzCOUNT_UP();
            bool isBright = (int)(m_fPreCnt / BlinkFrames) % 2 == 1;
            foreach (var ghost in m_compChangeCoin) ghost.Show(isBright ? 1 : 0.5f);
            if (m_fPreCnt < F_LIMIT_PRE_ALPHA) return false;
            EmptyPaw();
            _hand.GoBack();
            m_iPreProc = Delivery.GhostsGo;
        }
        else
        {
            SlidePurse(m_fPurseCnt - qzSysDef.qzCOUNT_UP());
            if (_hand.IsAtRest && m_fPurseCnt == 0) SetProblem();
        }
        return false;
    }

    /// <summary>Shows where the change is to go.</summary>
    void LayGhosts()
    {
        for (var coin = MG616_COIN.ONE; coin <= MG616_COIN.FIVE_HUNDRED; coin++)
        {
            var ghost = MG616_PassTheChange_Coin.Entry(Object, Vector3.Zero, coin);
            ghost.SetPosOnHand(_hand.Palm, m_compChangeCoin.Count);
            m_compChangeCoin.Add(ghost);
        }
    }

    void SetProblem()
    {
        _question = _questions.Draw();
        // Never the same fruit twice running.
        m_iFruitNum = (m_iFruitNum + 1 + qzRand.qzGetRand(Fruits.Count - 1)) % Fruits.Count;
        m_objFruit = Fruits.Build(_hand.Object, m_iFruitNum, out _fruitHeight);
        m_objFruit.LocalPosition = new(0, -_fruitHeight, 0);
        m_objPayCoin = m_objCarton.AddChild("Pay", VEC_POS_PAY_COIN).Hidden();
        MG616_PassTheChange_Coin.EntryPay(m_objPayCoin, MG616_PassTheChange_Tbl.GetTypeMoney(_question.m_iPay));
        m_iPreProc = Delivery.FruitSetsOut;
    }

    /// <summary>Every frame until it answers that the paw waits for the change.</summary>
    bool Deliver()
    {
        if (m_iPreProc == Delivery.PalmComes && m_fPurseCnt < F_LIMIT_MOVE_PURSE) SlidePurse(m_fPurseCnt + qzSysDef.qzCOUNT_UP());
        if (!_hand.IsAtRest) return false;
        switch (m_iPreProc)
        {
            case Delivery.FruitSetsOut:
                _hand.MoveOver(VEC_POS_READER + new Vector3(0, _fruitHeight, 0));
                m_iPreProc = Delivery.FruitComes;
                return false;
            case Delivery.FruitComes:
                m_objFruit.SetParent(Object, keepWorldPose: true);
                _display.SetPrice(_question.m_iPrice, m_iFruitNum);
                SoundManager.playSEone(SE.SE_HOTDOG_SAUSAGE_OCHIRU);
                _hand.MoveOver(VEC_POS_CARTON + PawAboveTray);
                m_iPreProc = Delivery.PayComes;
                return false;
            case Delivery.PayComes:
                m_objPayCoin.Active = true;
                _display.SetPay(_question.m_iPay);
                SoundManager.playSEone(SE.KELU4_MG701_SHOKKI);
                _display.Ask();
                _hand.OfferPalm();
                m_iPreProc = Delivery.PalmComes;
                return false;
            default:
                if (m_fPurseCnt < F_LIMIT_MOVE_PURSE) return false;
                SoundManager.playSEone(SE.SE_JYOUCHU_COUNT_END);
                return true;
        }
    }

    void SendCustomerHome()
    {
        SoundManager.playSEone(SE.CLOSE_MONEY_MOVE);
        _hand.GoBack();
        Jump(m_objPayCoin, VEC_POS_PURSE + new Vector3(0, 0, PurseDistance));
        Jump(m_objFruit, MG616_PassTheChange_Hand.VEC_POS_INIT);
        m_fPreCnt = 0;

        void Jump(SceneObject thing, Vector3 to)
        {
            thing.SetParent(Object, keepWorldPose: true);
            task_ModelCircleJump.Entry(thing, to, F_JUMP_MOVE, F_LIMIT_JUMP, in_bAutoRelease: true);
        }
    }

    /// <summary>Every frame until the next customer may come.</summary>
    bool HasCustomerLeft()
    {
        if (m_fPurseCnt > 0) SlidePurse(m_fPurseCnt - qzSysDef.qzCOUNT_UP());
        if (!FrameCounter.Reaches(ref m_fPreCnt, F_LIMIT_JUMP)) return false;
        SlidePurse(0);
        m_compChangeCoin.Clear();
        m_objPayCoin.Destroy();
        // Its jump would end in the paw's space, far beside it.
        m_objFruit.Get<task_ModelCircleJump>()?.Release();
        m_objFruit.SetParent(_hand.Object, keepWorldPose: true);
        _display.Clear();
        _hand = MG616_PassTheChange_Hand.Entry(Object);
        Buyer.CallNext(_hand);
        return true;
    }

    void EmptyPaw()
    {
        foreach (var coin in m_compChangeCoin) coin.Object.Destroy();
        m_compChangeCoin.Clear();
    }

    void SlidePurse(float count)
    {
        m_fPurseCnt = Math.Clamp(count, 0, F_LIMIT_MOVE_PURSE);
        float away = PurseDistance * (1 - m_fPurseCnt / F_LIMIT_MOVE_PURSE);
        m_objChangePurse.LocalPosition = VEC_POS_PURSE + new Vector3(0, 0, away);
    }
}
