/*
 * Lists refusal reasons in a danger alert; each text is also its React key, so the reasons passed
 * in must differ from one another.
 */
import { StyleSheet, View } from 'react-native';
import { translate, withColon } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { VText } from '@/ui/kit/VText';

/** Why something was refused, a line for each reason. */
export const ReasonsAlert = ({ reasons, testID }: { reasons: string[]; testID?: string }) => (
  <Alert variant="danger" testID={testID}>
    <View style={styles.reasons}>
      <VText bold>{withColon(translate('rejected_reason'))}</VText>
      {reasons.map(reason => (
        <VText key={reason}>{`- ${reason}`}</VText>
      ))}
    </View>
  </Alert>
);

/**
 * Shrinking lets a long reason wrap inside the alert's row.
 */
const styles = StyleSheet.create({ reasons: { flexShrink: 1, gap: 4 } });
