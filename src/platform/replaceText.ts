import type { TextInput } from 'react-native';

/** Phones have no key that takes back what a button wrote: whoever asked puts the text there in the usual way. */
export const replaceText = (_field: TextInput | null, _text: string, _selection: { start: number; end: number }) =>
  false;
