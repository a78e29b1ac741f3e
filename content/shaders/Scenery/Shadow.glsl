#queue 2890
#blend premultiplied
#depth test
#cull off
// Soft shadows of a boat on the water and of things on its deck. A vertex's red says how dark.
#vertex
in vec3 vertexPosition;
in vec4 vertexColor;
uniform mat4 mvp;
out float dark;
void main()
{
    dark = vertexColor.r;
    gl_Position = mvp * vec4(vertexPosition, 1.0);
}
#fragment
in float dark;
out vec4 finalColor;
void main()
{
    finalColor = vec4(0.0, 0.04, 0.10, 1.0) * dark;
}
