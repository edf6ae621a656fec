import { accountsFeature } from '@/core/accounts/feature';
import { appStateFeature } from '@/core/app-state/feature';
import { permissionsFeature } from '@/core/app-state/permissionsFeature';
import '@/core/env/deadDomain';
import { fileUploadFeature } from '@/core/file-upload/feature';
import { marketFeature } from '@/core/market/feature';
import type { Feature } from '@/core/store';
import { offerToolboxFeature } from '@/features/p2p/offers/offer-toolbox/feature';
import { offerPreparatorFeature } from '@/features/p2p/offers/prepared-offer';
import { tradePreparatorFeature } from '@/features/p2p/offers/prepared-trade';
import '@/navigation/website/PageTitle';
import '@/platform/listKeys';
import '@/platform/restingPage';
import { referralProgramFeature } from '@/features/rewards/referral-program/feature';
import '@/ui/base/glyph/joinEverydayIcons';
import '@/ui/base/answers';
import { firstFeatures } from './firstFeatures';
import { userFeatures } from './userFeatures';

/** What every page of both faces leans on. */
export const coreFeatures: Feature[] = [
  ...firstFeatures,
  ...userFeatures,
  appStateFeature,
  permissionsFeature,
  fileUploadFeature,
  marketFeature,
  accountsFeature,
  tradePreparatorFeature,
  offerPreparatorFeature,
  offerToolboxFeature,
  referralProgramFeature,
];
