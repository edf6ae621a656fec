/*
 * Shows a refusal as a status line with a red lozenge and the reasons below it; an empty list
 * leaves the status alone. Repeated reasons aren't filtered here, so RefusedDocuments removes them
 * before it passes them in.
 */
import { StyleSheet, View } from 'react-native';
import { translate, withColon } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { VText } from '@/ui/kit/VText';
import { ReasonsAlert } from '../../ReasonsAlert';

/** The provider's documents were refused: why, as far as somebody said it. */
export const ErrorMessage = ({ errors }: { errors: string[] }) => (
  <View style={styles.message}>
    <View style={styles.status}>
      <VText bold>{withColon(translate('status'))}</VText>
      <Lozenge variant="danger-light">{translate('rejected')}</Lozenge>
    </View>
    {errors.length > 0 && <ReasonsAlert reasons={errors} />}
  </View>
);

const styles = StyleSheet.create({
  message: { gap: 12 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
