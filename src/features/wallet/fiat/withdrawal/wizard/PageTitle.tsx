import { StyleSheet } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { VText } from '@/ui/kit/VText';

/** The phone's header says it already. */
export const PageTitle = ({ currency }: { currency: string }) =>
  !isNativeApp && (
    <VText type="h3" heading={1} style={styles.title}>
      {translate('withdraw_fiat_title', { currency: displayCurrency(currency) })}
    </VText>
  );

const styles = StyleSheet.create({ title: { marginBottom: 12 } });
