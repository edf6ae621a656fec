import { TRANSLATIONS, translate } from '@/i18n';

/** How and where one works, named by the server. A name without a text of ours is read as words. */
export const termOf = (name: string) => translate(name, {}, TRANSLATIONS, true);
