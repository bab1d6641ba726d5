/*
 * Steers one fish from its entry at one side of the tank to its exit at the other. The two entry
 * methods choose place, size and score, and Make builds the fish from them. Each update then grows
 * it, moves it, looks for a biscuit to eat or dash for, and sets the look of its figure.
 * DashTarget, NowSize and eatFrm carry the state between these steps, and Swim clears a target
 * that is gone before it reads its position.
 */
using static Kelu.Game.eMODELEFFECT_MODE_DEF;
using static Kelu.MiniGames.MG612.FISH_FOOD_SET_POINT_TBL;

namespace Kelu.MiniGames.MG612;

sealed partial class MG612_Aquarium
{
    public sealed partial class Fish
    {
        /// <summary>
        /// A fish that crosses the tank. It dashes for a biscuit that it wouldn't get at its leisure, eats what touches its
        /// mouth, and grows.
        /// </summary>
        public sealed partial class One : Component
        {
            /// <summary>From the middle of the tank to where they come from and leave.</summary>
            const float V_DIV_X_FISH_START = 230;

            /// <summary>
            /// Fish with MoveSign 1 swim at z = -10 and the others at 10, so two that meet pass in
            /// different planes; schools keep to z = 0.
            /// </summary>
            const float P_Z_FISH_FOOD_FISH = 10;
            const float FISH_FOOD_FISH_MOVE_SPD = 1, FISH_FOOD_FISH_DASH_SPD = 3, FISH_FOOD_FISH_NIMO_SPD = 1.5f;
            /// <summary>
            /// Each biscuit adds 0.5 / 5 = 0.1 of the base size. Five make half as much again, and
            /// a sixth still adds, as PiecesToGrow is no limit.
            /// </summary>
            const float V_FISH_SIZE_CHANGE_SPD = 0.02f, V_FISH_SIZE_CHANGE_RATIO = 0.5f, PiecesToGrow = 5;

            /// <summary>From a fish of size 1's middle to its mouth, and how near a biscuit must come.</summary>
            const float DIV_FISH_FOOD_EAT_POINT = 15, DIV_FISH_FOOD_INGRED_CHECK = 10;

            const float FISH_FOOD_FISH_ANIM_CNT = 60, FISH_FOOD_FISH_ANIM_SPD = 10;

            /// <summary>In design units.</summary>
            const float PraiseAhead = 50;

            const int FISH_FOOD_BONUS_SCORE = 2000;

            Fish oya = null!;
            SceneObject _body = null!, pModel = null!;
            Goldfish _figure = null!;
            float BaseSize, NowSize, eatFrm;
            int BaseScore, EatNum;
            [NullIfNeverSet] Esa? DashTarget;

            /// <summary>Its depth, or its place in a school.</summary>
            public int PointNo { get; private set; }

            /// <summary>Along the tank's x.</summary>
            public int MoveSign { get; private set; }

            public bool BonusFlag { get; private set; }

            public bool IsInSchool => PointNo >= (int)SET_POS.NIMO_1;

            /// <summary>In the tank.</summary>
            public Vector3 Mouth => Object.LocalPosition + new Vector3(MoveSign * DIV_FISH_FOOD_EAT_POINT * NowSize, 0, 0);

            /// <summary>
            /// Tests the reference alone, so it stays true when the biscuit has been destroyed,
            /// while == null in Swim then holds too. That difference is how Swim notices a lost
            /// target.
            /// </summary>
            bool IsDashing => DashTarget is not null;

            public static One entry(Fish school, int depth, bool isBonus)
            {
                int direction = DrawDirection();
                var row = FishFoodPointDataTbl[depth];
                return Make(school, depth, direction, V_DIV_X_FISH_START, -direction * P_Z_FISH_FOOD_FISH, isBonus,
                    isBonus ? 1 : row.Size, isBonus ? FISH_FOOD_BONUS_SCORE : row.Score);
            }

            /// <summary>
            /// The Size column is a lag here, not a scale: row 5 starts 230 + 30 = 260 from the
            /// middle. The caller hands in one direction for the whole school.
            /// </summary>
            public static One entry_Super(Fish school, int row, int direction) => Make(
                school, row, direction, V_DIV_X_FISH_START + FishFoodPointDataTbl[row].Size, 0, isBonus: true, size: 1,
                FishFoodPointDataTbl[row].Score);

            /// <summary>
            /// Root holds place and facing, body the growth and model the sway, so none overwrites
            /// another's transform. Direction 1 and distance 230 start it at x = -230. Only a plain
            /// fish turns its row into a breed.
            /// </summary>
            static One Make(
                Fish school, int row, int direction, float distance, float z, bool isBonus, float size, int points)
            {
                var root = school.Object.AddChild("one", new(-direction * distance, FishFoodPointDataTbl[row].posY, z))
                    .Turned(0, direction > 0 ? 0 : 180, 0);
                var body = root.AddChild("Body").Scaled(size, size, 1);
                var model = body.AddChild("Model");
                return root.Add(new One
                {
                    oya = school, PointNo = row, MoveSign = direction, BonusFlag = isBonus,
                    BaseSize = size, NowSize = size, BaseScore = points, _body = body, pModel = model,
                    _figure = FishArt.Build(model, isBonus ? GoldfishBreed.Golden : (GoldfishBreed)row),
                });
            }

