import { logoutFeature } from '@/account/logout/feature';
import { analyticsFeature } from '@/core/analytics/feature';
import { appStateFeature } from '@/core/app-state/feature';
import { pageTitleSlice, rootSlice } from '@/core/env';
import { fileUploadFeature } from '@/core/file-upload/feature';
import { flashMessagesSlice } from '@/core/flash';
import { lastSelectedCoinSlice } from '@/core/last-coin';
import { marketFeature } from '@/core/market/feature';
import { burgerMenuSlice } from '@/core/menus/burgerMenu';
import { notificationsFeature } from '@/core/notifications/feature';
import { sessionFeature } from '@/core/session/feature';
import { socketFeature } from '@/core/socket/feature';
import type { Feature } from '@/core/store';
import { offerPreparatorFeature } from '@/p2p/trading/offer-preparator';
import { tradePreparatorFeature } from '@/p2p/trading/trade-preparator';
import { accountsFeature } from '@/wallet/dashboard/accounts/feature';

/** What every page of both faces leans on. */
export const coreFeatures: Feature[] = [
  { slices: [flashMessagesSlice, rootSlice, pageTitleSlice, lastSelectedCoinSlice, burgerMenuSlice] },
  appStateFeature,
  sessionFeature,
  logoutFeature,
  socketFeature,
  marketFeature,
  notificationsFeature,
  analyticsFeature,
  fileUploadFeature,
  accountsFeature,
  tradePreparatorFeature,
  offerPreparatorFeature,
];
