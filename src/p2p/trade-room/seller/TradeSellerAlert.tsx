import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';

/** What a seller must know before they let the coin go. */
export const TradeSellerAlert = () => (
  <View style={styles.alert}>
    <AlertSection type="warning" hideCloseBtn content={translate('warning_before_release_trade')} />
  </View>
);

const styles = StyleSheet.create({ alert: { marginBottom: 12 } });
