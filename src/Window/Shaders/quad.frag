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
#if defined(UNTINTED)
    oColor = texture(uPicture, vUv);
#elif defined(UNTEXTURED)
    oColor = vColor;
#else
    // The short cut of Mesa 22 gets products wrong. It doesn't know min, and so stays out of this.
    oColor = min(texture(uPicture, vUv) * vColor, 1.);
#endif
#ifdef INTO_STILL
    oRoom = vec4(0., 0., 0., oColor.a);
#endif
#ifdef OVER_STILL
    if (gl_FragCoord.z > texture(uStillDepth, gl_FragCoord.xy * PIXEL_SIZE).r) discard;
#endif
}
