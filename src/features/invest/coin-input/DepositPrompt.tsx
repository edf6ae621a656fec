/*
 * Explains why a repayment cannot be covered in full and, where isOpenForDeposit admits the
 * currency, puts a pressable word behind it that leads to a deposit.
 */
import { View } from 'react-native';
import { displayCurrency, isFiatCurrency } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import type { Amount } from '@/core/market/records';
import { isOpenForDeposit } from '@/features/wallet/dashboard/networks';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';

/** The wallet holds less than a whole repayment takes: here is the way to more, where it is open. */
export function DepositPrompt({ currency, balance }: { currency: string; balance: Amount }) {
  const stateGo = useStateGo();
  // A balance of "0.5" is called less than what was borrowed; "0" gets the sentence that there is
  // nothing to repay with, which names the currency.
  const why =
    Number(balance) > 0
      ? translate('lending_balance_less_than_borrowed_amount')
      : translate('lending_nothing_to_repay_with', { coin: displayCurrency(currency) });
  // Country money has a deposit route of its own, while a coin opens the wallets with the deposit
  // action chosen.
  const deposit = () =>
    stateGo(
      isFiatCurrency(currency)
        ? { type: 'root.fiatDepositCreation', payload: { currency } }
        : { type: 'root.dashboard.wallets', payload: { currency, action: 'deposit' } },
    );
  return (
    <View testID="lending-deposit-prompt">
      <VText>
        {`${why} `}
        {isOpenForDeposit(currency) && (
          <VText testID="link-to-deposit" color="primaryA" bold onPress={deposit}>
            {`${translate('deposit')}?`}
          </VText>
        )}
      </VText>
    </View>
  );
}
