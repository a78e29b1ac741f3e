#queue 2010
#cull off
// One rectangle that looks like an endless sea, with four texture reads a pixel. Drawn after the boat: what that hides costs nothing.
#vertex
in vec3 vertexPosition;
uniform mat4 mvp, matModel;
out vec2 place;          // x to the right, y away from the angler
void main()
{
    place = (matModel * vec4(vertexPosition, 1.0)).xz;
    gl_Position = mvp * vec4(vertexPosition, 1.0);
}
#fragment
in vec2 place;
out vec4 finalColor;
uniform sampler2D _MainTex;   // waves: slope in red and green, height in blue, net of light in alpha
uniform sampler2D mirrors;    // the card at each hour, small and smeared, one below the other
uniform vec3 rows;            // the row of this hour, that of the next, the number of rows
uniform vec3 eye;
uniform vec3 deep, shallow, sunGlow, haze;
uniform vec4 sun;             // place on the backdrop, size, strength of its sparks
uniform vec4 sea;             // time, height of waves, clearness, current
uniform float _Blend;         // 0 this hour, 1 the next
const float above = 4.0, end = 12.0;
const vec2 card = vec2(16.0, 8.0);
const float margin = 0.5;     // each row goes on below the water line, so that blurred reads never meet the next row

void main()
{
    float x = place.x, z = max(place.y, 0.2), time = sea.x;
    // The plane ends at the backdrop; stretch it so that its waves shrink towards a true horizon.
    float far = (z * end + above * above) / max(end - z, 0.05);
    vec2 at = vec2(x * far / z, far);
    vec2 flow = vec2(sea.w * time, 0.0);
    vec4 a = texture(_MainTex, at * vec2(0.085, 0.070) + flow * 0.085 + vec2(0.011, -0.017) * time);
    vec4 b = texture(_MainTex, at.yx * vec2(0.19, 0.23) + flow.yx * 0.2 + vec2(-0.023, 0.031) * time);
    vec2 slope = ((a.rg - 0.5) * 1.2 + (b.gr - 0.5) * 0.9) * sea.y;
    float height = (a.b - 0.5) + (b.b - 0.5) * 0.6;

    // What the mirror shows, shaken much more up and down than sideways.
    float calm = 1.0 / (1.0 + far * 0.02);
    // The water mirrors the picture like a folded sheet, so that the arches of a bridge close to circles.
    float depth = z * 0.866 + above * 0.5;                               // along the look, 30 degrees down
    vec2 still = vec2(x - eye.x, above * 0.866 - z * 0.5) * (12.392 / depth) + vec2(eye.x, 2.536);
    vec2 seen = still + slope * vec2(0.75, 0.5 + 1.9 * calm);
    seen.y = clamp(abs(seen.y), 0.0, card.y - 2.0 * margin);
    // Sun and moon must not lie in the water like plates: there the picture is read blurred, the sparks below do the rest.
    float plate = log2(sun.z * 40.0 + 1.0) * (1.0 - smoothstep(sun.z + 0.4, sun.z + 1.3, distance(still, sun.xy)));
    vec2 spot = vec2(1.0 - abs(mod(seen.x / card.x + 0.5, 2.0) - 1.0), (rows.x + 1.0 - (seen.y + margin) / card.y) / rows.z);
    vec3 mirror = textureLod(mirrors, spot, plate).rgb;
    if (_Blend > 0.0)
        mirror = mix(mirror, textureLod(mirrors, spot + vec2(0.0, (rows.y - rows.x) / rows.z), plate).rgb, _Blend);

    float steep = above / sqrt(above * above + far * far);
    float share = clamp(0.10 + 0.90 * pow(1.0 - steep, 3.2) + slope.y * 0.30, 0.04, 0.88);
    float light = clamp(0.40 + height * 1.5 * sea.y + slope.y * 0.5, 0.0, 1.0);
    vec3 body = mix(deep, shallow, 0.10 + light * 0.34 + sea.z * 0.40 * steep);
    body += (shallow * 0.5 + 0.12) * texture(_MainTex, at * 0.16 + slope * 0.12 + time * 0.006).a * steep * (0.16 + 0.42 * sea.z);
    vec3 colour = mix(body, mirror, share);

    // Sparks: each wave that points the mirror at the sun lights up.
    vec2 miss = (seen - sun.xy) / (sun.z * vec2(0.8, 1.4) + vec2(0.30, 0.75));
    float spark = sun.w / (1.0 + pow(dot(miss, miss), 2.0) * 2.2);
    colour += sunGlow * spark * smoothstep(0.02, 0.34, height + slope.y * 0.6) * 1.5;
    colour += sunGlow * spark * 0.16;
    colour = mix(colour, haze, smoothstep(11.2, 12.0, z) * 0.30);
    finalColor = vec4(colour, 1.0);
}
