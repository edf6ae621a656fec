/*
 * Lets a time be typed as hour and minute, with a choice of am or pm beside it where the clock
 * needs one. `useTimeOfDay` gets the value and its handler and returns what both controls show and
 * call, so they work on the same time.
 */
import { StyleSheet, View } from 'react-native';
import { ControlFrame } from '../base/field/ControlFrame';
import { InlineSelect } from '../kit/InlineSelect';
import { VText } from '../kit/VText';
import { HourMinuteEntry } from './HourMinuteEntry';
import type { TimePickerProps } from './timePickerProps';
import { useTimeOfDay } from './useTimeOfDay';

const MERIDIEMS = (['am', 'pm'] as const).map(value => ({
  value,
  label: (
    <VText type="l2" color="text700" selectable={false}>
      {value.toUpperCase()}
    </VText>
  ),
}));

/** A time of day, on a clock of twelve hours for those who use one. */
export function TimePicker({ minuteEditable = true, testID, ...time }: TimePickerProps) {
  // Without a `meridiem` the second control is left out and the entry takes the full width.
  const { meridiem, handleSelectMeridiem, ...entry } = useTimeOfDay(time);
  return (
    <ControlFrame testID={testID} style={styles.whole}>
      <View style={styles.row}>
        <View style={meridiem ? styles.entry : styles.whole}>
          <HourMinuteEntry {...entry} minuteEditable={minuteEditable} />
        </View>
        {meridiem && (
          <View style={styles.meridiem}>
            <InlineSelect
              testID="meridiem-select"
              items={MERIDIEMS}
              value={meridiem}
              onChange={handleSelectMeridiem}
              size="medium"
              itemSpacing="2x"
              layout="stretch"
              numColumns={2}
            />
          </View>
        )}
      </View>
    </ControlFrame>
  );
}

/**
 * The two widths add up to the whole row; the 8 between the controls comes out of the entry's
 * share.
 */
const styles = StyleSheet.create({
  whole: { width: '100%' },
  row: { flexDirection: 'row' },
  entry: { width: '66.67%', paddingRight: 8 },
  meridiem: { width: '33.33%' },
});
