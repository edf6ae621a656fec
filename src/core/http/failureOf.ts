import { reportError } from '@/core/analytics';
import { translate } from '@/i18n/translate';
import { ApiError } from './ApiError';

/**
 * Any failure as one that a screen can show. A bug, or an answer that makes no sense, is reported and looks like trouble
 * on our side: nobody waits for ever for what will not come.
 */
export function failureOf(error: unknown): ApiError {
  if (error instanceof ApiError) return error;
  reportError(error);
  return new ApiError(translate('other_internal_server_error'));
}
