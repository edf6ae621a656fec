import { exists as isInPhoneShell } from '@/core/shell-bridge/presence';
import { offerPages } from '@/navigation/router/pageList';
import { openFirstPage } from '@/navigation/website/openFirstPage';
import { WebsiteRoot } from '@/navigation/website/WebsiteRoot';
import { coreFeatures } from '../coreFeatures';
import { pages } from '../pages';
import type { Face } from './record';

offerPages(pages);

export const face: Face = {
  Root: WebsiteRoot,
  features: coreFeatures,
  async open(store) {
    if (isInPhoneShell()) await (await import('../phoneShell')).joinPhoneShell(store);
    await openFirstPage(store);
  },
};
