import { StyleSheet, View } from 'react-native';
import { getStore } from '@/core/store';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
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
  onBackClicked(): void;
}

/** The step that is on, and the way back from one that can be left. */
export function PaymentSteps({ merchantPayment, currentStep, isLastStep, onBackClicked, ...props }: Props) {
  const { paymentMethod, setPaymentMethod, paymentCoinCurrency, setPaymentCoinCurrency, loadMerchantPayment } = props;
  // Only the charge's own coin can be bought for it.
  const handlePaymentMethodChanged = (method: PaymentMethod) => {
    setPaymentMethod(method);
    if (method === 'buy_coin') setPaymentCoinCurrency(merchantPayment.coin_currency);
  };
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
  return (
    <View>
      <Button
        type="text"
        size="small"
        left={<Icon name="back" size={16} color="primaryA" />}
        title={translate('back')}
        onPress={onBackClicked}
        style={styles.back}
      />
      {paymentMethod === 'buy_coin' ? (
        <BuyCoinStep merchantPayment={merchantPayment} />
      ) : (
        <DepositCoinStep merchantPayment={merchantPayment} loadMerchantPayment={loadMerchantPayment} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ back: { alignSelf: 'flex-start' } });
