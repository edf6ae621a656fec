import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { usePageLink } from '@/core/location/pageLink';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { later } from '@/ui/shared/later';
import { columns } from './columns';
import { LandingRow } from './LandingRow';
import { useAskPriceCoinPair } from './prices';
import type { CoinPriceRow } from './records';
import { selectSelectedFiat } from './slice';
import { swapTo } from './swapTo';

const ExpressRow = later(async () => (await import('./express/ExpressRow')).ExpressRow, <View style={columns.line} />);

interface Props extends CoinPriceRow {
  /** Chooses the coin. Without it a press leads to the swap. */
  onClick?(coin: string): void;
  /** As the home page draws it, not as a picker of coins does. */
  forLandingPage?: boolean;
}

/** One coin of a price list. */
export const CoinListItem = withComponentMemo((props: Props) => {
  const { coin, coinPair, priceChange, coinVolume, onClick, forLandingPage } = props;
  const fiatCurrency = useSelector(selectSelectedFiat);
  const askPrice = useAskPriceCoinPair(coinPair, fiatCurrency.toUpperCase());
  const { href, onPress } = usePageLink(swapTo(coin, fiatCurrency), () =>
    sendEventLog('Landing coin list: select coin', { coin }),
  );
  const press = onClick ? { onPress: () => onClick(coin) } : { href, onPress };
  const row = { coin, askPrice, fiatCurrency, priceChange, ...press };
  if (forLandingPage) return <LandingRow {...row} />;
  return <ExpressRow {...row} coinVolume={coinVolume} />;
}, 'CoinListItem');
