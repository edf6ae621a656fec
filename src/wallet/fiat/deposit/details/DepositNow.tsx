import { StyleSheet, type TextStyle, View } from 'react-native';
import { displayCurrency, formatFiatAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { useNextFocus } from '@/ui/base/useNextFocus';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import type { FiatDeposit } from '../records';
import { canRetry } from './paymentFailed';
import { getFiatDepositTitle, iconOf, ruleOf } from './statusRules';

/** On phones it stands on the dark band below the header. */
const words = isNativeApp ? 'white' : 'text900';
const soft = isNativeApp ? 'lightPurple700' : 'text600';

/** The first thing to read: how the deposit stands, how much it is, and what happens next. */
export function DepositNow({ fiatDeposit }: { fiatDeposit: FiatDeposit }) {
  const { status, currency, fiat_amount } = fiatDeposit;
  const code = displayCurrency(currency);
  const place = useNextFocus(status);
  return (
    <View {...place} aria-live="polite" testID="deposit-now" style={styles.now}>
      <View style={styles.title}>
        <VText type="l2" bold heading={PAGE_HEADING} color={words} style={styles.words}>
          {getFiatDepositTitle(status, currency) || translate('deposit_fiat_title', { currency: code })}
        </VText>
        {status !== 'ready' && <Icon name={iconOf(status)} size={28} color={words} />}
      </View>
      <VText type="d4" color={words} style={figures}>
        {formatFiatAmount(fiat_amount, currency, { unitFormat: 'unit' })}
      </VText>
      <VText type="l4" color={soft}>
        {translate(canRetry(fiatDeposit) ? 'fiat_deposit_next_failed' : ruleOf(status).next, { coin: code })}
      </VText>
    </View>
  );
}

const figures: TextStyle = { fontVariant: ['tabular-nums'] };
const styles = StyleSheet.create({
  // It is focused to be read on from, not to be pressed.
  now: { gap: 2, outlineStyle: 'none' as 'solid' },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 28 },
  words: { flex: 1 },
});
