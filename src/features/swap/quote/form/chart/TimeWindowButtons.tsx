/*
 * Offers the values of `TIME_WINDOW` as a radio group, in the order they are listed there. No
 * choice is kept here: a press only calls `setTimeWindow`, and the mark moves when the caller
 * passes the new `timeWindow` back.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import type { PriceTimeWindow } from '../../create/records';
import { TIME_WINDOW } from './timeWindows';

interface Props {
  timeWindow: PriceTimeWindow;
  setTimeWindow(window: PriceTimeWindow): void;
}

export const TimeWindowButtons = ({ timeWindow, setTimeWindow }: Props) => (
  <View role="radiogroup" aria-label={translate('swap_chart_time')} style={styles.line}>
    {Object.values(TIME_WINDOW).map(window => (
      <Button
        key={window}
        testID={`chart-${window}`}
        accessibilityRole="radio"
        selected={window === timeWindow}
        size="extra-small"
        type={window === timeWindow ? 'light' : 'text'}
        title={translate(window)}
        onPress={() => setTimeWindow(window)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ line: { flexDirection: 'row', gap: 8 } });
