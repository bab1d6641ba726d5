/*
 * Puts the judging widgets and the challenge score on two pages and moves them in time with a
 * beat. Register opens each scene through Open, which adds a Performance holding either
 * ShowJudging or ShowScore. Performance calls that method once to build the widgets and gets back
 * an action, which Play then calls with the beat's number. The action keeps hold of the widgets it
 * moves; counters and scores that are static are set up while the page is built.
 */
using static Kelu.Game._eMG_PROGRESS_ICON_ORDER_DEF;
using static Kelu.Game.eSYS_LAYER_DEF;
using static Kelu.Game.MG_METER_PAT_NO;

namespace Kelu.Game;

/// <summary>
/// The judging widgets and the challenge score, each at the size at which the games show it, playing by themselves.
/// </summary>
public sealed class WidgetGallery : IContent
{
    /// <summary>
    /// Also the total for the counter and the divisor for the meters, so both follow if it changes.
    /// </summary>
    const int Beats = 8;
    const float BeatSeconds = 1.2f;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_Widgets", () => Open(ShowJudging));
        catalogue.Scene("Gallery_Score", () => Open(ShowScore));
    }

    /// <summary>
    /// Show is set in the initializer, before the component is added, because OnStarted calls it
    /// without a check.
    /// </summary>
    internal static void Open(Func<SceneObject, Action<int>> show) => Ui.Group(null, "Page").Add(new Performance { Show = show });

    static Action<int> ShowJudging(SceneObject page)
    {
        var meters = ShowMeters(page);
        MG_Count.Load(Ui.Group(page, "Second row", y: -70));
        MG_Count.SetInit(Beats);
        MG_IngredName.InitIngredName(IngredNameTemplates.Board, page);
        var steps = MG_ProgressIcon.GetComponentSub(MG_ProgressIcon.Entry(ProgressIconTemplates.Row,
            [_MOVE_PAN, _PUSH, _CHANGE, _HEAT_CONTROL_MAX, _SAUCE_IN, _HEAT_CONTROL_MIN, _HEAT_CONTROL_NORMAL], -290, 110))!;
        var done = task_DekitayoIconAnim.SetInit(task_DekitayoIconAnim.Load(), page, 470, 200, 0);
        ShowTapIcons(page);
        return beat =>
        {
            // Multiplying before dividing matters with whole numbers: beat 0 gives 100 / 8 = 12
            // and beat 7 gives 100, whereas (beat + 1) / Beats alone would stay 0 until the last
            // beat.
            foreach (var meter in meters)
                meter.Set(100 * (beat + 1) / Beats, 1);
            // Beats 2 and 5 count as misses, the other six as hits, so both reactions are seen.
            if (beat % 3 == 2)
                MG_Count.missMgCnt();
            else
                MG_Count.plusMgCnt();
            steps.SetNextIcon();
            done.SetInAnim();
            MG_IngredName.SetIngredName_Debug(INGRED_NAME_NO_._98, 0, -270);
        };
    }

    static MG_Meter[] ShowMeters(SceneObject page)
    {
        var press = Meter(MG_METER_PAT_3, -470, 40, 2.5f);
        press.setSubIcon(MG_Meter.loadSubIcon(eMETER_SUB_ICON.SUB_9));
        press.BlinkSet(50, true);
        var time = Meter(MG_METER_PAT_10, 330, 0, 1);
        time.setMeterIcon(MG_Meter.loadIcon(MG_METER_ICON_ENUM.CLOCK));
        var (heat, small) = (Meter(MG_METER_PAT_9, -60, 0, 0.5f), Meter(MG_METER_PAT_6, -290, -200, 1));
        heat.UseMeterIcon();
        heat.UseKokoIcon(1);
        small.UseMeterIcon();
        small.SetYellow(0.3f, 0.6f);
        small.SetBlue(0.6f, 0.27f);
        // The beat moves just the meters returned here, all to the same value, so a new meter must
        // join this array to move.
        return [MG_Meter.LoadMgMeterBarComponent(page), press, time, heat, small];

        static MG_Meter Meter(MG_METER_PAT_NO pattern, float x, float y, float scale) =>
            MG_Meter.EntryScale(eL_2D_COM, null, pattern, 100, 1, x, y, 0, MG_Meter.METER_FADE_DEF, scale, true);
    }

    static void ShowTapIcons(SceneObject page)
    {
        var onion = TapIcon(-290, -140, 0.6f);
        onion.SetIntoIconSprite(TapIconTemplates.InnerPicture("onion"));
        onion.SetIntoIconBodyScale(2);
        TapIcon(-460, -230, 1.75f).ChangeBaseIcon(MG_Icon.LoadMGIconModel(eRES_MG_ICON_MODEL_PROP.MG_info_03_00));
        TapIcon(-130, -150, 1).ChangeBaseIcon(MG_Icon.LoadMGIconModel(eRES_MG_ICON_MODEL_PROP.MG_info_02_01));
        TapIcon(-40, -150, 1).ChangeBaseIcon(MG_Icon.LoadMGIconModel(eRES_MG_ICON_MODEL_PROP.MG_info_02_00));
        // One icon for each kind below the MAX entry, 80 apart from x = 120, so a new kind appears
        // by itself at the right.
        for (int kind = 0; kind < (int)_MG_UPPER_ICON_KIND_DEF._MG_UPPER_ICON_KIND_MAX; kind++)
        {
            var template = MG_Icon.LoadMGIconBase(eRES_MG_ICON_BASE_PROP.MG_UpperIcon_02);
            MG_UpperIcon.GetComponentSub(MG_UpperIcon.Entry(template, page, new Vector3(120 + 80 * kind, -150, 0)))
                .SetJudgeIcon((_MG_UPPER_ICON_KIND_DEF)kind);
        }

        // Not static, unlike Meter, because it places its icons on the page of the enclosing
        // method.
        MG_Icon TapIcon(float x, float y, float scale)
        {
            var template = MG_Icon.LoadMGIconBase(eRES_MG_ICON_BASE_PROP.MG_Icon);
            var icon = MG_Icon.GetComponentSub(MG_Icon.Entry(template, page, new Vector3(x, y, defineApl.Z_MG_ICON)));
            icon.SetIntoIconScale(scale, scale);
            icon.m_ifreepassF = 1;
            return icon;
        }
    }

    static Action<int> ShowScore(SceneObject page)
    {
        // The menu mode, the house flag and the game number are static state, set before the combo
        // and the maker are built.
        keluGameInfo.SET_MENU_MODE(MENU_MODE_DEF.CHALLENGE);
        _MenuSystem.SET_CHALLENGE_GAME_HOUSE(true);
        keluGameInfo.setGameInfo(GAME_NO_DEF._012, 0);
        task_ChallengeCombo.SetInit(page);
        var maker = MGMaker.Entry_Add(page, page);
        maker.SetChallengeMode(MGM_CHALLENGE_MODE.HOUSE, 0);
        maker.Load();
        maker.LoadBadSmoke();
        // Looked up only after the maker has been added to the page and loaded, and taken as
        // found. The combo display and the till below are built from templates that this score
        // holds.
        var score = page.GetInTree<MG_NumberScore>()!;
        task_DispSeasonChallengeCombo.SetInit(
            score.p_task_DispSeasonChallengeCombo, page, new Vector3(0, 150, 0), "EVERYDAY☆HAPPY");
        var till = task_DispShopChallengeScore.SetInit(score.p_task_DispShopChallengeScore, score.Object);
        task_TimeWatch.Entry(task_TimeWatch.Load(), page, new Vector3(-380, -120, 0), 10, 0);
        task_Number_Time.Entry(
            new TimeSpan(9, 5, 30), task_Number_Time.DISP_TYPE._HH_MM_SS, task_Number_Time.Load(), page, new(0, -200, 0));
        task_NumberHyouka.EntryNumerHyouka(
            task_Number.EntryAuto(987, NumberTemplates.Green, page, new(340, -200, 0), eNUMBER_LAYOUT_DEF._CENTER)!);
        return beat =>
        {
            // Runs through the four ratings twice in eight beats. The count passed along, 1 + beat
            // / 4, is 1 in the first pass and 2 in the second.
            var rating = (GAME_HOUSE_GOOD_DISP_KIND)(beat % 4);
            maker.SetCallengeCountFunc_House(rating, new Vector3(390, 90, 0), 1 + beat / 4);
            if (rating == GAME_HOUSE_GOOD_DISP_KIND.MISS)
                maker.PlayBadSmoke(page, new Vector3(-400, 130, 0));
            // The combo goes up before GetNowScore is asked, so the score added already reckons
            // with this beat.
            task_ChallengeCombo.AddComboNum(true);
            MG_NumberScore.AddScore(task_ChallengeCombo.GetNowScore(160, 0));
            MG_NumberScore.SetDeductionDisp(page, new Vector3(340, -60, 0), 50, bDispBoard: true);
            till.SetScoreDisp(160);
        };
    }

    /// <summary>Puts up an exhibition, which returns what it does on each beat.</summary>
    sealed class Performance : Component
    {
        public Func<SceneObject, Action<int>> Show = null!;

        protected override void OnStarted()
        {
            Launch.StartServices();
            Ui.Backdrop(Object, BackdropPattern.Gingham, Palette.Counter);
            // Show runs here, at once, so the widgets are in place before the first beat; only
            // Play is spread over time.
            StartRoutine(Play(Show(Object)));
        }

        static IEnumerator<Wait> Play(Action<int> onBeat)
        {
            // Waits before each beat, so the first change comes after about 1.2 seconds and the
            // last after about 9.6. Then the routine ends and the page stays as it is.
            for (int beat = 0; beat < Beats; beat++)
            {
                yield return Wait.Seconds(BeatSeconds);
                onBeat(beat);
            }
        }
    }
}
