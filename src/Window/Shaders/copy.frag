uniform sampler2D uPicture;

in vec2 vUv;
out vec4 oColor;

void main()
{
    oColor = texture(uPicture, vUv);
}
