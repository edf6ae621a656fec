import { isFiatToken } from '@/core/amounts';
import type { Amount } from '@/core/market/records';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { useGeneration } from '../../offer-row/generation';
import { useMarket } from '../useMarket';
import { ClassicCoinRate, CoinRateV2, CoinRateV2Point1 } from './CoinRateView';

export interface CoinRateProps {
  rate?: Amount;
  coinCurrency: string;
  /** The money of the rate. */
  currency: string;
  /** What sellers ask: the price to buy at. */
  isAsk: boolean;
  forceV2?: boolean;
  fullHeight?: boolean;
  /** Opens that side of the market when absent. */
  onPress?(): void;
}

/** One price of the market, and the way to trade at it. */
export function CoinRate({ rate, coinCurrency, currency, isAsk, forceV2, fullHeight, onPress }: CoinRateProps) {
  const { setSide } = useMarket();
  const generation = useGeneration();
  const blacklisted = useCurrentUser()?.is_in_blacklist;
  const side = isAsk ? 'buy' : 'sell';
  const view = {
    rate,
    currency,
    prefix: isAsk ? 'ask' : 'bid',
    isInFiatTokenMode: isFiatToken(coinCurrency),
    colorSuffix: isAsk ? 'green500' : 'red500',
    btnText: translate(side),
    onButtonClick: onPress ?? (() => setSide(side)),
    blacklisted,
    fullHeight,
  } as const;
  if (generation === 'v2.1') return <CoinRateV2Point1 {...view} />;
  return generation === 'classic' && !forceV2 ? <ClassicCoinRate {...view} /> : <CoinRateV2 {...view} />;
}
