import type { ViewStyle } from 'react-native';

interface Size {
  width: number;
  height: number;
}
export interface Area extends Size {
  x: number;
  y: number;
}

const GAP = 4;
const EDGE = 8;

/** Where a panel stands that belongs to an area of the screen: below it if there is room, else above; never outside. */
export function placePanel(area: Area, panel: Size, screen: Size, align: 'left' | 'right'): ViewStyle {
  const below = screen.height - area.y - area.height - GAP - EDGE;
  const above = area.y - GAP - EDGE;
  const isBelow = panel.height <= below || below >= above;
  const width = Math.max(panel.width, area.width);
  const wished = align === 'left' ? area.x : area.x + area.width - width;
  return {
    left: Math.max(EDGE, Math.min(wished, screen.width - width - EDGE)),
    minWidth: area.width,
    maxWidth: screen.width - 2 * EDGE,
    maxHeight: Math.max(isBelow ? below : above, 0),
    ...(isBelow ? { top: area.y + area.height + GAP } : { bottom: screen.height - area.y + GAP }),
  };
}
