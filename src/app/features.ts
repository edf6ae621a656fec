import { loginFeature } from '@/account/login/feature';
import { policyFeature } from '@/account/policy/feature';
import { marketingGameFeature } from '@/campaigns/marketing-game/feature';
import { biometricsFeature } from '@/core/biometrics/feature';
import { pushFeature } from '@/core/push/feature';
import type { Feature } from '@/core/store';
import { localBankFeature } from '@/p2p/offer-editor/local-bank';
import { depositMethodFeatures } from '@/p2p/offers/deposit-method/feature';
import { offersFeatures } from '@/p2p/offers/feature';
import { profileFeature } from '@/p2p/offers/profile/feature';
import { recentCoinAddressFeature } from '@/p2p/offers/recent-coin-address';
import { tradeFeature } from '@/p2p/trade-room/feature';
import { crossCountryFeatures } from '@/p2p/trading/cross-country/feature';
import { walletFeatures } from '@/wallet/feature';
import { coreFeatures } from './coreFeatures';

/** Every feature of the exchange. The phone app registers them all at the start. */
export const features: Feature[] = [
  ...coreFeatures,
  pushFeature,
  biometricsFeature,
  loginFeature,
  policyFeature,
  ...offersFeatures,
  ...depositMethodFeatures,
  profileFeature,
  recentCoinAddressFeature,
  tradeFeature,
  localBankFeature,
  ...crossCountryFeatures,
  ...walletFeatures,
  marketingGameFeature,
];
