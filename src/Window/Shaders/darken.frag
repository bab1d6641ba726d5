// Lays the shadows of moving things on the finished still layer.
uniform sampler2D uMovingShadows, uStillDepth, uRoom;
uniform mat4 uToShadow; // from the screen and its depth

in vec2 vUv;
out vec4 oFactor;

void main()
{
    vec4 place = uToShadow * vec4(vec3(vUv, texture(uStillDepth, vUv).r) * 2. - 1., 1.);
    float shadow = shadowAt(uMovingShadows, place.xyz / place.w + vec3(0., 0., .45));
    float before = 1. - texture(uRoom, vUv).r;
    oFactor = vec4((1. - max(shadow, before) * SHADOW_LOSS) / (1. - before * SHADOW_LOSS), 1.);
}
