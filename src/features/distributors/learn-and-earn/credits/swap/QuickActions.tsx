/*
 * Shows the points available and, if there are some, buttons that fill in half or all of them. It
 * keeps no amount itself but hands each choice to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { type Amount, formatNumber, multiply } from '@/core/amounts';
import { beforeValue, inPercent, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { QuickValueButton } from './QuickValueButton';

interface Props {
  /**
   * Absent and 0 look alike: the line says 0 and has no buttons.
   */
  credit?: number;
  /**
   * Gets the bare product, so 101 gives 50.5 for the half; rounding is up to the caller.
   */
  setCreditValue(value: Amount): void;
}

/** How many points there are, and two ways to fill them in. */
export const QuickActions = ({ credit, setCreditValue }: Props) => (
  <View style={styles.line}>
    <VText style={styles.words}>
      {beforeValue(translate('credit_user_available'))}
      <VText bold>{formatNumber(credit ?? 0)}</VText>
    </VText>
    {credit ? (
      <>
        <QuickValueButton title={inPercent(50)} onPress={() => setCreditValue(multiply(credit, 0.5))} />
        <QuickValueButton title={translate('ui_max')} testID="btn-max" onPress={() => setCreditValue(credit)} />
      </>
    ) : null}
  </View>
);

/**
 * The minimum height keeps the line from growing when the buttons appear.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  words: { flex: 1 },
});
