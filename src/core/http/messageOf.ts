import { translate } from '@/i18n/translate';

/**
 * What the user reads of a failure: the server's own words where it has some. What JavaScript says about a fault in our
 * code, or about an answer that it cannot read, is for developers.
 */
export const messageOf = (error: unknown): string =>
  (!(error instanceof TypeError) && (error as { message?: string } | undefined)?.message) ||
  translate('other_internal_server_error');
