namespace Kelu.Game;

/// <summary>Sends the coins that did not fit into the player's purse to the world's total, or reads that total.</summary>
public sealed class keluSaveServer_Donation : Component
{
    enum Step { Idle = 10, Add = 20, WaitForAdd = 21, Read = 30, WaitForRead = 31, End = 90 }

    readonly THANKS_COIN_DATA mRcvCoin = new();
    qzCoinServer mCoinServer = null!;
    bool mAutoKill;
    int mSendCoinNum;
    Step m_iProc;

    static keluSaveServer_Donation? Running => _MainSystem.GetObj_MainSystem()?.GetInTree<keluSaveServer_Donation>();

    /// <summary>
    /// The coins count as sent from here on, since a post that seems to fail may have arrived. Without a coin server they wait.
    /// </summary>
    public static keluSaveServer_Donation? Entry_Send(bool autoKill)
    {
        int coins = qzServerPath_Def.SERVER_TOP_COINS == "" ? 0 : keluSaveData.GET_SAVE_THANQ_COIN_NOW();
        if (coins == 0 && autoKill) return null;
        if (Running is { } running) return running;

        if (coins != 0) keluSaveData.CLR_SAVE_THANQ_COIN_NOW();
        return new SceneObject("keluSaveServer_Donation_Send", _MainSystem.GetObj_MainSystem()).Add(new keluSaveServer_Donation
        {
            m_iProc = coins != 0 ? Step.Add : Step.Idle,
            mAutoKill = autoKill,
            mSendCoinNum = coins,
        });
    }

    /// <summary>Reads the total, unless the player has donated nothing since it last arrived.</summary>
    public static void Entry_Recive()
    {
        if (Running != null || keluSaveData.GET_SAVE_THANQ_COIN_ALL() == _MenuSystem.GET_MM_THANQ_COIN_ALL_BK()) return;
        new SceneObject("keluSaveServer_Donation_Recive").Add(new keluSaveServer_Donation { m_iProc = Step.Read });
    }

    public bool Is_SendEnd() => m_iProc == Step.Idle;

    public void Release() => Object.Destroy();

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.Add:
                mCoinServer = qzCoinServer.AddWorldCoins(Object, mRcvCoin, mSendCoinNum, true);
                m_iProc = Step.WaitForAdd;
                break;
            case Step.Read:
                mCoinServer = qzCoinServer.GetWorldCoins(Object, mRcvCoin, true);
                m_iProc = Step.WaitForRead;
                break;
            case Step.WaitForAdd or Step.WaitForRead when mCoinServer.GetServerResonse() != QZ_SERVER_RESPONSE.NONE:
                TakeReply();
                m_iProc = mAutoKill || m_iProc == Step.WaitForRead ? Step.End : Step.Idle;
                break;
            case Step.End:
                Release();
                break;
        }
    }

    void TakeReply()
    {
        if (mCoinServer.GetServerResonse() == QZ_SERVER_RESPONSE.OK)
        {
            _MenuSystem.SET_MM_THANQ_COIN_ALL_BK(keluSaveData.GET_SAVE_THANQ_COIN_ALL());
            _MenuSystem.SET_MM_THANQ_COIN_WORLD(mRcvCoin.GetWorldCoins());
        }
        else
        {
            qzDebug.Report("Send Err!");
        }

        mCoinServer.Release();
    }
}
