import { action } from '@/core/store/action';
import type { VisitedPage } from '@/platform/browserPageRecord';

/** The address bar shows this: the visit has begun, or the reader went back or forward. */
export const addressOpened = action<VisitedPage>('vantorix/Navigation/ADDRESS_OPENED');
/** The code of the next page is on its way, or has arrived. */
export const pageLoading = action<boolean>('vantorix/Navigation/PAGE_LOADING');
