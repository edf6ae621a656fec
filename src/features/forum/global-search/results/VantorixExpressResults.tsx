import { translate } from '@/i18n';
import { ResultScreenName } from '../records';
import { P2PCoin } from './P2PCoin';
import { ResultsView } from './ResultsView';

/** Coins that the exchange itself sells and buys, in one step. */
export const VantorixExpressResults = ({ matchedCoins }: { matchedCoins: string[] }) => (
  <ResultsView
    title={translate('menu_express')}
    note={translate('search_express_note')}
    matchedCoins={matchedCoins}
    CoinItem={ExpressCoin}
  />
);

const ExpressCoin = ({ coin }: { coin: string }) => (
  <P2PCoin
    coin={coin}
    screen={ResultScreenName.VANTORIX_EXPRESS_HOME_SCREEN}
    to={{ type: 'root.vantorixExpress.home', payload: { currency: coin || 'usdt' } }}
  />
);
