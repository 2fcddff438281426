// A thing at the horizon: the haze that would hide it leaves a shape, which fades out towards the ground.
#pragma per_vertex
uniform float _Haze; // 0.45
uniform float _Shine;   // 0 is lit by the sun alone, 1 shows its own colours
vec4 shade() {
    vec4 own = painted();
    vec3 direction = normalize(way);
    float haze = mix(1.0, _Haze, smoothstep(-0.02, 0.06, direction.y));
    vec3 colour = mix(lit(own.rgb, normalize(normal), -direction), own.rgb, _Shine);
    return vec4(mix(colour, sky(direction), haze), 1.0);
}
