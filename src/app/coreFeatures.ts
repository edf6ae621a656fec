import { accountsFeature } from '@/core/accounts/feature';
import { fileUploadFeature } from '@/core/file-upload/feature';
import { marketFeature } from '@/core/market/feature';
import type { Feature } from '@/core/store';
import { offerPreparatorFeature } from '@/p2p/trading/offer-preparator';
import { tradePreparatorFeature } from '@/p2p/trading/trade-preparator';
import { firstFeatures } from './firstFeatures';

/** What every page of both faces leans on. */
export const coreFeatures: Feature[] = [
  ...firstFeatures,
  fileUploadFeature,
  marketFeature,
  accountsFeature,
  tradePreparatorFeature,
  offerPreparatorFeature,
];
