import colorNumber from './colorNumber';

type Channels = [red: number, green: number, blue: number, opacity: number];

/**
 * What the navigation asks of a color when it draws headers, tabs and buttons. The package it asks knows fifteen color
 * spaces; a screen has one.
 */
export default function color(text: string) {
  const number = colorNumber(text);
  if (number === null) throw new Error(`This is no color: ${text}`);
  return new Color([number >>> 24, (number >> 16) & 255, (number >> 8) & 255, (number & 255) / 255]);
}

class Color {
  constructor(readonly channels: Channels) {}

  rgb = () => this;
  isLight = () => !this.isDark();
  isDark() {
    const [red, green, blue] = this.channels;
    return red * 0.2126 + green * 0.7152 + blue * 0.0722 < 128;
  }

  alpha(): number;
  alpha(opacity: number): Color;
  alpha(opacity?: number) {
    const [red, green, blue, own] = this.channels;
    return opacity === undefined ? own : new Color([red, green, blue, opacity]);
  }
  fade = (ratio: number) => this.alpha(this.alpha() * (1 - ratio));

  /** Less light of the same hue. Colors are strongest at half the light, and reach as far from grey as light allows. */
  darken(ratio: number) {
    const [red, green, blue, opacity] = this.channels;
    const light = (Math.max(red, green, blue) + Math.min(red, green, blue)) / 2;
    const left = light * (1 - ratio);
    const reach = (value: number) => Math.min(value, 255 - value);
    const strength = reach(light) && reach(left) / reach(light);
    const [r, g, b] = [red, green, blue].map(value => left + (value - light) * strength) as [number, number, number];
    return new Color([r, g, b, opacity]);
  }

  mix({ channels: others }: Color, share = 0.5) {
    const between = this.channels.map((value, at) => value * (1 - share) + (others[at] ?? 0) * share);
    return new Color(between as Channels);
  }

  hex() {
    const digits = this.channels.slice(0, 3).map(value => Math.round(value).toString(16).padStart(2, '0'));
    return `#${digits.join('')}`;
  }
  string() {
    const [red, green, blue, opacity] = this.channels;
    return `rgba(${[red, green, blue].map(Math.round)}, ${opacity})`;
  }
}
