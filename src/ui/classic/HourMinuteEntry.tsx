/*
 * Draws two short numeric fields with a colon between them, followed by a minus and a plus icon.
 * It keeps no state: both strings come from the parent, and typing, leaving a field and stepping
 * all go back to it through the handlers.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n/translate';
import { FieldBox } from '../base/field/FieldBox';
import { TextEntry } from '../base/field/TextEntry';
import { VText } from '../kit/VText';
import { Icon } from './Icon';

interface HourMinuteEntryProps {
  /**
   * When false, only the minute field is disabled; the hour field and both step icons still
   * respond.
   */
  minuteEditable: boolean;
  hourString: string;
  minuteString: string;
  handleChangeHour(text: string): void;
  handleChangeMinute(text: string): void;
  handleBlurHour(): void;
  handleBlurMinute(): void;
  handleIncreaseTime(): void;
  handleDecreaseTime(): void;
}

/**
 * `inputMode` merely asks for a numeric keyboard and `maxLength` stops at two characters, so "99"
 * or an empty text can still reach the change handlers. Checking the range is left to the parent.
 */
const digits = { inputMode: 'numeric', maxLength: 2, selectTextOnFocus: true } as const;

/** Hour and minute, typed or stepped through. */
export const HourMinuteEntry = ({ minuteEditable, hourString, minuteString, ...handle }: HourMinuteEntryProps) => (
  <FieldBox height={44}>
    <View style={styles.time}>
      <TextEntry
        {...digits}
        accessibilityLabel={translate('ui_hour')}
        value={hourString}
        onChangeText={handle.handleChangeHour}
        onBlur={handle.handleBlurHour}
        style={styles.number}
      />
      <VText type="l2">:</VText>
      <TextEntry
        {...digits}
        accessibilityLabel={translate('ui_minute')}
        disabled={!minuteEditable}
        value={minuteString}
        onChangeText={handle.handleChangeMinute}
        onBlur={handle.handleBlurMinute}
        style={styles.number}
      />
    </View>
    <View style={styles.steps}>
      <Icon icon="minus" size={20} accessibilityLabel={translate('ui_earlier')} onClick={handle.handleDecreaseTime} />
      <Icon icon="plus" size={20} accessibilityLabel={translate('ui_later')} onClick={handle.handleIncreaseTime} />
    </View>
  </FieldBox>
);

/**
 * Both number fields are fixed at 28 wide, so the colon stays put whatever is typed, and the
 * automatic start margin pushes the step icons to the far end.
 */
const styles = StyleSheet.create({
  // Hours stand left of minutes in every language.
  time: { direction: 'ltr', flexDirection: 'row', alignItems: 'center', gap: 4 },
  number: { flexGrow: 0, flexShrink: 0, flexBasis: 28, alignSelf: 'stretch', textAlign: 'center' },
  steps: { flexDirection: 'row', alignItems: 'center', gap: 24, marginStart: 'auto' },
});
