import { translate } from '@/i18n';
import { ResultScreenName } from '../records';
import { P2PCoin } from './P2PCoin';
import { ResultsView } from './ResultsView';

/** Coins that people buy and sell from each other. */
export const P2PResults = ({ matchedCoins }: { matchedCoins: string[] }) => (
  <ResultsView title="P2P" note={translate('search_p2p_note')} matchedCoins={matchedCoins} CoinItem={MarketCoin} />
);

const MarketCoin = ({ coin }: { coin: string }) => (
  <P2PCoin
    coin={coin}
    screen={ResultScreenName.P2P_LANDING_SCREEN}
    to={{ type: 'root.landing', payload: { mode: coin || 'btc' } }}
  />
);
