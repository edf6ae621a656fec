import { translate } from '@/i18n';
import { P2PCoin } from './P2PCoin';
import { ResultsView } from './ResultsView';

/** Coins that people buy and sell from each other. */
export const P2PResults = ({ matchedCoins }: { matchedCoins: string[] }) => (
  <ResultsView title="P2P" note={translate('search_p2p_note')} matchedCoins={matchedCoins} CoinItem={P2PCoin} />
);
