using static Kelu.Game.eFB_REQUEST_KIND;
using static Kelu.Game.keluSaveData;
using Pack = Kelu.Game.GameSecret.ePack_ItemIdx;

namespace Kelu.Game;

/// <summary>
/// Fetches what friends have written, whenever the scene changes. A pack that they lend is the player's for the day. One letter
/// after another then tells of it, on whatever screen that is.
/// </summary>
public sealed class task_FBFriendRentalInfo : Component
{
    static task_FBFriendRentalInfo? m_compFBFriendRentalInfo;

    readonly List<FB_RENTAL_DATA> m_clsRentalData_List = [];
    SceneObject _template = null!;

    /// <summary>The letter on show.</summary>
    task_RentalInfomation? m_compRentalInfomation;

    bool _isLoading;

    /// <param name="objOya">What lives as long as the game runs.</param>
    public static void Init(SceneObject objOya)
    {
        if (m_compFBFriendRentalInfo != null)
        {
            qzDebug.Error("task_FBFriendRentalInfo Init() 二重登録です。");
            return;
        }

        m_compFBFriendRentalInfo = new SceneObject(nameof(task_FBFriendRentalInfo), objOya).Add<task_FBFriendRentalInfo>();
    }

    /// <summary>Looks for letters. False for a player who isn't logged in, and has none.</summary>
    public static bool Entry()
    {
        if (!IsThere() || !keluFacebook.FB_IsLogin()) return false;
        m_compFBFriendRentalInfo!._isLoading = true;
        keluFacebook.Load_GetRequests();
        return true;
    }

    /// <summary>Whether all letters have been fetched and shown.</summary>
    public static bool IsEnd() =>
        !IsThere() || m_compFBFriendRentalInfo is { _isLoading: false, m_compRentalInfomation: null, m_clsRentalData_List: [] };

    /// <summary>Whether all letters have been fetched.</summary>
    public static bool IsLoadEnd() => !IsThere() || !m_compFBFriendRentalInfo!._isLoading;

    protected override void OnCreated() => _template = task_RentalInfomation.Load()!;

    protected override void OnStarted() => _MenuSystem.SetAfterSceneChangeClearCallBack(AfterSceneChange);

    protected override void OnUpdate()
    {
        if (_isLoading && !keluFacebook.FB_IsFbProcessRun())
        {
            _isLoading = false;
            ReadRequests();
        }

        if (m_compRentalInfomation != null && m_compRentalInfomation.IsEnd())
        {
            m_compRentalInfomation.Release();
            m_compRentalInfomation = null;
        }

        if (m_compRentalInfomation != null || m_clsRentalData_List is not [var next, ..]) return;
        m_clsRentalData_List.RemoveAt(0);
        m_compRentalInfomation = task_RentalInfomation.Entry(_template, Object, next.m_strName, next.m_ePackNo, next.m_eKind);
    }

    static bool IsThere()
    {
        if (m_compFBFriendRentalInfo == null) qzDebug.Error("task_FBFriendRentalInfo Init() Init()が実行されていません。");
        return m_compFBFriendRentalInfo != null;
    }

    /// <summary>The menus forget whom they have called, so each call asks for the next.</summary>
    void AfterSceneChange(Component? caller)
    {
        if (m_compRentalInfomation != null) m_compRentalInfomation.ResetText();
        _MenuSystem.SetBeforeSceneChangeClearCallBack(
            _ => _MenuSystem.SetAfterSceneChangeClearCallBack(AfterSceneChange));
    }

    void ReadRequests()
    {
        // What was borrowed yesterday must not keep a friend from lending it again.
        task_FBFriendRental.IsDateTime();
        bool isBorrowing = false;
        foreach (var request in keluFacebook.GetRequestLists())
        {
            if (!IsSound(request)) continue;
            if (request.m_eKind == PACK_SEND)
            {
                if (IS_SAVE_FB_RENTAL_DATETIME_PLAY(request.m_ePackNo) || GameSecret.Is_PackOpen(request.m_ePackNo)) continue;
                SET_SAVE_FB_RENTAL_DATETIME_PLAY(request.m_ePackNo);
                isBorrowing = true;
            }

            var notice = new FB_RENTAL_DATA(request.m_eKind, request.m_Name ?? "", request.m_ePackNo);
            if (!m_clsRentalData_List.Contains(notice)) m_clsRentalData_List.Add(notice);
        }

        // Only what is safe in the save may be forgotten by the network.
        if (isBorrowing) memCardChkWrite();
        keluFacebook.ClrRequestList();
    }

    /// <summary>Whether the game sends such letters, and the pack can go round at all.</summary>
    static bool IsSound(qzFBRequest request)
    {
        if (request.m_eKind == PLAY_SEND) return true;
        if (!GameSecret.IsPackDefault(request.m_ePackNo) && !GameSecret.Is_PackSeason(request.m_ePackNo))
        {
            qzDebug.Error(
                $"task_FBFriendRentalInfo setInfoData() ありえないパック番号です。{request.m_ePackNo} Kind:{request.m_eKind}");
            return false;
        }

        if (request.m_eKind is not (PACK_SEND_RESPONSE or PACK_REQUEST_RESPONSE)) return true;
        qzDebug.Error($"task_FBFriendRentalInfo setInfoData() 未使用コマンド\n{request.m_eKind}\n{request.m_Name}\n{request.m_ePackNo}");
        return false;
    }

    sealed record FB_RENTAL_DATA(eFB_REQUEST_KIND m_eKind, string m_strName, Pack m_ePackNo) : IShared;
}
