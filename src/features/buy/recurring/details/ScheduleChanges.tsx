/*
 * Offers pause or resume, edit and cancel for a schedule that has not ended. Editing leads to
 * another page by the schedule's id. The other changes are dispatched with the schedule as a wish
 * to confirm, so a press here changes nothing on the server yet.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { type RecurringBuySchedule, SCHEDULE_SCOPES, type ScheduleChange } from '../records';
import { confirmUpdateStatus } from '../status/actions';

/** What can be done with a schedule as it stands. One that has ended is only looked at. */
export function ScheduleChanges({ schedule }: { schedule: RecurringBuySchedule }) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const { id, scope } = schedule;
  if (scope === SCHEDULE_SCOPES.cancelled) return null;
  // Gives back a press handler: ask('cancel') dispatches nothing until the button is pressed.
  const ask = (action: ScheduleChange) => () => void dispatch(confirmUpdateStatus({ schedule, action }));
  // A paused schedule can be resumed, and any other that gets this far can be paused. The word
  // also ends the label's translation key, as in recurring_buy_pause, so it has to fit both uses.
  const turn = scope === SCHEDULE_SCOPES.paused ? 'resume' : 'pause';
  return (
    <View style={styles.buttons}>
      <Button
        style={styles.button}
        paddingHorizontal="2x"
        type={turn === 'resume' ? 'primary' : 'light'}
        title={translate(`recurring_buy_${turn}`)}
        onPress={ask(turn)}
      />
      <Button
        style={styles.button}
        paddingHorizontal="2x"
        type="light"
        title={translate('edit')}
        onPress={() => stateGo({ type: 'root.recurringBuyScheduleEdit', payload: { id } })}
      />
      <Button
        style={styles.button}
        paddingHorizontal="2x"
        type="light"
        title={translate('recurring_buy_cancel')}
        titleProps={{ color: 'red500' }}
        onPress={ask('cancel')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 8 },
  // By the length of their words: none is broken on a phone.
  button: { flexGrow: 1, flexShrink: 1 },
});
