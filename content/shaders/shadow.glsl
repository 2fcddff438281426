// The soft dark spot below a thing.
vec4 shade() {
    vec2 aside = uv * 2.0 - 1.0;
    float spot = exp(-dot(aside, aside) * 2.4) - 0.0907;
    float alpha = paint.a * max(spot, 0.0) * (1.0 - hidden(length(way), normalize(way)));
    return vec4(paint.rgb * alpha, alpha);
}
