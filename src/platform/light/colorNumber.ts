/** Nearly every color is one of these or written as "#…". */
const common: Record<string, number> = { transparent: 0, black: 0xff, white: 0xffffffff };

/**
 * A color as the number 0xRRGGBBAA, or null for what is none. The toolkit carries a table of all names and a grammar of all
 * notations; a browser knows them by itself, and tells them when asked to paint with them.
 */
export default function colorNumber(color: unknown): number | null {
  if (typeof color === 'number') return color >>> 0 === color ? color : null;
  if (typeof color !== 'string') return null;
  return common[color] ?? fromHex(color) ?? fromBrowser(color);
}

function fromHex(color: string) {
  const digits = /^#([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})$/i.exec(color)?.[1];
  if (!digits) return null;
  const long = digits.length < 5 ? digits.replace(/./g, '$&$&') : digits;
  return Number.parseInt(long.padEnd(8, 'f'), 16);
}

let painter: CanvasRenderingContext2D | null | undefined;

function fromBrowser(color: string) {
  painter ??= document.createElement('canvas').getContext('2d');
  if (!painter) return null;
  painter.fillStyle = '#01020304';
  const before = painter.fillStyle;
  painter.fillStyle = color; // stays as it was when this is no color
  if (painter.fillStyle === before) return null;
  const [red = 0, green = 0, blue = 0, opacity = 1] = painter.fillStyle.match(/[\d.]+/g)?.map(Number) ?? [];
  return fromHex(painter.fillStyle) ?? ((red << 24) | (green << 16) | (blue << 8) | Math.round(opacity * 255)) >>> 0;
}
