import { noticeSuccess } from '@/core/toast';
import { isWeb } from '@/platform/target';
import { cacheFlashMessage } from './cache';
import type { CachedFlashMessage } from './records';

/**
 * Says on the page that opens next what was reached, as long as it holds. On phones it passes by: there a notice would be a
 * dialog that covers what it speaks of.
 */
export function tellOnNextPage(text: string, holds: CachedFlashMessage['holds']) {
  if (isWeb) cacheFlashMessage({ type: 'success', text, holds });
  else noticeSuccess(text);
}
