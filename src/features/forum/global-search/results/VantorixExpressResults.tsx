import { useSelector } from 'react-redux';
import { divide, getDisplayPairCurrency, toLowerCase } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import type { RootState } from '@/core/store';
import { poolRate, usePoolStates } from '@/features/swap/quote';
import { translate } from '@/i18n';
import { ResultScreenName } from '../records';
import { selectP2PMatchedCoin } from '../slice';
import { CoinItemView } from './CoinItemView';
import { ResultsView } from './ResultsView';
import { useResultLink } from './useResultLink';

/** Coins that the exchange itself sells and buys, in one step. */
export const VantorixExpressResults = ({ matchedCoins }: { matchedCoins: string[] }) => (
  <ResultsView
    title={translate('menu_express')}
    note={translate('search_express_note')}
    matchedCoins={matchedCoins}
    CoinItem={ExpressCoin}
  />
);

/** A coin at the price for which the exchange sells it: the page behind the row begins with the same one. */
function ExpressCoin({ coin }: { coin: string }) {
  const money = useServerEnv('current_currency', '');
  usePoolStates(); // another price whenever they change
  const brings = poolRate({ sourceCoin: toLowerCase(money), destinationCoin: coin });
  const to = { type: 'root.vantorixExpress.home', payload: { currency: coin || 'usdt' } };
  return (
    <CoinItemView
      coin={coin}
      label={getDisplayPairCurrency(coin, money)}
      desCoin={money}
      price={brings && Number(divide(1, brings))}
      priceChange={useSelector((state: RootState) => selectP2PMatchedCoin(state, coin))?.oneDayChange}
      link={useResultLink(ResultScreenName.VANTORIX_EXPRESS_HOME_SCREEN, to)}
    />
  );
}
