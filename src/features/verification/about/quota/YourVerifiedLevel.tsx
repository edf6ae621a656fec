/*
 * Puts the reader's level behind a short lead-in, as a lozenge on the same line. The code comes
 * from the caller and is put in capitals, so 1b would read 1B, as in the list of levels.
 */
import { StyleSheet, View } from 'react-native';
import { toUpperCase } from '@/core/amounts';
import { translate, withSpace } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { VText } from '@/ui/kit/VText';

/** How far the reader has come. */
export const YourVerifiedLevel = ({ verifiedLevel }: { verifiedLevel: string }) => (
  <View style={styles.line}>
    <VText type="l2">{withSpace(translate('kyc_verified_level_at'))}</VText>
    <Lozenge variant="success-light" size="md" testID="kyc-your-verified-level">
      {translate('level_name', { level: toUpperCase(verifiedLevel) })}
    </Lozenge>
  </View>
);

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', paddingBottom: 12 } });
