import { useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { checkAmmSwapAvailableForCoins } from '@/features/swap/quote/engines';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { useForumResults } from '../posts/useForumResults';
import {
  selectGlobalSearchString,
  selectP2PSearchInProgress,
  selectP2PSearchResults,
  selectSwapSearchInProgress,
  selectSwapSearchResults,
} from '../slice';
import { ForumResults } from './ForumResults';
import { P2PResults } from './P2PResults';
import { SwapResults } from './SwapResults';
import { VantorixExpressResults } from './VantorixExpressResults';

/** What was found, by what can be done with it. Where nothing was found, nothing stands. */
export function SearchResultSections() {
  const text = useSelector(selectGlobalSearchString);
  const p2pCoins = useSelector(selectP2PSearchResults);
  const swaps = useSelector(selectSwapSearchResults);
  const expressCoins = useExpressCoins(p2pCoins);
  const { posts, loading, error } = useForumResults();
  const isP2PComing = useSelector(selectP2PSearchInProgress);
  const areSwapsComing = useSelector(selectSwapSearchInProgress);
  const hasPosts = posts.length > 0 || loading || error;
  if (!hasPosts && !isP2PComing && !areSwapsComing && p2pCoins.length + swaps.length === 0)
    return (
      <EmptyBox testID="nothing-found" title={translate('search_found_nothing', { text: shorten(text.trim()) })} />
    );
  return (
    <>
      {p2pCoins.length > 0 && <P2PResults matchedCoins={p2pCoins} />}
      {swaps.length > 0 && <SwapResults matchedCoins={swaps} />}
      {expressCoins.length > 0 && <VantorixExpressResults matchedCoins={expressCoins} />}
      {hasPosts && <ForumResults />}
    </>
  );
}

/** Somebody may have put a whole page into the field. */
const shorten = (text: string) => (text.length > 60 ? `${text.slice(0, 60)}…` : text);

/** Where buying in one step is open: the coins that can be had for the country's money. */
function useExpressCoins(coins: string[]) {
  const money = useServerEnv('current_currency', '');
  if (!isBuilt('root.landing', { mode: 'quick-buy-sell' })) return [];
  return coins.filter(coin => checkAmmSwapAvailableForCoins({ sourceCoin: money, destinationCoin: coin }));
}
