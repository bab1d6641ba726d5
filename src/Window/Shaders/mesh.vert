layout(location = 0) in vec3 aPosition;
layout(location = 1) in vec2 aUv;
layout(location = 2) in vec4 aColor;
layout(location = 3) in vec3 aNormal;

uniform mat4 uPose[2]; // into the camera's space: for places, for normals
uniform mat4 uProjection;
uniform mat4 uToShadow;
uniform vec4 uPaint[6];
uniform vec4 uPass;
uniform vec4 uBalls[8];

out vec4 vColor;
#ifdef TEXTURED
out vec2 vUv;
#endif
#ifdef MOTTLED
out vec2 vMottle;
#endif
#ifdef SHADOWED
out vec3 vShadow;
#endif
#ifdef LIT
out vec3 vNormal;
out vec3 vShade; // by the balls, rim light, colourfulness

float shadeOfBalls(vec3 place, vec3 normal)
{
    const vec3 TO_LIGHT = vec3(-.44, .635, -.635);
    float open = 1.;
    float lit = 1.;
    for (int i = 0; i < int(BALL_COUNT); i++)
    {
        vec3 way = uBalls[i].xyz - place;
        float radius = uBalls[i].w;
        float distance2 = dot(way, way);
        float outside = smoothstep(.9, 1.15, distance2 / (radius * radius));
        float facing = clamp(dot(normal, way) * inversesqrt(distance2) * .75 + .25, 0., 1.);
        open *= 1. - outside * facing * .62 * radius * radius / distance2;
        float along = dot(way, TO_LIGHT);
        float beside = sqrt(max(distance2 - along * along, 0.));
        lit *= 1. - outside * .55 * (1. - smoothstep(radius * .55, radius * 1.25, beside)) * smoothstep(0., radius, along);
    }
    return clamp(1. - open * mix(1., lit, .55), 0., 1.);
}
#endif

void main()
{
    vec4 place = uPose[0] * vec4(aPosition + aNormal * INFLATE, 1.);
    gl_Position = uProjection * place;
    vColor = vec4(INFLATE > 0. ? vec3(1.) : aColor.rgb, mix(1., aColor.a, USES_ALPHA)) * TINT;
#ifdef TEXTURED
    vUv = aUv * UV_SCALE + UV_OFFSET;
    vUv.y = 1. - vUv.y;
#endif
#ifdef MOTTLED
    vMottle = MOTTLE_FREQUENCY < 0. ? aUv * -MOTTLE_FREQUENCY : (aPosition.xz + .6 * aPosition.y) * MOTTLE_FREQUENCY;
#endif
#ifdef LIT
    vec3 normal = normalize(mat3(uPose[1]) * aNormal);
    vNormal = normal;
    float rim = RIM_POWER > 0. ? pow(max(1. - abs(normal.z), 1e-4), RIM_POWER) : 0.;
    vShade = vec3(shadeOfBalls(place.xyz, normal), rim, colourfulness(vColor.rgb));
#ifdef SHADOWED
    vShadow = (uToShadow * vec4(place.xyz + normal * SHADOW_LIFT, 1.)).xyz;
#endif
#endif
}
