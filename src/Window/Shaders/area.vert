uniform vec4 uArea[2]; // the share of the target to cover; the share of the texture that holds the picture

out vec2 vUv;

void main()
{
    vec2 place = uArea[0].xy + uArea[0].zw * vec2(gl_VertexID & 1, gl_VertexID >> 1);
    gl_Position = vec4(place * 2. - 1., 0., 1.);
    vUv = place * uArea[1].xy;
}
