// Stands before every shader. Colours are plain sRGB values with premultiplied alpha.

// What a full shadow takes away from red, green and blue: it turns things plum, never grey.
const vec3 SHADOW_LOSS = vec3(.234, .351, .296);

// The contact shadow at a place of the map (x, y) and a height above the floor (z). The map holds the casters' height, its square
// and their share, all blurred; the variance makes the edge soft. Where there is no caster the receiver's own height
// counts, so that a raised surface takes the same shadow as the floor.
float shadowAt(sampler2D map, vec3 place)
{
    vec3 casters = texture(map, place.xy).rgb;
    float height = max(place.z, 0.);
    vec2 moments = casters.xy + (1. - casters.z) * vec2(height, height * height);
    float gap = max(moments.x - height, 0.);
    float variance = max(moments.y - moments.x * moments.x, .02);
    float cover = clamp((gap * gap / (variance + gap * gap) - .08) * 1.15, 0., 1.);
    float fadeWithHeight = 1. - .5 * clamp((gap - 2.) * .1, 0., 1.);
    float fadeBelowFloor = clamp(place.z * 2. + 1.2, 0., 1.);
    return cover * cover * (3. - 2. * cover) * fadeWithHeight * fadeBelowFloor;
}

// How colourful a colour is for the light: greys are shaded lavender, colours plum.
float colourfulness(vec3 c)
{
    float brightest = max(c.r, max(c.g, c.b));
    float saturation = (brightest - min(c.r, min(c.g, c.b))) / max(brightest, .01);
    return smoothstep(.05, .55, saturation);
}

// The rows of the struct Paint.
#define TINT uPaint[0]
#define UV_SCALE uPaint[1].xy
#define UV_OFFSET uPaint[1].zw
#define MOTTLE_COLOR uPaint[2].rgb
#define MOTTLE_SHARE uPaint[2].a
#define GLOSS uPaint[3].x
#define GLOW uPaint[3].y
#define MOTTLE_FREQUENCY uPaint[3].z // below 0: the spots lie by the texture coordinates
#define INFLATE uPaint[3].w
#define RIM_COLOR uPaint[4].rgb
#define RIM_POWER uPaint[4].a
#define USES_ALPHA uPaint[5].x
#define BALL_COUNT uPaint[5].y
#define HANDEDNESS uPaint[5].z

// What holds for a whole pass.
#define PIXEL_SIZE uPass.xy
#define SHADOW_LIFT uPass.z
