// Water that is run on. Its picture spans the road once: lines of foam part the three lanes, and the shallows at the banks are pale.
uniform vec4 _WaveOffset;

vec4 shade() {
    float aside = abs(fract(uv.x) - 0.5) * 48.0 + 0.22 * sin(uv.y * 31.4);
    float foam = smoothstep(0.75, 0.35, abs(aside - 7.5)) * 0.85 + smoothstep(18.5, 22.5, aside) * 0.7;
    return water(mix(paint.rgb, vec3(0.94, 0.99, 1.0), foam), _WaveOffset.xy);
}
