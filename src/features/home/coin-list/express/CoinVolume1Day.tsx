/*
 * Works out what a day's trade was worth and hands two formatted texts, coins and money, to
 * VolumeDisplayer, which draws both or nothing.
 */
import { formatUniAmount, multiply } from '@/core/amounts';
import type { Amount } from '@/core/market/records';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { VolumeDisplayer } from './VolumeDisplayer';

interface Props {
  coin: string;
  askPrice?: Amount;
  fiatCurrency: string;
  coinVolume?: Amount;
}

/** What was traded of a coin within a day, in money and in coins. */
export const CoinVolume1Day = withComponentMemo(({ coin, askPrice, fiatCurrency, coinVolume }: Props) => {
  // Both are compared with undefined, not tested for truth, so a volume of 0 still has a value. 2
  // coins at 25000 come to 50000.
  const value = coinVolume !== undefined && askPrice !== undefined ? multiply(coinVolume, askPrice) : undefined;
  return (
    <VolumeDisplayer
      coin={coin}
      volume={formatUniAmount(coinVolume, coin, { precision: 0, showEmptyString: true })}
      volumeInCurrentCurrency={formatUniAmount(value, fiatCurrency.toUpperCase(), {
        unitFormat: 'unit',
        precision: 0,
        showEmptyString: true,
      })}
    />
  );
}, 'CoinVolume1Day');
