import { biometricsFeature } from '@/core/biometrics/feature';
import { pushFeature } from '@/core/push/feature';
import type { Feature } from '@/core/store';
import { offerDetailsFeature } from '@/p2p/offers/offer-details';
import { offerPriceFeature } from '@/p2p/offers/offer-price';
import { offersListFeature } from '@/p2p/offers/offers-list';
import { coreFeatures } from './coreFeatures';

/** Every feature of the exchange. The phone app registers them all at the start. */
export const features: Feature[] = [
  ...coreFeatures,
  pushFeature,
  biometricsFeature,
  offerPriceFeature,
  offersListFeature,
  offerDetailsFeature,
];
