/*
 * Picks the hour at which the schedule buys and names the clock it goes by: local time if the zone
 * is the user's own, otherwise the zone's place.
 */
import { beforeValue, translate } from '@/i18n';
import { TimePicker } from '@/ui/classic/TimePicker';
import { KitField } from '@/ui/kit/KitField';
import { VText } from '@/ui/kit/VText';
import { isOwnClock, placeOf } from '../timeZone';
import { useFormValue } from './useFormValue';

/** A phone's picker has minutes, too. */
const wholeHour = (time: Date) => new Date(new Date(time).setMinutes(0, 0, 0));

export function ScheduleTimeField() {
  // Picks are cut to the hour, never rounded up: 14:35 is kept as 14:00. The picker's own Date is
  // copied, not altered.
  const [time, setTime] = useFormValue('time');
  // Only read here, so picking another time leaves the zone as it is.
  const [timeZone] = useFormValue('time_zone');
  const clock = isOwnClock(timeZone) ? translate('local_time') : placeOf(timeZone);
  return (
    <KitField
      label={
        <>
          {beforeValue(translate('time'))}
          <VText type="l3">({clock})</VText>
        </>
      }
      help={
        <VText type="l4" color="text500" style={{ marginTop: 6 }}>
          {translate('recurring_buy_time_warning')}
        </VText>
      }
    >
      <TimePicker
        testID="time"
        value={time}
        onChange={chosen => setTime(wholeHour(chosen))}
        stepValue={1}
        stepUnit="hour"
        minuteEditable={false}
      />
    </KitField>
  );
}
