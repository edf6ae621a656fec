import { create } from 'qrcode';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Drawing } from '@/platform/Drawing';
import type { Shape } from '@/platform/drawingRecord';
import { COLORS_PALETTE } from '@/ui/base/palette';

/** Scanners need this many blank cells around the code to find its edge. */
const QUIET_CELLS = 2;

/** The dark cells of the code as one shape, row by row, so that a phone draws one thing and not a thousand. */
function drawCode(text: string): { shapes: Shape[]; cells: number } {
  const { size, data } = create(text, { errorCorrectionLevel: 'M' }).modules;
  let lines = '';
  for (let row = 0; row < size; row++) {
    for (let start = 0; start < size; start++) {
      if (!data[row * size + start]) continue;
      let end = start;
      while (end < size && data[row * size + end]) end++;
      lines += `M${start + QUIET_CELLS} ${row + QUIET_CELLS}h${end - start}v1h${start - end}z`;
      start = end;
    }
  }
  return {
    shapes: [['path', { d: lines, fill: '#000000', stroke: 'none', shapeRendering: 'crispEdges' }]],
    cells: size + 2 * QUIET_CELLS,
  };
}

interface ZorvQRProps {
  text: string;
  /** Finds the drawn code again, for example to take a picture of it. */
  id?: string;
  testID?: string;
  /** 150 points instead of 250. */
  sm?: boolean;
  hasBorder?: boolean;
  center?: boolean;
}

/** A QR code: a deposit address or a link for another phone to read. */
export function ZorvQR({ text, id, testID, sm = false, hasBorder = false, center = false }: ZorvQRProps) {
  const { shapes, cells } = useMemo(() => drawCode(text), [text]);
  const size = sm ? 150 : 250;
  return (
    <View testID={testID} style={center ? styles.center : styles.start}>
      <View id={id} role="img" aria-label={translate('qr_code')} style={[styles.code, hasBorder && styles.border]}>
        <Drawing shapes={shapes} field={{ width: cells, height: cells }} width={size} height={size} color="#000000" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  start: { alignItems: 'flex-start' },
  center: { alignItems: 'center' },
  // White also where the page is dark: some scanners read no light code on a dark ground.
  code: { backgroundColor: '#FFFFFF' },
  border: { borderWidth: 1, borderStyle: 'solid', borderColor: COLORS_PALETTE['gray-20'] },
});
