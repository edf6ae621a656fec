/*
 * Picks the gift row or the withdrawal row for a record and turns its callbacks into dispatched
 * actions. Confirming is the same for both. Cancelling has an action for each kind, because the
 * routine chooses the endpoint by the action that came in.
 */
import { useDispatch } from 'react-redux';
import { goToActionConfirmation, setCoinRedirectAfterConfirm } from '../../../coin/withdrawal/actions';
import { isCoinGift, type SentCoin } from '../../../coin/withdrawal/standing';
import { cancelCoinGift, cancelCoinWithdrawal } from './actions';
import { CoinGiftItem } from './CoinGiftItem';
import { CoinWithdrawalItem } from './CoinWithdrawalItem';

/** One withdrawal or gift, with what its sender can still do. */
export function WithdrawalRow({ withdrawal }: { withdrawal: SentCoin }) {
  const dispatch = useDispatch();
  const { id, coin_currency: coin } = withdrawal;
  const confirm = () => {
    // The coin is dispatched first, so it is already set when the confirmation opens.
    dispatch(setCoinRedirectAfterConfirm({ coin }));
    dispatch(goToActionConfirmation(withdrawal));
  };
  return isCoinGift(withdrawal) ? (
    <CoinGiftItem coin={withdrawal} onConfirm={confirm} onCancel={() => void dispatch(cancelCoinGift({ id }))} />
  ) : (
    <CoinWithdrawalItem
      withdrawal={withdrawal}
      confirmCoinWithdrawal={confirm}
      cancelCoinWithdrawal={() => void dispatch(cancelCoinWithdrawal({ id }))}
    />
  );
}
