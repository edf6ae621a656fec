import type { ViewStyle } from 'react-native';
import type { ColumnSpan } from './props';

const COLUMNS = 12;

/** Cut rather than rounded: three thirds may not add up to more than the row. */
const share = (columns: number): `${number}%` => `${Math.floor((columns / COLUMNS) * 1e6) / 1e4}%`;

export function spanStyle(span: ColumnSpan): ViewStyle {
  if (span === 'auto') return { flexShrink: 1, maxWidth: '100%' };
  if (span === true) return { flexGrow: 1, flexShrink: 1, flexBasis: 0 };
  return { width: share(span) };
}

export const offsetStyle = (columns: number): ViewStyle => ({ marginLeft: share(columns) });
