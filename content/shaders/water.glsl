// Open water.
uniform vec4 _WaveOffset;

vec4 shade() {
    return water(paint.rgb, _WaveOffset.xy);
}
