import { analyticsFeature } from '@/core/analytics/feature';
import { pageTitleSlice, rootSlice } from '@/core/env';
import { flashFeature } from '@/core/flash/feature';
import { lastSelectedCoinSlice } from '@/core/last-coin';
import { ratesFeature } from '@/core/market/ratesFeature';
import { navbarSlice } from '@/core/notifications/slice';
import { visitorFeature } from '@/core/session/visitorFeature';
import type { Feature } from '@/core/store';
import { burgerMenuSlice } from '@/navigation/menus/burgerMenu';

/** What the first screen cannot do without, on both faces. A browser waits for the code of each. */
export const firstFeatures: Feature[] = [
  { slices: [rootSlice, pageTitleSlice, lastSelectedCoinSlice, burgerMenuSlice, navbarSlice] },
  flashFeature,
  visitorFeature,
  ratesFeature,
  analyticsFeature,
];
