/*
 * Declares the props of `Help` and creates it through `placeholder`.
 */
import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface HelpProps {
  help?: ReactNode;
  showHelpIcon?: boolean;
}

export const Help = placeholder<HelpProps>('components/Help');
