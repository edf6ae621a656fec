/*
 * Tells the user that touch id is on and offers to turn it off. With a usable key on this device
 * the button starts the routine that asks for a touch; otherwise it leads to the page for a lost
 * touch id.
 */
import { useDispatch, useSelector } from 'react-redux';
import { selectHasTouchIdKey, selectTouchIdAvailable } from '@/core/biometrics';
import { startDisableTouchId } from '@/core/biometrics/actions';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { touchIdSettings } from './slice';

/** Touch id is on: here, where one touch turns it off, or by a key that this device doesn't have, or has lost. */
export function TouchIdEnabled() {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const { submitting } = useSelector(touchIdSettings.select);
  // Both selectors are hooks and must run on every render. Joined by && the second would be
  // skipped whenever the first is false, which breaks the order of hooks. Available but without a
  // key gives [true, false], so false.
  const isHere = [useSelector(selectTouchIdAvailable), useSelector(selectHasTouchIdKey)].every(Boolean);
  return (
    <>
      <VText color="text600">{translate(isHere ? 'touch_id_on_here' : 'touch_id_on_elsewhere')}</VText>
      <VText color="text600">{translate('money_stops_then')}</VText>
      {isHere ? (
        <Button
          fullWidth
          type="light"
          title={translate('touch_id_turn_off')}
          loading={submitting}
          onPress={() => dispatch(startDisableTouchId())}
        />
      ) : (
        <Button
          fullWidth
          type="light"
          title={translate('touch_id_turn_off')}
          onPress={() => stateGo({ type: 'root.settings.lost_touch_id' })}
        />
      )}
    </>
  );
}
