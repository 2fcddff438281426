// The soft dark spot below a thing.
void main() {
    vec2 aside = uv * 2.0 - 1.0;
    float spot = exp(-dot(aside, aside) * 2.4) - 0.0907;
    float alpha = paint.a * max(spot, 0.0) * (1.0 - hidden(length(way), normalize(way)));
    result = vec4(paint.rgb * alpha, alpha);
}
