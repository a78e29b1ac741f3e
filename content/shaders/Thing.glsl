#blend alpha
#depth write
#vertex
in vec3 vertexPosition;
in vec3 vertexNormal;
in vec4 vertexColor;
in vec2 vertexTexCoord;
uniform mat4 mvp;
uniform mat4 matModel;
out vec3 normal;
out vec3 place;
out vec4 colour;
out vec2 finish;
out float mirrorBend;

void main()
{
    vec3 p = vertexPosition, n = vertexNormal;
    mirrorBend = p.y * 0.13 + p.x * 0.05;
    normal = mat3(matModel) * n;
    place = (matModel * vec4(p, 1.0)).xyz;
    colour = vertexColor;
    finish = vertexTexCoord;
    gl_Position = mvp * vec4(p, 1.0);
}

#fragment
#include "lacquer"
