/*
 * Draws the sound state as a badge and flips it in the store on a press. Nothing is kept here, so
 * label, colour and icon change together when the store does.
 */
import { Pressable } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { toggleMute } from '@/core/notifications/actions';
import { selectCurrentSoundState } from '@/core/notifications/slice';
import { translate } from '@/i18n';
import { touchTarget } from '@/ui/base/touchTarget';
import { CounterBadge } from './CounterBadge';

/** Whether a notification makes a sound. */
export function SystemSound() {
  const dispatch = useDispatch();
  // True means silence, although the selector's name speaks of sound: it picks the off label, the
  // danger colour and the crossed-out state of the icon.
  const muted = useSelector(selectCurrentSoundState);
  return (
    <Pressable
      role="button"
      testID="sound-notification-control"
      accessibilityLabel={translate(muted ? 'notifications_sound_off' : 'notifications_sound_on')}
      onPress={() => dispatch(toggleMute())}
      style={touchTarget(20)}
    >
      <CounterBadge variant={muted ? 'danger' : 'secondary'} icon={muted ? 'volume-off' : 'volume'} />
    </Pressable>
  );
}
