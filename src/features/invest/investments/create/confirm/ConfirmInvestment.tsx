/*
 * Shows the investment once more in a bottom sheet and saves it when the user agrees. The values
 * are both the content and the switch: the sheet is open as long as they are defined. A press
 * reports the event, calls onConfirm, stores the investment in pendingInvestmentStore and closes
 * the sheet; creating it on the server happens elsewhere, from what was stored.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency, formatCoinAmount } from '@/core/amounts';
import { sendEventLog } from '@/core/analytics';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { usePressOnce } from '@/ui/base/usePressOnce';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { VText } from '@/ui/kit/VText';
import { type InvestmentValues, loanOf } from '../form/calculations';
import { OwnMoney } from '../form/OwnMoney';
import { pendingInvestmentStore } from '../proceed/pendingInvestmentStore';
import { ConfirmationContent } from './ConfirmationContent';
import { LoanRisk } from './LoanRisk';

interface Props {
  /** Absent until somebody wants to invest. */
  values?: InvestmentValues;
  counterCoin: string;
  onConfirm(): void;
  onClose(): void;
}

/** The last look. Only its button invests, and it names the amount. */
export function ConfirmInvestment({ values, counterCoin, onConfirm, onClose }: Props) {
  const { press, isWorking } = usePressOnce(async () => {
    // The button's handler exists while the sheet has no values too, and then there is nothing to
    // save.
    if (!values) return;
    // userOpenCounterAmount is taken out here, so it doesn't become part of the pending
    // investment.
    const { userOpenCounterAmount, ...pendingInvestment } = values;
    sendEventLog('invest_confirm_create_invest', { coin_name: values.baseCoin, leverage: values.marginLeverage });
    // Runs before the saving begins, not after it has succeeded.
    onConfirm();
    // The sheet closes only once this has finished. If it rejects, onClose isn't reached.
    await pendingInvestmentStore.prepare(pendingInvestment);
    onClose();
  });
  // Computed even without values, since the button's title needs it on every render. It drops
  // needless zeros: 100 USDT gives "Invest 100 USDT", not "100.00".
  const amount = formatCoinAmount(values?.counterAmount, counterCoin, {
    unitFormat: 'unit',
    stripInsignificantZeros: true,
  });
  return (
    <BottomSheet
      ref={useSheet(values !== undefined)}
      testID="invest-confirm"
      title={translate('invest_check')}
      scroll
      animation={!isTestEnv}
      actionButtons={[
        { testID: 'dialog-cancel', type: 'light', title: translate('cancel'), onPress: onClose },
        {
          testID: 'dialog-confirm',
          title: translate('invest_now', { amount }),
          wider: true,
          loading: isWorking,
          onPress: press,
        },
      ]}
      onClose={onClose}
    >
      {values && (
        <View style={styles.body}>
          <ConfirmationContent {...values} loanAmount={loanOf(values)} counterCoin={counterCoin} />
          <OwnMoney counterCoin={counterCoin} wanted={values.counterAmount} />
          {values.marginLeverage > 1 ? (
            <LoanRisk values={values} counterCoin={counterCoin} />
          ) : (
            <VText color="text600">
              {translate('investment_risk_of_all', { coin: displayCurrency(values.baseCoin), amount })}
            </VText>
          )}
        </View>
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ body: { gap: 12 } });
