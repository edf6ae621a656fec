/*
 * Gets a code through the device's biometric check and passes it to onConfirm, as a typed one
 * would be. If touch id isn't enabled on this device, it shows the words for that and no confirm
 * button, but still the other ways and the way out.
 */
import { View } from 'react-native';
import { confirmWithTouchId } from '@/core/biometrics';
import { useCurrentUserDetails } from '@/core/session';
import { translate } from '@/i18n';
import { usePressOnce } from '@/ui/base/usePressOnce';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import type { WayProps } from './ways';

/** Confirms with a fingerprint or face, on the device that holds the user's key. */
export function TouchId({
  Frame,
  title,
  touchIdEnabledOnCurrentDevice,
  submitting,
  refusal,
  onConfirm,
  elsewhere,
  trust,
  otherWays,
  cancel,
}: WayProps & { touchIdEnabledOnCurrentDevice: boolean }) {
  const { currentUserId = '' } = useCurrentUserDetails();
  // isWorking keeps the button loading while the prompt is open; submitting does so once the code
  // is on its way.
  const { press, isWorking: isTouchIdConfirming } = usePressOnce(async () => {
    // Who was not recognised has been told so, and can try again.
    const code = await confirmWithTouchId(currentUserId, title).catch(() => undefined);
    // After a failed prompt the code is undefined, and nothing is sent.
    if (code) onConfirm(code);
  });
  // Stands below the hooks, since React needs them to run in the same order at each render.
  if (!touchIdEnabledOnCurrentDevice)
    return (
      <Frame title={title} cancel={cancel}>
        {otherWays}
        <VText color="text600">{elsewhere}</VText>
      </Frame>
    );
  return (
    <Frame
      title={title}
      cancel={cancel}
      nextStep={
        <Button
          fullWidth
          title={translate('button_confirm')}
          loading={submitting || isTouchIdConfirming}
          onPress={press}
        />
      }
    >
      {otherWays}
      <VText color="text600">{translate('confirm_by_touch_id')}</VText>
      {refusal && (
        <View role="alert">
          <VText color="red500">{refusal}</VText>
        </View>
      )}
      {trust}
    </Frame>
  );
}
