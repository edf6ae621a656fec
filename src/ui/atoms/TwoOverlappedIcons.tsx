/*
 * Builds `TwoOverlappedIcons` through `placeholder`; both icons are required, their size and units
 * are not.
 */
import { placeholder } from '../pending';

export interface TwoOverlappedIconsProps {
  /** Coin codes. */
  leftIcon: string;
  rightIcon: string;
  iconSize?: number;
  withUnits?: boolean;
}

export const TwoOverlappedIcons = placeholder<TwoOverlappedIconsProps>('atoms/TwoOverlappedIcons');
