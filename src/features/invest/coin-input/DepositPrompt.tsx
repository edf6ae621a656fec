import { View } from 'react-native';
import { isFiatCurrency } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';

/** The wallet holds less than a whole repayment takes: here is the way to more. */
export function DepositPrompt({ currency }: { currency: string }) {
  const stateGo = useStateGo();
  const deposit = () =>
    stateGo(
      isFiatCurrency(currency)
        ? { type: 'root.fiatDepositCreation', payload: { currency } }
        : { type: 'root.dashboard.wallets', payload: { currency, action: 'deposit' } },
    );
  return (
    <View testID="lending-deposit-prompt">
      <VText>
        {`${translate('lending_balance_less_than_borrowed_amount')} `}
        <VText testID="link-to-deposit" color="primaryA" bold onPress={deposit}>
          {`${translate('deposit')}?`}
        </VText>
      </VText>
    </View>
  );
}
