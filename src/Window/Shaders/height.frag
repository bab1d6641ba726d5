in float vHeight;
out vec4 oMoments;

void main()
{
    // What is far above all else, and mostly out of sight, gives up its shadow.
    float height = max(vHeight, 0.), share = step(0., vHeight) * (1. - smoothstep(34., 48., vHeight));
    oMoments = vec4(vec3(height, height * height, 1.) * share, 1.);
}
