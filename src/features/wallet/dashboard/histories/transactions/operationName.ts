import { TRANSLATIONS, translate } from '@/i18n';

/** What a change of a balance came from. The exchange may do more than this version of the app knows. */
export const operationName = (details_key: string) =>
  Object.hasOwn(TRANSLATIONS, details_key)
    ? translate(details_key)
    : translate(details_key.replace(/^transaction_|_operation$/g, ''), {}, TRANSLATIONS, true);
