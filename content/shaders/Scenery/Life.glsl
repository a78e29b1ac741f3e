#queue 2900
#blend premultiplied
#depth test
#cull off
// Sprites of a place. They turn and mirror, so both sides show.
#vertex
in vec3 vertexPosition;
in vec2 vertexTexCoord;
in vec4 vertexColor;
uniform mat4 mvp;
uniform vec4 _Color;
out vec2 uv;
out vec4 paint;
void main()
{
    uv = vertexTexCoord;
    paint = vertexColor * _Color;
    gl_Position = mvp * vec4(vertexPosition, 1.0);
}
#fragment
in vec2 uv;
in vec4 paint;
out vec4 finalColor;
uniform sampler2D _MainTex;
void main()
{
    finalColor = texture(_MainTex, uv) * paint;
}
