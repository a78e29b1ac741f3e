#blend alpha
#depth write
#vertex
#include "tackle"
uniform vec4 chain[8];   // joints and tip: x, y, height on the straight rod

void main()
{
    // Between the middles of two links the rod rounds the joint in a parabola; before the first and after the last it is straight.
    float height = vertexPosition.y;
    int joint = 1;
    for (int i = 2; i < 7; i++)
        if (height > (chain[i - 1].z + chain[i].z) * 0.5) joint = i;
    vec3 corner = chain[joint].xyz, from = (chain[joint - 1].xyz + corner) * 0.5, to = (chain[joint + 1].xyz + corner) * 0.5;
    float before = corner.z - from.z, after = to.z - corner.z, inside = clamp(height, from.z, to.z) - from.z;
    float t = inside / (before + sqrt(before * before + (after - before) * inside));
    vec3 a = mix(from, corner, t), b = mix(corner, to, t), on = mix(a, b, t);
    vec2 along = normalize(b.xy - a.xy), across = vec2(along.y, -along.x);

    vec3 p = vec3(on.xy + along * (height - on.z) + across * vertexPosition.x, vertexPosition.z);
    vec3 n = vec3(across * vertexNormal.x + along * vertexNormal.y, vertexNormal.z);
    handOn(p, n, 0.0);
}

#fragment
#include "lacquer"
