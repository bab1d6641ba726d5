in float vHeight;
out vec4 oMoments;

void main()
{
    float height = max(vHeight, 0.);
    oMoments = vec4(height, height * height, step(0., vHeight), 1.);
}
