import type { ViewProps } from 'react-native';

/** The role of a list to choose from; the toolkit passes it on, but its types don't know it. */
export const LISTBOX = 'listbox' as ViewProps['role'];
