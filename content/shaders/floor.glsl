// The floor of the room. Its texture coordinates are its own x and z. The sun falls through the round window, and a spot can be turned on.
uniform float _LightAngle;  // 0 is no spot, more the degrees of its cone

vec4 shade() {
    vec3 colour = lit(paint.rgb, normalize(normal), -normalize(way));
    colour *= mix(vec3(1.0), vec3(0.8, 0.7, 0.68), smoothstep(4.0, 16.0, uv.y) + 0.7 * smoothstep(-8.0, -30.0, uv.y));

    vec2 pane = uv - vec2(9.5, -1.0);
    pane = vec2(pane.x + 0.35 * pane.y, pane.y * 0.8);
    float sunlight = smoothstep(4.6, 4.0, length(pane)) * smoothstep(0.1, 0.4, min(abs(pane.x), abs(pane.y)));
    colour += vec3(0.12, 0.12, 0.07) * sunlight;

    float radius = 15.0 * tan(radians(_LightAngle) / 2.0);
    float spot = smoothstep(radius, radius - 1.2, length(uv));
    colour = mix(colour, mix(colour * vec3(0.92, 0.88, 0.9), colour + vec3(0.1, 0.09, 0.03), spot), step(0.1, _LightAngle));
    return vec4(colour, 1.0);
}
