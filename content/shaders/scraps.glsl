// A test surface with level stripes: _QOffset is their colour and opacity, _Dist the height from one to the next.
uniform vec4 _QOffset;
uniform float _Dist; // 10

vec4 shade() {
    vec4 own = painted();
    float stripe = step(0.5, fract(way.y / max(_Dist, 0.01))) * _QOffset.a;
    return vec4(lit(mix(own.rgb, _QOffset.rgb, stripe), normalize(normal), -normalize(way)), 1.0);
}
