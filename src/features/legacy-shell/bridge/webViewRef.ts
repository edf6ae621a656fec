import type { WebPageHandle } from '@/platform/webPageRecord';

/** The web view that is there now; nothing before the first and between two. */
export const webViewRef: { current: WebPageHandle | null } = { current: null };
