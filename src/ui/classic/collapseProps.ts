/*
 * Describes the props of a collapsing box, all of them optional.
 */
import type { ReactNode } from 'react';

export interface CollapseProps {
  open?: boolean;
  /** In ms. */
  duration?: number;
  testID?: string;
  children?: ReactNode;
}
