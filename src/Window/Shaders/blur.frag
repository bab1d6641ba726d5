uniform sampler2D uPicture;
uniform vec4 uStep;

in vec2 vUv;
out vec4 oMoments;

vec3 pair(float texels)
{
    return texture(uPicture, vUv + uStep.xy * texels).rgb + texture(uPicture, vUv - uStep.xy * texels).rgb;
}

// Thirteen texels with the weights exp(-i * i / 14), two to a read. Shadows sink away towards the map's edge.
void main()
{
    vec3 sum = 0.152843 * texture(uPicture, vUv).rgb;
    sum += 0.257164 * pair(1.446633);
    sum += 0.129105 * pair(3.377541);
    sum += 0.037309 * pair(5.313090);
    float fromEdge = dot(min(vUv, 1. - vUv), sign(uStep.xy));
    oMoments = vec4(sum * smoothstep(.004, .05, fromEdge), 1.);
}
