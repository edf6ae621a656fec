import { reportError } from '@/core/analytics';
import { translate } from '@/i18n/translate';
import { ApiError } from './ApiError';

/**
 * Any failure as one that a screen can show: its message is for the user, the server's own words where it has some. A
 * bug, or an answer that makes no sense, is reported and looks like trouble on our side: nobody waits for ever for what
 * will not come.
 */
export function failureOf(error: unknown, otherwise = 'other_internal_server_error'): ApiError {
  if (!(error instanceof ApiError)) {
    reportError(error);
    return new ApiError(translate(otherwise));
  }
  error.message ||= error.error_message || translate(otherwise);
  return error;
}
