/*
 * Shows a button in the header while the server's settings hold notices and a flag in the store
 * allows it. The effect raises that flag, and a press raises a second one, which opens the popup.
 */
import { useEffect } from 'react';
import { Pressable } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { toggleSpeakerAlertIcon, toggleSystemMessagesPopup } from '@/core/notifications/actions';
import { selectSpeakerAlertIconDisplayed } from '@/core/notifications/slice';
import { translate } from '@/i18n';
import { touchTarget } from '@/ui/base/touchTarget';
import { Icon } from '@/ui/classic/Icon';

/** Says in the header that the operator has something to tell everybody. */
export function SystemMessages() {
  const dispatch = useDispatch();
  const count = useServerEnv('notice_msgs', []).length;
  const isShown = useSelector(selectSpeakerAlertIconDisplayed);
  // It watches the flag as well as the count: when the flag is cleared while 2 notices remain, it
  // is raised again.
  useEffect(() => {
    // A logout takes it away with all that was the user's.
    if (count > 0 && !isShown) dispatch(toggleSpeakerAlertIcon(true));
  }, [count, isShown, dispatch]);
  // Nothing here lowers the flag when the notices are gone, so the count is checked too.
  if (!isShown || count === 0) return null;
  return (
    <Pressable
      role="button"
      accessibilityLabel={translate('system_messages')}
      testID="zorv-system-messages"
      onPress={() => dispatch(toggleSystemMessagesPopup(true))}
      style={touchTarget(24)}
    >
      <Icon icon="ads" size={24} color="white" bgShape="circle" bgColor="red500" />
    </Pressable>
  );
}
