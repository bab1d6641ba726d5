layout(location = 0) in vec3 aPosition;

uniform mat4 uToShadow;

out float vHeight;

void main()
{
    vec3 place = (uToShadow * vec4(aPosition, 1.)).xyz;
    gl_Position = vec4(place.xy * 2. - 1., 0., 1.);
    vHeight = place.z;
}
