/*
 * Asks whether to buy the coin for which money was deposited, as soon as the trade is released and
 * marked to go on. An effect opens the question in the store, the sheet reads it from there, and
 * each answer closes it. Only a yes also dispatches the purchase, which is told no more than the
 * ref of the deposit.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { displayCurrency, formatFiatAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { buyCoinBasedOnBest, setAskQuickBuyDialogData } from '../actions';
import type { TradeWithRole } from '../records';
import { selectAskQuickBuyDialogData } from '../state';
import { ConfirmTradeComplete } from './ConfirmTradeComplete';

/** Whoever deposited money to buy a coin with it is asked once whether they go on. */
export function ContinuePurchase({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { trade } = tradeWithRole;
  const { ref, status, source_data, should_continue_to_buy_after_release_fiat_token } = trade;
  // destination_coin counts only when coin_currency is null or undefined; without either there is
  // nothing to go on to.
  const coin = source_data?.coin_currency ?? source_data?.destination_coin;
  const goesOn = status === 'released' && should_continue_to_buy_after_release_fiat_token && Boolean(coin);
  const dispatch = useDispatch();
  const { isOpened } = useSelector(selectAskQuickBuyDialogData);
  // Depends on goesOn and not on isOpened: otherwise a "no" would open the question again at once.
  useEffect(() => {
    if (goesOn) dispatch(setAskQuickBuyDialogData({ isOpened: true }));
  }, [goesOn, dispatch]);
  // Has to stay below the hooks, since goesOn can change between renders.
  if (!goesOn) return null;
  const close = () => void dispatch(setAskQuickBuyDialogData({ isOpened: false }));
  return (
    <ConfirmTradeComplete
      isOpened={isOpened}
      confirmationMessage={translate('trade_go_on_to_coin', {
        // What has arrived: the agent who took the deposit may have kept a part.
        money: formatFiatAmount(trade.buyer_receiving_coin_amount, trade.fiat_currency, { unitFormat: 'unit' }),
        coin: displayCurrency(coin),
      })}
      handleClose={close}
      handleCancel={close}
      onConfirm={() => {
        // This caller passes no submitting, so it is the closing that takes the button away before
        // the purchase starts.
        close();
        dispatch(buyCoinBasedOnBest({ ref }));
      }}
    />
  );
}
