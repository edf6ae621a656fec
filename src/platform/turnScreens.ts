import { I18nManager } from 'react-native';
import { directionOf } from './directionOf';
import { appAsyncStorage } from './storage';
import { restartApp } from './updates';

const TURNED_FOR = 'turned-for';

/**
 * Phones mirror an app as a whole, from its next start on: it starts anew when a language is chosen that is read the other
 * way. Only once for each choice, so that a phone that will not be turned still opens.
 */
export async function turnScreens(language: string) {
  const isWanted = directionOf(language) === 'rtl';
  if (I18nManager.isRTL === isWanted || (await appAsyncStorage.getItem(TURNED_FOR)) === language) return;
  await appAsyncStorage.setItem(TURNED_FOR, language);
  I18nManager.allowRTL(isWanted);
  I18nManager.forceRTL(isWanted);
  await restartApp();
}
