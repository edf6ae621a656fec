/*
 * A button without a title: its icon and its spoken label both follow the flag in the store, and a
 * press dispatches the toggle without keeping any state here.
 */
import { useDispatch, useSelector } from 'react-redux';
import { toggleMute } from '@/core/notifications/actions';
import { selectCurrentSoundState } from '@/core/notifications/slice';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';

/** Whether a notification makes a sound. */
export function SoundSwitch() {
  const dispatch = useDispatch();
  // True means silence, whatever the selector's name suggests.
  const muted = useSelector(selectCurrentSoundState);
  return (
    <Button
      type="text"
      size="small"
      left={<Icon name={muted ? 'volume-off' : 'volume'} size={20} color="primaryA" />}
      accessibilityLabel={translate(muted ? 'notifications_sound_off' : 'notifications_sound_on')}
      onPress={() => dispatch(toggleMute())}
    />
  );
}
