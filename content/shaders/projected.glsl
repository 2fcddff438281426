// A projected shadow: darkens a surface wherever the light's camera has drawn something into its texture.
uniform mat4 ShadowMatrix;
uniform sampler2D _ShadowTex;
vec4 shade() {
    vec4 seen = ShadowMatrix * vec4(way, 1.0);
    vec2 place = seen.xy / seen.w;
    float inside = step(max(abs(place.x), abs(place.y)), 1.0) * step(0.0, seen.w);
    float alpha = 0.45 * inside * texture(_ShadowTex, place * 0.5 + 0.5).a;
    return vec4(vec3(0.05, 0.05, 0.16) * alpha, alpha);
}
