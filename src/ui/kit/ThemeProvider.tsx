import type { ReactNode } from 'react';
import { ConfigProvider } from './config/ConfigProvider';

export interface ThemeProviderProps {
  children?: ReactNode;
}

/** Gives a part of a page the kit's own look again, whatever stands around it. */
export const ThemeProvider = ({ children }: ThemeProviderProps) => <ConfigProvider>{children}</ConfigProvider>;
