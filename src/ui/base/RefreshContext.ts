import { createContext, type ReactElement } from 'react';
import type { RefreshControlProps } from 'react-native';

/** What lets a phone's page be pulled down, for pages that scroll by themselves: their scroll view takes it. */
export const RefreshContext = createContext<ReactElement<RefreshControlProps> | undefined>(undefined);