            protected override void OnUpdate()
            {
                Grow();
                if (!Swim())
                {
                    oya._swimming.Remove(this);
                    Object.Destroy();
                    return;
                }
                // A biscuit at the mouth goes before a dash. Eating waits until LookForFood has
                // returned, as release changes the list it loops over.
                if (LookForFood(out var target) is { } piece) Eat(piece);
                else if (target is not null) DashFor(target);
                Animate();
                Act();
            }

            void Grow()
            {
                float size = MathF.Min(_body.LocalScale.X + V_FISH_SIZE_CHANGE_SPD * qzSysDef.qzCOUNT_UP(), NowSize);
                _body.LocalScale = new(size, size, 1);
            }

            /// <summary>Answers false once it has crossed the tank.</summary>
            bool Swim()
            {
                // Somebody else got it, or it has sunk.
                if (IsDashing && DashTarget == null) LoseTarget();
                if (IsDashing && IsHeldUp()) DashTarget = null;
                // Within 6 units of the biscuit it falls back to speed 1: at 3 a frame the mouth
                // could slip past, and LookForFood drops a target that lies behind.
                bool isFar = IsDashing && MathF.Abs(DashTarget!.Object.LocalPosition.X - Mouth.X) > 2 * FISH_FOOD_FISH_DASH_SPD;
                float speed = IsInSchool ? FISH_FOOD_FISH_NIMO_SPD : isFar ? FISH_FOOD_FISH_DASH_SPD : FISH_FOOD_FISH_MOVE_SPD;
                if (!IsDashing && eatFrm <= 0)
                    task_ModelEffect_Yureru.Change_Yureru(pModel, ROT_Y, 200, 15, -15, bRand: false, bInit: true);
                Object.LocalPosition += new Vector3(speed * MoveSign * qzSysDef.qzCOUNT_UP(), 0, 0);
                return MoveSign * Object.LocalPosition.X <= V_DIV_X_FISH_START;
            }

            /// <summary>Another fish swims right in front of it.</summary>
            bool IsHeldUp()
            {
                foreach (var other in oya._swimming)
                {
                    if (other.PointNo != PointNo || other.MoveSign != MoveSign) continue;
                    float ahead = MoveSign * (other.Object.LocalPosition.X - Object.LocalPosition.X);
                    // Zero ahead is the fish itself. The gap is both middle-to-mouth lengths
                    // together: sizes 1 and 1.2 give 15 * 2.2 = 33.
                    if (ahead > 0 && ahead < DIV_FISH_FOOD_EAT_POINT * (NowSize + other.NowSize)) return true;
                }
                return false;
            }

            void Eat(Esa piece)
            {
                var game = oya.oya;
                // Cleared before the piece is destroyed, or the next Swim would take this meal for
                // a lost target and turn grumpy.
                DashTarget = null;
                EatNum++;
                NowSize = BaseSize * (1 + V_FISH_SIZE_CHANGE_RATIO * EatNum / PiecesToGrow);
                // Deeper fish and later biscuits rate higher: at depth 1 the second one gives 1 +
                // 2 = 3, with EXCELLENT as the ceiling.
                game.setScore(
                    BonusFlag ? MG612_EXCE.EXCELLENT_BONUS : (MG612_EXCE)Math.Min(PointNo + EatNum, (int)MG612_EXCE.EXCELLENT),
                    BaseScore, piece.Object.Position);
                // So that its happy face stays free.
                var ahead = new Vector3(-MoveSign * PraiseAhead, 0, 0);
                var seen = MGMaker.GetScreenPos(piece.Object).WithZ(defineApl.Z_EFF);
                if (BonusFlag) eff_PT_ox.SpreadHearts(game.m_oHeart, seen + ahead, HeartSize);
                else game.m_tkSpread.EntryPTLightEx(piece.Object, ahead);
                SoundManager.playSEone(SE.SE_GOCHISOU_EAT);
                eatFrm = FISH_FOOD_FISH_ANIM_CNT;
                task_ModelEffect_Yureru.Change_Yureru(pModel, ROT_Z, 200, 6, 0, bRand: false, bInit: false).Set_YureCntMax(2);
                _figure.Chew(FISH_FOOD_FISH_ANIM_CNT / qzSysDef._FPS_UPDATE);
                // Last, as the score and the praise above still read the piece's place.
                piece.release();
            }

            void DashFor(Esa target)
            {
                DashTarget = target;
                task_ModelEffect_Yureru.Release(pModel, bInit: false);
                pModel.LocalAngles = pModel.LocalAngles with { Y = 0 };
            }

            void Animate()
            {
                // The subtraction sits in the test, so the nod ends just once, in the frame in
                // which the count runs out.
                if (eatFrm > 0 && (eatFrm -= qzSysDef.qzCOUNT_UP()) <= 0)
                {
                    task_ModelEffect_Yureru.Release(pModel, bInit: false);
                    pModel.LocalAngles = pModel.LocalAngles with { Z = 0 };
                }
                _figure.Hurry = IsInSchool || IsDashing || eatFrm > 0 ? FISH_FOOD_FISH_ANIM_SPD : 1;
            }
        }
    }
}
