#queue 2020
#cull off
#depth test
// The blurred place behind a catch: fills the picture, farther away than anything else, with stronger colours.
#vertex
in vec3 vertexPosition;
in vec2 vertexTexCoord;
out vec2 uv;
void main()
{
    uv = vertexTexCoord;
    gl_Position = vec4(vertexPosition.xy, 0.9999, 1.0);
}
#fragment
in vec2 uv;
out vec4 finalColor;
uniform sampler2D _MainTex;
void main()
{
    vec3 colour = texture(_MainTex, uv).rgb;
    finalColor = vec4(mix(vec3(dot(colour, vec3(0.30, 0.59, 0.11))), colour, 1.45), 1.0);
}
