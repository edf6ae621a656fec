import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { VText } from '@/ui/kit/VText';

/** What to do around the payment, so that it can be proven. */
export const ReceiptExplain = () => (
  <AlertSection type="info" hideIcon hideCloseBtn>
    <View style={styles.lines}>
      <VText>{`•  ${translate('landing_explain_take_send_money', { send_money: translate('sent_money') })}`}</VText>
      <VText>
        {`•  ${translate('landing_explain_take_payment_proof', { take_of_payment_proof: translate('take_of_payment_proof') })}`}
      </VText>
    </View>
  </AlertSection>
);

const styles = StyleSheet.create({ lines: { gap: 8 } });
