import { TRANSLATIONS, translate } from '@/i18n/translate';

/** What people call a field. A server can ask for one that no table knows: its key is shown as words. */
export const fieldLabel = (field: string) => translate(field, {}, TRANSLATIONS, true);
