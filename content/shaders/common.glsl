// What every shader knows: the surface, the light, and the haze into which all fades.
// A shader defines "vec4 shade()", the premultiplied colour of a point. It runs for every pixel; after "#pragma per_vertex" it runs for
// every vertex of a finely divided mesh without a picture, which costs less where triangles are smaller than pixels.
VARYING vec3 way;            // from the eye to the surface
VARYING vec3 normal;
VARYING vec4 paint;          // the colours of mesh, thing and material together
VARYING vec2 uv;             // the place in the picture, from its upper left corner
#ifdef PICTURE
uniform sampler2D picture;
#endif

uniform vec3 sun;       // the way to it
uniform vec3 sunColour;
uniform vec3 skyLight;
uniform vec3 zenith;
uniform vec3 haze;
uniform vec3 fog;       // where it starts, where it hides all, whether there is any

// The colour of the surface before light falls on it.
vec4 painted() {
#ifdef PICTURE
    vec4 spot = texture(picture, uv);
    // Pictures come with their colours multiplied by alpha.
    return paint * vec4(spot.rgb / max(spot.a, 0.004), spot.a);
#else
    return paint;
#endif
}

// The sky in a direction: haze at the horizon, clear above.
vec3 sky(vec3 direction) {
    return mix(haze, zenith, smoothstep(0.0, 0.55, direction.y));
}

// Warm wrapped sunlight from one side, cool sky light from above, and a rim of sky.
// The tone curve scales all three channels alike, so bright colours keep their saturation.
vec3 lit(vec3 colour, vec3 n, vec3 toEye) {
    vec3 c = colour * colour * (skyLight * (0.50 + 0.10 * n.y) + sunColour * smoothstep(-0.2, 0.9, dot(n, sun)) * 0.92);
    float rim = 1.0 - max(dot(n, toEye), 0.0);
    c += skyLight * (rim * rim * rim * 0.22 * (1.0 - abs(n.y)));
    c = sqrt(min(c * (1.2 / (1.0 + 0.3 * max(c.r, max(c.g, c.b)))), 1.0));
    return clamp(mix(vec3(dot(c, vec3(0.3, 0.55, 0.15))), c, 1.08), 0.0, 1.0);
}

// How much of a thing the haze hides. It lies low: clouds stay clear until shortly before its end.
float hidden(float distance, vec3 direction) {
    float start = mix(fog.x, fog.y * 0.8, smoothstep(0.08, 0.3, direction.y));
    float share = clamp((distance - start) / (fog.y - start), 0.0, 1.0) * fog.z;
    return share * share * (3.0 - 2.0 * share);
}

// Water of a colour: two nets of light slide over each other above a clear depth, and a grazing view reflects the sky.
vec4 water(vec3 depth, vec2 waves) {
    float distance = length(way);
    vec3 direction = way / distance;
    vec3 n = normalize(normal);
    float light = 0.0;
#ifdef PICTURE
    float one = texture(picture, uv + waves).r;
    float other = texture(picture, uv.yx * 1.3 - waves).r;
    light = 0.16 * (one + other) + 0.9 * one * other;
#endif
    vec3 colour = lit(mix(depth, vec3(1.0), min(light, 1.0)), n, -direction);
    float mirror = pow(1.0 - max(dot(n, -direction), 0.0), 4.0);
    colour = mix(colour, sky(reflect(direction, n)), mirror * 0.5);
    return vec4(mix(colour, sky(direction), hidden(distance, direction)), 1.0);
}
