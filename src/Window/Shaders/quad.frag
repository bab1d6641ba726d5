uniform sampler2D uPicture, uStillDepth;
uniform vec4 uPass;

in vec2 vUv;
in vec4 vColor;

layout(location = 0) out vec4 oColor;
#ifdef INTO_STILL
layout(location = 1) out vec4 oRoom;
#endif

void main()
{
    oColor = texture(uPicture, vUv) * vColor;
#ifdef INTO_STILL
    oRoom = vec4(0., 0., 0., oColor.a);
#endif
#ifdef OVER_STILL
    if (gl_FragCoord.z > texture(uStillDepth, gl_FragCoord.xy * PIXEL_SIZE).r) discard;
#endif
}
