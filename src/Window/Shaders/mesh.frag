uniform vec4 uPaint[6];
uniform vec4 uPass;
uniform sampler2D uPicture, uNoise, uShadows, uMovingShadows, uStillDepth;

in vec4 vColor;
#ifdef TEXTURED
in vec2 vUv;
#endif
#ifdef MOTTLED
in vec2 vMottle;
#endif
#ifdef SHADOWED
in vec3 vShadow;
#endif

layout(location = 0) out vec4 oColor;
layout(location = 1) out vec4 oRoom;

#ifdef LIT
uniform vec4 uSlope; // from a pixel to the slope of its line of sight
uniform mat4 uLight; // the ways to the light, to its highlight and up, as the viewer sees them

in vec3 vNormal;
in vec3 vShade;

// Shade, warm light from above, pink bounce from below, sheen. Without a graphics card this is cheaper than reading a table,
// as long as it does without pow.
vec4 lightOn(vec2 seen)
{
    float length2 = dot(seen, seen);
    vec3 normal = vec3(seen * inversesqrt(max(length2, 1.)), sqrt(max(1. - length2, 0.)));
    float lit = dot(normal, uLight[0].xyz) * .5 + .5;
    float up = dot(normal, uLight[2].xyz);
    float away = 1. - normal.z;
    float grazing = away * away * (.38 + away * (.93 - .31 * away));
    float mirror = max(dot(normal, uLight[1].xyz), 0.);
    float mirror4 = mirror * mirror * (mirror * mirror);
    float mirror8 = mirror4 * mirror4;
    float mirror16 = mirror8 * mirror8;
    float mirror32 = mirror16 * mirror16;
    return vec4(
        1. - smoothstep(.22, .80, lit),
        min(smoothstep(.70, 1., lit) + 1.1 * grazing * smoothstep(-.2, .8, up), 1.),
        grazing * (1. - smoothstep(-.7, .25, up)),
        .6 * mirror32 * mirror32 * mirror16 + .2 * mirror8 * mirror4);
}

vec3 clay(vec3 base, float shadow)
{
#if defined(TEXTURED) || defined(MOTTLED)
    float colourful = colourfulness(base);
#else
    float colourful = vShade.z;
#endif
    vec2 seenNormal = vNormal.xy - vNormal.z * (gl_FragCoord.xy * uSlope.xy + uSlope.zw);
#ifdef TWO_SIDED
    if (gl_FrontFacing != (HANDEDNESS > 0.)) seenNormal = -seenNormal;
#endif
    vec4 light = lightOn(seenNormal);
    vec3 c = base * (1. - light.r * mix(vec3(.20, .24, .10), vec3(.16, .42, .26), colourful));
    c += vec3(1., .93, .78) * (.16 * light.g) * (1. - c);
    c *= 1. - shadow * SHADOW_LOSS;
    vec3 bounce = vec3(1., .42, .55) * (.34 * light.b * colourful);
    vec3 sheen = vec3(1., .97, .93) * (light.a * GLOSS * (1. - .85 * shadow));
    c += (bounce + sheen + RIM_COLOR * vShade.y) * (1. - c);
    return mix(c, base, GLOW);
}
#endif

void main()
{
    vec3 color = vColor.rgb;
    float alpha = vColor.a;
    float room = 0.;
#ifdef TEXTURED
    // Where alpha doesn't count, the clear parts of a picture leave the surface's own colour.
    vec4 picture = texture(uPicture, vUv);
    color *= mix(picture.rgb + 1. - picture.a, picture.rgb / max(picture.a, .002), USES_ALPHA);
    alpha *= mix(1., picture.a, USES_ALPHA);
#endif
#ifdef MOTTLED
    color = mix(color, MOTTLE_COLOR, smoothstep(.84 - MOTTLE_SHARE, 1.16 - MOTTLE_SHARE, texture(uNoise, vMottle).r));
#endif
#ifdef LIT
    float shadow = vShade.x;
#ifdef SHADOWED
    shadow = shadowAt(uShadows, vShadow);
#ifdef OVER_STILL
    shadow = max(shadow, shadowAt(uMovingShadows, vShadow));
#endif
    room = (1. - shadow) * (1. - GLOW);
#endif
    color = clay(color, shadow);
#endif
#ifdef OVER_STILL
    if (gl_FragCoord.z > texture(uStillDepth, gl_FragCoord.xy * PIXEL_SIZE).r) discard;
#endif
    oColor = vec4(color, 1.) * alpha;
    oRoom = vec4(room, 0., 0., 1.) * alpha;
}
