#queue 2950
#depth test
#cull off
#blend premultiplied
// Flakes that fall a whole number of times while the offset passes once, so that its return shows no jump.
#vertex
in vec3 vertexPosition;
in vec3 vertexNormal;       // size, falls in a pass, phase of the sway
in vec2 vertexTexCoord;
uniform mat4 mvp;
uniform vec2 _MainTex_Offset;
out vec2 uv;
out vec4 paint;
const float ceiling = 5.0;
void main()
{
    float pass = _MainTex_Offset.x;
    vec3 place = vertexPosition;
    place.y = mod(place.y + pass * vertexNormal.y * ceiling, ceiling);
    place.x += 0.16 * sin(pass * 6.2832 * (vertexNormal.y + 5.0) + vertexNormal.z);
    paint = vec4(0.9 * smoothstep(0.0, 0.3, place.y) * (1.0 - smoothstep(ceiling - 0.5, ceiling, place.y)));
    vec2 corner = (vertexTexCoord * 2.0 - 1.0) * vertexNormal.x;
    uv = vertexTexCoord;
    gl_Position = mvp * vec4(place + vec3(corner.x, corner.y * 0.866, corner.y * 0.5), 1.0);
}
#fragment
#include "painted"
