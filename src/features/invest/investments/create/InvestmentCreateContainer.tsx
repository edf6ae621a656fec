/*
 * Prepares what the form of a new investment needs: the coins to choose from, the user's accounts
 * and the price ladders, which useInFront is given actions to subscribe to and to unsubscribe
 * from. The coin of the address is also the form's key, so another address mounts a fresh form
 * instead of carrying over the old one's state.
 */
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { fetchAllCoinAccounts } from '@/core/accounts/actions';
import { sendEventLog } from '@/core/analytics';
import { getServerEnvFromStore } from '@/core/env';
import {
  subscribeAccumulatedPriceLadderChanges,
  unsubscribeAccumulatedPriceLadderChanges,
} from '@/core/market/actions';
import { useIsLoggedIn } from '@/core/session';
import { useInFront } from '@/features/swap/live-market';
import type { PageProps } from '@/navigation';
import { fetchAltcoinListData } from '../coins/actions';
import { InvestmentForm } from './form/InvestmentForm';
import { InvestmentCreateProvider } from './InvestmentCreateProvider';

/** The page of a new investment. Its coin comes from the address, and can be changed. */
export function InvestmentCreateContainer({ match }: Pick<PageProps, 'match'>) {
  const { coin } = match.params;
  // Read once when the page is mounted; the currency can't change under amounts already typed.
  const [counterCoin] = useState(() => getServerEnvFromStore('invest_counter_coin', 'usdt'));
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  useInFront([subscribeAccumulatedPriceLadderChanges], [unsubscribeAccumulatedPriceLadderChanges]);
  useEffect(() => void dispatch(fetchAltcoinListData()), [dispatch]);
  useEffect(() => sendEventLog('invest_visit_create_invest', { coin_name: coin }), [coin]);
  // Nothing is asked for a stranger. Someone who logs in while the page is open gets the accounts
  // then, as the effect follows isLoggedIn.
  useEffect(() => {
    if (isLoggedIn) dispatch(fetchAllCoinAccounts());
  }, [isLoggedIn, dispatch]);
  return (
    <InvestmentCreateProvider>
      <InvestmentForm key={coin} coin={coin} counterCoin={counterCoin} />
    </InvestmentCreateProvider>
  );
}
