import type { View } from 'react-native';

/** On a phone the screen reader stays where it was by itself. */
export const takeLostFocus = (_place: View | null) => {};
