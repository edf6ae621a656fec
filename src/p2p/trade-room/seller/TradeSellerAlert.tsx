import { StyleSheet, View } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import type { TradeWithRole } from '../records';

/** What a seller must know before they let the coin go. */
export function TradeSellerAlert({ tradeWithRole: { trade } }: { tradeWithRole: TradeWithRole }) {
  const content =
    trade.status === 'paid'
      ? translate('warning_before_release_trade')
      : translate('release_when_get_paid', { coin: displayCurrency(trade.coin_currency) });
  return (
    <View style={styles.alert}>
      <AlertSection type="warning" hideCloseBtn content={content} />
    </View>
  );
}

const styles = StyleSheet.create({ alert: { marginBottom: 12 } });
