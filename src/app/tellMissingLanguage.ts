import { getAsyncStorageItem, saveItem } from '@/core/storage';
import { noticeWarning } from '@/core/toast';
import { getCurrentDeviceLanguage, switchableLocales, translate } from '@/i18n';

const TOLD = 'told-missing-language';

/** Whoever set their device to a language that we have no words for gets English, and hears why: once. */
export async function tellMissingLanguage() {
  const language = getCurrentDeviceLanguage();
  if (switchableLocales().includes(language)) return;
  const [chosen, told] = await Promise.all(['locale-code', TOLD].map(getAsyncStorageItem));
  if (chosen || told === language) return;
  noticeWarning(translate('language_missing'), { autoClose: 10_000 });
  await saveItem(TOLD, language);
}
