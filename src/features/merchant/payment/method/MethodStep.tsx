/*
 * Lets the payer choose a way and a coin and then sends the payment: from the wallet after a
 * confirmation, otherwise straight from the button. The choice lives with the caller; the state
 * here is the amount that was asked about and which rate has ended. The other flags are derived
 * from these, the charge and the store, so a newly loaded charge by itself frees the button or
 * turns an open question into a price warning.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useCoinAccount } from '@/core/accounts';
import { type Amount, displayCurrency, subtract } from '@/core/amounts';
import { getCoinMinDepositFromLayer } from '@/features/wallet/coin/networks';
import { layersOf } from '@/features/wallet/dashboard/networks';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { amountIn, amountText } from '../../received';
import { loadMerchantPayment, payMerchantPayment } from '../actions';
import { SwapRate } from '../deposit/SwapRate';
import type { MerchantCharge, PaymentMethod } from '../records';
import { merchantPaymentDetails } from '../slice';
import { coinsOf, methodsOf } from '../useProposal';
import { ConfirmPayViaCoinWalletModal } from './ConfirmPayViaCoinWalletModal';
import { OutsideTransfer } from './OutsideTransfer';
import { PaymentMethodItems } from './PaymentMethodItems';
import { RefusalDialogs } from './RefusalDialogs';

interface Props {
  merchantPayment: MerchantCharge;
  paymentMethod: PaymentMethod;
  onPaymentMethodChanged(method: PaymentMethod): void;
  paymentCoinCurrency: string;
  onPaymentCoinCurrencyChanged(coin: string): void;
}

/** How, and in which coin. The press that follows is the payment, or the way to its coin. */
export function MethodStep({ merchantPayment: charge, ...choice }: Props) {
  const { paymentMethod, paymentCoinCurrency: coin } = choice;
  const dispatch = useDispatch();
  const { submitting, failed } = useSelector(merchantPaymentDetails.select);
  /** What the payer is asked to confirm. */
  const [asked, setAsked] = useState<{ coin: string; amount: Amount }>();
  /** Since when the rate was known whose time is up. */
  const [endedRate, setEndedRate] = useState<number>();
  const isFromWallet = paymentMethod === 'vantorix_coin_wallet';
  const paymentCoinAmount = amountIn(charge, coin);
  const isCovered = useIsCovered(coin, Number(paymentCoinAmount));
  const isTooSmall = Number(paymentCoinAmount) < leastDeposit(coin);
  const isSwapped = isFromWallet && coin !== charge.coin_currency;
  // Nobody confirms a price that no longer holds: neither while the new one is on its way nor when it can't be loaded.
  const isFailed = isSwapped && failed?.ref === charge.ref;
  // An ended rate is recognised by known_at: as long as the charge carries the same one, its
  // figures are the old ones. The next load changes it, and the waiting ends without a reset.
  const isAwaitingRate = isSwapped && !isFailed && endedRate !== undefined && endedRate === charge.known_at;
  const isHeld = !isFailed && !isAwaitingRate;
  // Asked about 0.0005 BTC and now at 0.0006, the dialog gives way to the warning. After a switch
  // to another coin neither shows, because asked.coin no longer matches.
  const hasChanged = isHeld && asked?.coin === coin && asked.amount !== paymentCoinAmount;
  // Too low a balance bars the wallet and too small an amount bars a deposit; neither bars buying.
  const isBarred = isFromWallet ? !isCovered : paymentMethod === 'deposit_coin' && isTooSmall;

  const askForRate = () => void dispatch(loadMerchantPayment({ ref: charge.ref }));
  const endRate = () => {
    // The load for this ended rate has been asked for already, so a second call must not ask
    // again.
    if (isAwaitingRate) return;
    setEndedRate(charge.known_at);
    askForRate();
  };
  const submit = () => {
    setAsked(undefined);
    // Sends the amount the payer agreed to. `asked` still holds it here, because
    // setAsked(undefined) only takes effect with the next render. Other ways send no amount.
    const confirmed = isFromWallet && asked ? { payment_coin_amount: asked.amount } : {};
    const way = { payment_method: paymentMethod, payment_coin_currency: coin };
    dispatch(payMerchantPayment({ ref: charge.ref, ...way, ...confirmed }));
  };
  const amount = amountText(paymentCoinAmount, coin);
  return (
    <Card style={{ gap: 16 }}>
      <PaymentMethodItems
        {...choice}
        merchantPayment={charge}
        paymentMethodOptions={methodsOf(charge).map(value => ({ value, label: translate(`merchant_${value}`) }))}
        coinsToPickOptions={coinsOf(charge).map(value => ({ value, label: displayCurrency(value) }))}
        hasEnoughBalance={isCovered}
        isPaymentAmountBelowMinDepositAmount={isTooSmall}
      />
      <OutsideTransfer charge={charge} paymentMethod={paymentMethod} />
      {isSwapped && !isFailed && <SwapRate charge={charge} coin={coin} onNewRate={endRate} />}
      {isFailed && <LoadFailed isPart message={failed?.message} onReload={askForRate} />}
      {hasChanged && <Alert variant="warning">{translate('merchant_price_changed', { amount })}</Alert>}
      <Button
        testID="btn-merchant-pay"
        fullWidth
        loading={submitting || isAwaitingRate}
        disabled={isBarred || isFailed}
        title={isFromWallet ? translate('merchant_pay_amount', { amount }) : translate('continue')}
        onPress={isFromWallet ? () => setAsked({ coin, amount: paymentCoinAmount }) : submit}
      />
      <ConfirmPayViaCoinWalletModal
        show={isHeld && asked?.coin === coin && !hasChanged}
        onConfirm={submit}
        onClose={() => setAsked(undefined)}
        paymentCoinCurrency={coin}
        paymentCoinAmount={paymentCoinAmount}
      />
      <RefusalDialogs chargeRef={charge.ref} />
    </Card>
  );
}

/** A balance that isn't known yet is no reason to stop somebody: the server knows it. */
function useIsCovered(coin: string, amount: number) {
  const account = useCoinAccount(coin);
  // An exact match is enough: 25 available for 25 leaves 0 and passes, 24.99 doesn't.
  return !account || subtract(account.available_balance, amount) >= 0;
}

/** By the network that takes the smallest deposits. */
function leastDeposit(coin: string) {
  const layers = layersOf(coin);
  // A coin without networks is asked about once, with no layer. A missing minimum counts as 0
  // below, so one network without a minimum means that no amount is too small.
  const least = (layers.length > 0 ? layers : [undefined]).map(layer => getCoinMinDepositFromLayer(coin, layer));
  return Math.min(...least.map(one => one || 0));
}
