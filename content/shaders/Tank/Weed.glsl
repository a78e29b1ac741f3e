#queue 3000
#blend alpha
#depth test
#cull off
// Leaves in a slow current. TankWeed tells what their vertices hold.
#vertex
in vec3 vertexPosition;
in vec3 vertexNormal;
in vec2 vertexTexCoord;
uniform mat4 mvp;
uniform float time;
uniform vec2 shape;   // sway, frill
uniform vec4 dark, bright;
out vec3 edges;
out vec3 paint;
void main()
{
    float up = vertexTexCoord.y, own = vertexNormal.x;
    float sway = up * (sin(time * 0.8 + own * 6.3 - up * 4.5) + 0.6 * sin(time * 0.37 + own * 2.0));
    float wide = min(0.55 + up * 1.5, 1.0) * sqrt(1.0 - up * up * up) * (1.0 - shape.y * 0.22 * (1.0 + sin(up * 17.0 + own * 9.0 + vertexTexCoord.x - time)));
    edges = vec3(vertexTexCoord.x, wide, up);
    paint = mix(dark.rgb, bright.rgb, up * (0.55 + 0.45 * own) + 0.1 * sway);
    gl_Position = mvp * vec4(vertexPosition + vec3(shape.x * sway, 0.0, 0.0), 1.0);
}
#fragment
in vec3 edges;
in vec3 paint;
out vec4 result;
void main()
{
    // One half of a leaf is turned to the light.
    float lit = 0.94 + 0.14 * clamp(edges.x * 7.0, -1.0, 1.0);
    result = vec4(paint * lit, clamp(min((edges.y - abs(edges.x)) * 7.0, edges.z * 12.0), 0.0, 1.0));
}
