import { translate } from '@/i18n/translate';

/** What the user is told of an error: the server's own words where it has some. */
export const messageOf = (error: unknown): string =>
  (error as { message?: string } | undefined)?.message || translate('other_something_went_wrong');
