import { TimeField } from '@/platform/TimeField';
import { COLORS_PALETTE } from '../base/palette';
import { COLORS } from '../kit/config/colors';
import type { TimePickerProps } from './timePickerProps';
import { countsToTwelve } from './useTimeOfDay';

/** A time of day, chosen with the phone's own picker. */
export const TimePicker = ({ value, onChange, testID }: TimePickerProps) => (
  <TimeField
    testID={testID}
    is24Hour={!countsToTwelve()}
    value={value === undefined || value === '' ? undefined : new Date(value)}
    onChange={time => onChange?.(time)}
    color={COLORS.text800}
    backgroundColor={COLORS_PALETTE['gray-lighter']}
  />
);
