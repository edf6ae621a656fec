import type { ReactNode } from 'react';

export interface ScreenLayerProps {
  /** On its way out: still drawn, but what lies below has the screen again. */
  leaves?: boolean;
  /** Somebody pressed Escape or the back button. */
  onBack?: () => void;
  children?: ReactNode;
}
