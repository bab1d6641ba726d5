namespace Kelu.MiniGames.MG612;

// How a fish finds the biscuits that sink past it.
sealed partial class MG612_Aquarium
{
    public sealed partial class Fish
    {
        public sealed partial class One
        {
            /// <summary>It dashes for what is in a band around its own depth, which reaches further up than down.</summary>
            const float DIV_FISH_FOOD_DASH_CHECK = 8, V_DIV_Y_FISH_DASH_CHECK = -30;

            /// <summary>So near a biscuit its mouth opens, and from so far it looks at one.</summary>
            const float GapeDistance = 34, SightDistance = 150;

            /// <summary>Answers what touches its mouth, or else what is worth a dash.</summary>
            Esa? LookForFood(out Esa? target)
            {
                target = null;
                float nearest = float.PositiveInfinity;
                foreach (var piece in oya.oya.m_esa_List)
                {
                    var way = piece.Object.LocalPosition - Mouth;
                    if (way.AsVector2().LengthSquared() <= DIV_FISH_FOOD_INGRED_CHECK * DIV_FISH_FOOD_INGRED_CHECK) return piece;
                    if (IsInSchool) continue;
                    if (IsDashing)
                    {
                        if (piece == DashTarget && MoveSign * way.X < 0) LoseTarget();
                    }
                    else if (MathF.Abs(way.X) < nearest && IsWorthADash(way))
                    {
                        (target, nearest) = (piece, MathF.Abs(way.X));
                    }
                }
                return null;
            }

            /// <summary>It must not sink past before the fish is there, nor the fish be too early or need no haste.</summary>
            bool IsWorthADash(Vector3 way)
            {
                const float Above = V_DIV_Y_FISH_DASH_CHECK - DIV_FISH_FOOD_DASH_CHECK;
                if (MoveSign * way.X <= 0 || way.Y is < Above or >= DIV_FISH_FOOD_DASH_CHECK) return false;
                float dash = MathF.Abs(way.X) / FISH_FOOD_FISH_DASH_SPD, walk = MathF.Abs(way.X) / FISH_FOOD_FISH_MOVE_SPD;
                float pass = MathF.Abs(way.Y - DIV_FISH_FOOD_DASH_CHECK) / Esa.V_INGRED_FALL_SPD;
                float arrive = MathF.Abs(way.Y + DIV_FISH_FOOD_DASH_CHECK) / Esa.V_INGRED_FALL_SPD;
                return pass >= dash && dash >= arrive && !(walk <= pass && walk >= arrive);
            }

            void LoseTarget()
            {
                DashTarget = null;
                _figure.Do(Mood.Grumpy);
            }

            /// <summary>Looks at the next biscuit, and opens its mouth for it.</summary>
            void Act()
            {
                Esa? next = null;
                float nearest = SightDistance;
                foreach (var piece in oya.oya.m_esa_List)
                {
                    var way = piece.Object.LocalPosition - Mouth;
                    if (MoveSign * way.X <= 0 || way.Length() >= nearest) continue;
                    (next, nearest) = (piece, way.Length());
                }
                _figure.LooksAt = next?.Object.Position;
                _figure.Gapes = nearest < GapeDistance;
            }
        }
    }
}
