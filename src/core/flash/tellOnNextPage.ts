import { noticeSuccess } from '@/core/toast';
import { isWeb } from '@/platform/target';
import { cacheFlashMessage } from './cache';
import type { CachedFlashMessage } from './records';

/**
 * Says on the page that opens next what was reached. Under its id that page takes it away once it is no longer so, see
 * `useNoticeUntil`. On phones it passes by: there a notice would be a dialog that covers what it speaks of.
 */
export function tellOnNextPage(id: string, text: CachedFlashMessage['text'] & string) {
  if (isWeb) cacheFlashMessage({ id, type: 'success', text });
  else noticeSuccess(text);
}
