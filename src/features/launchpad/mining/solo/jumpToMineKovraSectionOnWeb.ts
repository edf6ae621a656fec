import { isMobileApp } from '@/platform/target';
import { scrollToId } from '@/ui/base/scrollToId';

export const GUIDES_ID = 'how-to-mine-kovra';

/** The dialog that was open holds the page still until it is gone. */
export function jumpToMineKovraSectionOnWeb() {
  if (!isMobileApp) setTimeout(() => scrollToId(GUIDES_ID), 1);
}
