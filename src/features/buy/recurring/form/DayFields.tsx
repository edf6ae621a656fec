/*
 * Two dropdowns for the day on which a schedule buys, each bound to its own value in the form. The
 * form mounts the one that the frequency calls for, so a daily plan shows neither.
 */
import { translate, withColon } from '@/i18n';
import { Dropdown } from '@/ui/kit/Dropdown';
import { DAYS } from '../planText';
import { useFormValue } from './useFormValue';

/** As calendars here begin. */
const MONDAY_FIRST = [1, 2, 3, 4, 5, 6, 0] as const;

export function DayOfWeekField() {
  // Days are numbered from 0 for Sunday, so the fallback of 1 is Monday.
  const [day, setDay] = useFormValue('day_of_week', 1);
  return (
    <Dropdown
      testID="day-of-week-select"
      size="lg"
      label={withColon(translate('day_of_week'))}
      options={MONDAY_FIRST.map(value => ({ value, label: translate(DAYS[value]) }))}
      value={day}
      onSelect={setDay}
    />
  );
}

/**
 * Both 'DAY' and 'day' become 'Day'; an empty text stays empty.
 */
const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

/** Later days are missing in some months. */
const LAST_DAY = 28;

export function DayOfMonthField() {
  const [day, setDay] = useFormValue('day_of_month', 1);
  return (
    <Dropdown
      testID="day-of-month-select"
      size="lg"
      label={withColon(capitalised(translate('time_format_day')))}
      options={Array.from({ length: LAST_DAY }, (_, index) => ({ value: index + 1, label: String(index + 1) }))}
      value={day}
      onSelect={setDay}
    />
  );
}
