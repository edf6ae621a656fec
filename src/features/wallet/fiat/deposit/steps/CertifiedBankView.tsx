/*
 * Shows a shield icon beside a translated heading and the message that the caller passes in, which
 * is displayed as it comes.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { VText } from '@/ui/kit/VText';

/** Says whose the account is that the money goes to. */
export const CertifiedBankView = ({ certifiedBankMessage }: { certifiedBankMessage: string }) => (
  <View style={styles.view}>
    <Icon icon="shield-white-check" size={70} />
    <View style={styles.words}>
      <VText type="h6" bold heading={2} title={translate('certified_bank_account')} />
      <VText title={certifiedBankMessage} />
    </View>
  </View>
);

/**
 * The words take the width that the icon leaves, so a long message wraps instead of running out of
 * the row.
 */
const styles = StyleSheet.create({
  view: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 4 },
});
