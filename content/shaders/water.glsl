// Open water.
uniform vec4 _WaveOffset;

void main() {
    result = water(paint.rgb, _WaveOffset.xy);
}
