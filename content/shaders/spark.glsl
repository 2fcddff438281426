// A speck of light, dust or water: a soft ball, or a picture.
uniform float _Glow;    // 0 covers what is behind, 1 adds its light to it
vec4 shade() {
#ifdef PICTURE
    vec4 own = painted();
#else
    vec2 aside = uv * 2.0 - 1.0;
    vec4 own = vec4(paint.rgb, paint.a * smoothstep(1.0, 0.35, length(aside)));
#endif
    own.a *= 1.0 - hidden(length(way), normalize(way));
    return vec4(own.rgb * own.a, own.a * (1.0 - _Glow));
}
