/*
 * Hands text to Expo's clipboard module; a failure there reaches the caller.
 */
import * as Clipboard from 'expo-clipboard';

export const copyToClipboard = async (text: string): Promise<void> => {
  await Clipboard.setStringAsync(text);
};
