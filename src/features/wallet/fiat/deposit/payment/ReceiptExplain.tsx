/*
 * Shows two bulleted pieces of advice in an info alert, each a translated sentence with another
 * translated phrase put into it.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { VText } from '@/ui/kit/VText';

/** What to do around the payment, so that it can be proven. */
export const ReceiptExplain = () => (
  <AlertSection type="info" hideIcon hideCloseBtn>
    <View style={styles.lines}>
      <Line words={translate('landing_explain_take_send_money', { send_money: translate('sent_money') })} />
      <Line
        words={translate('landing_explain_take_payment_proof', {
          take_of_payment_proof: translate('take_of_payment_proof'),
        })}
      />
    </View>
  </AlertSection>
);

/**
 * The bullet is a text of its own, so words that wrap stay indented behind it. Their flex keeps
 * them within the width that the bullet leaves.
 */
const Line = ({ words }: { words: string }) => (
  <View style={styles.line}>
    <VText>•</VText>
    <VText style={styles.words}>{words}</VText>
  </View>
);

const styles = StyleSheet.create({
  lines: { gap: 4 },
  line: { flexDirection: 'row', gap: 8 },
  words: { flex: 1 },
});
