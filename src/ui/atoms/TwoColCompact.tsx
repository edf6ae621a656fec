/*
 * Builds `TwoColCompact` through `placeholder`; either column may be left out.
 */
import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface TwoColCompactProps {
  leftCol?: ReactNode;
  rightCol?: ReactNode;
}

export const TwoColCompact = placeholder<TwoColCompactProps>('atoms/TwoColCompact');
