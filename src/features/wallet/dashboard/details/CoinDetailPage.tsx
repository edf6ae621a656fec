/*
 * Draws one wallet from what the location says and what the store holds. Wallet and kind of list
 * come from the location, effects ask for the account and the entries, and the answers return
 * through selectCoinDetail. Balance and entries load and fail apart, so an error on one leaves the
 * other on screen. While the page is in front it also has the wallet followed live, and that ends
 * when it loses focus or turns to another wallet.
 */
import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { updateUrlQuery, useLocationQuery, useLocationStateParams, useRouteLocation } from '@/navigation';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { ContainerCompact } from '@/ui/classic';
import { LoadFailed, Skeleton } from '@/ui/shared';
import { WalletBalance, WalletHead } from '../wallets';
import { fetchCoinDetailData, fetchCoinDetailHistoryData, followWallet, unfollowWallet } from './actions';
import { CoinDetailHistory } from './CoinDetailHistory';
import { DetailActions } from './DetailActions';
import { COIN_HISTORY_TYPES, type CoinHistoryType } from './historyTypes';
import { selectCoinDetail } from './slice';
import { walletOf } from './walletOf';

/** One wallet: its balance, what can be done with it, and its latest entries. */
export function CoinDetailPage() {
  const dispatch = useDispatch();
  const { currency, currencyType } = walletOf(useLocationStateParams());
  const location = useRouteLocation();
  // In the address, so that whoever comes back from one of the entries finds the same list.
  const { history } = useLocationQuery();
  const { transaction, depositWithdrawal } = COIN_HISTORY_TYPES;
  // Whatever isn't exactly 'DEPOSIT_WITHDRAWAL' becomes the transaction list, so a missing or
  // mistyped query value still asks for a list that exists.
  const historyType = history === depositWithdrawal ? history : transaction;
  const setHistoryType = (type: CoinHistoryType) => updateUrlQuery(location, 'history', type);
  // On the phone something may have moved on a page above this one.
  const isInFront = useContext(FocusedContext);
  const loadAccount = () => void dispatch(fetchCoinDetailData({ currency, currencyType }));
  const loadHistory = () => void dispatch(fetchCoinDetailHistoryData({ currency, currencyType, historyType }));
  useEffect(() => {
    if (isInFront) loadAccount();
  }, [isInFront, currency, currencyType]);
  // Apart from the account's effect, so that changing the tab asks for new entries without asking
  // for the balance again.
  useEffect(() => {
    if (isInFront) loadHistory();
  }, [isInFront, currency, currencyType, historyType]);
  // Stays below the history effect: effects run in order, so the store already knows the question
  // when following starts, and a live reload has something to repeat. The cleanup holds the wallet
  // it was made with, so a change from btc to eth unfollows btc before eth is followed.
  useEffect(() => {
    if (!isInFront) return;
    dispatch(followWallet({ currency, currencyType }));
    return () => void dispatch(unfollowWallet({ currency, currencyType }));
  }, [dispatch, isInFront, currency, currencyType]);

  const { error, coinDetail } = useSelector(selectCoinDetail);
  // The store may still hold another wallet: nobody may take its amounts for these.
  const isOwn = coinDetail.currency === currency && (coinDetail.type === 'fiat') === (currencyType === 'fiat');
  return (
    <ContainerCompact testID="coin-details">
      <WalletHead currency={currency} back={{ type: 'root.dashboard.wallets' }} />
      {error !== null && <LoadFailed message={error} onReload={loadAccount} />}
      {error === null && !isOwn && <Skeleton rows={3} />}
      {error === null && isOwn && (
        <WalletBalance
          {...{ currency, currencyType }}
          total={coinDetail.balance ?? 0}
          available={coinDetail.available_balance ?? 0}
          frozen={coinDetail.frozen_balance ?? 0}
        >
          <DetailActions currency={currency} />
        </WalletBalance>
      )}
      <CoinDetailHistory {...{ currency, currencyType, historyType, setHistoryType }} onReload={loadHistory} />
    </ContainerCompact>
  );
}
