import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface ThemeProviderProps {
  children?: ReactNode;
}

export const ThemeProvider = placeholder<ThemeProviderProps>('kit/ThemeProvider');
