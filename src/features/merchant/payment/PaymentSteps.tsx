/*
 * Picks what to show for the current step of a payment: the choice of a way, buying or depositing
 * the coin, or the end. The choice itself is held by the parent and comes in with its setters. The
 * buying and depositing steps are brought in by dynamic imports.
 */
import { getStore } from '@/core/store';
import { later } from '@/ui/shared/later';
import { CompleteStep } from './complete/CompleteStep';
import { MethodStep } from './method/MethodStep';
import type { PaymentDetailsProps } from './PaymentDetails';
import type { PaymentMethod } from './records';

// Who pays from the wallet needs neither.
const BuyCoinStep = later(async () => {
  const [{ BuyCoinStep }, { quickTradeFeature }] = await Promise.all([
    import('./buy/BuyCoinStep'),
    import('@/features/p2p/offers/best-offers/feature'),
  ]);
  // Awaited before the step is handed out, so that the step doesn't render ahead of the feature it
  // comes with.
  await getStore()?.addFeature(quickTradeFeature);
  return BuyCoinStep;
});
const DepositCoinStep = later(async () => (await import('./deposit/DepositCoinStep')).DepositCoinStep);

interface Props extends PaymentDetailsProps {
  currentStep: number;
  isLastStep: boolean;
  paymentMethod: PaymentMethod;
  setPaymentMethod(method: PaymentMethod): void;
  paymentCoinCurrency: string;
  setPaymentCoinCurrency(coin: string): void;
}

/** The step that is on. */
export function PaymentSteps({ merchantPayment, currentStep, isLastStep, ...props }: Props) {
  const { paymentMethod, setPaymentMethod, paymentCoinCurrency, setPaymentCoinCurrency, loadMerchantPayment } = props;
  // Only the charge's own coin can be bought for it.
  const handlePaymentMethodChanged = (method: PaymentMethod) => {
    setPaymentMethod(method);
    // With a charge in usdt and btc chosen before, switching to 'buy_coin' sets usdt again.
    if (method === 'buy_coin') setPaymentCoinCurrency(merchantPayment.coin_currency);
  };
  // Tested before isLastStep, so a list of one step would show the choice and not the end.
  if (currentStep === 0)
    return (
      <MethodStep
        merchantPayment={merchantPayment}
        paymentMethod={paymentMethod}
        onPaymentMethodChanged={handlePaymentMethodChanged}
        paymentCoinCurrency={paymentCoinCurrency}
        onPaymentCoinCurrencyChanged={setPaymentCoinCurrency}
      />
    );
  if (isLastStep) return <CompleteStep merchantPayment={merchantPayment} />;
  // What remains is a middle step: any method other than 'buy_coin' leads to the deposit.
  return paymentMethod === 'buy_coin' ? (
    <BuyCoinStep merchantPayment={merchantPayment} />
  ) : (
    <DepositCoinStep merchantPayment={merchantPayment} loadMerchantPayment={loadMerchantPayment} />
  );
}
