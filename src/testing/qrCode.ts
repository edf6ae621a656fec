import { screen } from '@testing-library/react-native';
import readCode from 'jsqr';

/** What a scanner reads from the QR code that is on the screen. */
export function scannedCode() {
  const { d } = screen.UNSAFE_getByProps({ fill: '#000000' }).props as { d: string };
  const { data, size } = paint(d);
  return readCode(data, size, size)?.data;
}

/** Paints the shape's rows as a camera would see them, four points a cell. */
function paint(shape: string) {
  const rows = [...shape.matchAll(/M(\d+) (\d+)h(\d+)/g)].map(
    row => row.slice(1).map(Number) as [number, number, number],
  );
  const scale = 4;
  const size = (Math.max(...rows.map(([x, , length]) => x + length)) + 2) * scale;
  const data = new Uint8ClampedArray(size * size * 4).fill(255);
  for (const [x, y, length] of rows)
    for (let down = y * scale; down < (y + 1) * scale; down++)
      for (let right = x * scale; right < (x + length) * scale; right++)
        data.fill(0, (down * size + right) * 4, (down * size + right) * 4 + 3);
  return { data, size };
}
