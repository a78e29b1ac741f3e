#queue 2020
#cull off
#depth test
// The stage of a catch: the blurred place in stronger colours, a glow and turning rays behind the fish, lake blue towards the corners.
// It fills the picture, farther away than anything else.
#vertex
in vec3 vertexPosition;
in vec2 vertexTexCoord;
out vec2 uv, fromFish, inRays;
uniform float time;
void main()
{
    uv = vertexTexCoord;
    // In UI units.
    fromFish = vertexPosition.xy * vec2(320.0, 568.0) - vec2(32.0, 194.0);
    float turn = radians(4.0) * time;
    inRays = mat2(cos(turn), sin(turn), -sin(turn), cos(turn)) * fromFish / 1240.0 + 0.5;
    gl_Position = vec4(vertexPosition.xy, 0.9999, 1.0);
}
#fragment
in vec2 uv, fromFish, inRays;
out vec4 finalColor;
uniform sampler2D _MainTex, rays, shadow;
void main()
{
    vec3 colour = texture(_MainTex, uv).rgb;
    colour = clamp(mix(vec3(dot(colour, vec3(0.30, 0.59, 0.11))), colour, 1.45), 0.0, 1.0);
    float far = length(fromFish);
    float core = clamp(1.0 - far / 185.0, 0.0, 1.0);
    float glow = 0.5 * core + 0.3 * clamp((386.0 - far) / 201.0, 0.0, 1.0);
    colour = mix(colour, mix(vec3(1.0, 0.95, 0.69), vec3(1.0, 0.98, 0.88), core), glow);
    vec4 ray = texture(rays, clamp(inRays, 0.002, 0.998));
    colour = mix(colour, ray.rgb, 0.8 * ray.a);
    colour = mix(colour, vec3(0.02, 0.17, 0.25), 0.33 * texture(shadow, uv - vec2(0.0, 0.009)).a);
    float rim = clamp((length(fromFish / vec2(397.0, 636.0)) - 0.62) / 0.38, 0.0, 1.0);
    finalColor = vec4(mix(colour, vec3(0.05, 0.27, 0.38), 0.45 * rim), 1.0);
}
