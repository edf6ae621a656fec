import { accountsFeature } from '@/core/accounts/feature';
import { marketFeature } from '@/core/market/feature';
import type { Feature } from '@/core/store';
import { depositMethodFeatures } from '@/features/wallet/fiat/deposit-method/feature';
import { quickOrdersFeature } from '../../offers/best-offers/orders/feature';
import { tradePreparatorFeature } from '../../offers/prepared-trade';

/** Also what every page but the market's has from the start: there the quick trade may be the first to need it. */
export const quickTradeScreenFeatures: Feature[] = [
  accountsFeature,
  marketFeature,
  tradePreparatorFeature,
  quickOrdersFeature,
  ...depositMethodFeatures,
];
