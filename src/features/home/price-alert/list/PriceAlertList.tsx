/*
 * Lists the alerts under a header of three columns. The rows fetch what else they need from the
 * store by themselves, so only the alerts are passed in.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { VText } from '@/ui/kit/VText';
import type { KeptPriceAlert } from '../records';
import { ConnectedPriceAlertItem } from './ConnectedPriceAlertItem';

/**
 * The id as key keeps each row with its alert when another is deleted. An empty list still has its
 * header, with a box below that says there are none.
 */
export const PriceAlertList = ({ alerts }: { alerts: KeptPriceAlert[] }) => (
  <>
    <PriceAlertListingHeader />
    {alerts.map(alert => (
      <ConnectedPriceAlertItem key={alert.id} alert={alert} />
    ))}
    {alerts.length === 0 && <EmptyBox title={translate('price_alert_none')} />}
  </>
);

const PriceAlertListingHeader = () => (
  <View testID="price-alert-list-header" style={styles.header}>
    <Title textKey="name" align="left" />
    <Title textKey="price_alert" align="center" />
    <Title textKey="action" align="right" />
  </View>
);

const Title = ({
  textKey,
  align,
}: {
  /**
   * Limited to these three, so that a mistyped key fails to compile.
   */
  textKey: 'name' | 'price_alert' | 'action';
  align: 'left' | 'center' | 'right';
}) => (
  <VText type="l5" color="text600" align={align} style={styles.column}>
    {translate(textKey)}
  </VText>
);

/**
 * Equal shares of the width put the middle title in the centre.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: 8, paddingBottom: 8 },
  column: { flex: 1 },
});
