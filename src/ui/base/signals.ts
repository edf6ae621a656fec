import type { PaletteColor } from './palette';
import type { AlertVariant } from './props';

/** How a notice of each kind looks. Its icon says the same as its colour, for those who don't see the colour. */
export const SIGNALS: Record<AlertVariant, { color: PaletteColor; background: PaletteColor; icon: string }> = {
  success: { color: 'green600', background: 'green50', icon: 'ok-circled' },
  info: { color: 'violet700', background: 'violet40', icon: 'info' },
  warning: { color: 'yellow500', background: 'yellow50', icon: 'warning' },
  danger: { color: 'red500', background: 'red50', icon: 'warning' },
};
