layout(location = 0) in vec3 aPosition;
layout(location = 1) in vec2 aUv;
layout(location = 2) in vec4 aColor;

uniform mat4 uProjection; // from the world

out vec2 vUv;
out vec4 vColor;

void main()
{
    gl_Position = uProjection * vec4(aPosition, 1.);
    vUv = vec2(aUv.x, 1. - aUv.y);
    vColor = aColor;
}
