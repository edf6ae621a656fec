import { AccessibilityInfo } from 'react-native';
import { isIos } from './target';

/** Says something to people who use a screen reader. Only iOS needs to be told: elsewhere it reads alerts by itself. */
export const announce = (text: string) => {
  if (isIos) AccessibilityInfo.announceForAccessibility(text);
};
