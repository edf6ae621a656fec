/*
 * Asks for a code in a dialog and hands it to whoever opened it, together with the choice to trust
 * this device. The answer comes back through the promise of onCode: a reason goes to the form as
 * its refusal, undefined clears it. Refusal and choice live in the component's own state and not
 * in the confirmations slice, so no action has to be loaded there first.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { checkTouchIdAvailability } from '@/core/biometrics/actions';
import { translate } from '@/i18n';
import { TitleBar } from '@/ui/base/modal/TitleBar';
import { VModal } from '@/ui/classic/VModal';
import { Body } from '@/ui/kit/Body';
import { Button } from '@/ui/kit/Button';
import { WaysForm } from '../WaysForm';
import type { FrameProps } from '../ways';

interface Props {
  /** Gives why the code was refused. With the right one there is nothing left to ask. */
  onCode: (code: string, trustThisDevice: boolean) => Promise<string | undefined>;
  /**
   * Out of reach while a code is being checked: modal, title bar and button hold it back until the
   * answer is there.
   */
  onCancel: () => void;
}

/** Nothing has been paid before the right code is there. */
export function CodeQuestion({ onCode, onCancel }: Props) {
  const dispatch = useDispatch();
  const [trustThisDevice, setTrustThisDevice] = useState(false);
  const [submitting, setSubmitting] = useState(false);
  const [refusal, setRefusal] = useState<string>();
  useEffect(() => void dispatch(checkTouchIdAvailability()), []);

  // A code that comes in while another is being checked is dropped. The old refusal goes first, so
  // that it doesn't stand beside the new try. The right code leaves no refusal and the dialog
  // still open: taking it away is up to the caller.
  const confirm = async (code: string) => {
    if (submitting) return;
    setSubmitting(true);
    setRefusal(undefined);
    setRefusal(await onCode(code, trustThisDevice));
    setSubmitting(false);
  };
  const title = translate('confirm_it_is_you');
  return (
    <VModal open label={title} onClose={submitting ? undefined : onCancel}>
      <View testID="code-question" style={styles.frame}>
        <TitleBar title={title} onClose={submitting ? () => {} : onCancel} />
        <Body scroll style={styles.body}>
          <WaysForm
            Frame={DialogFrame}
            title={title}
            submitting={submitting}
            refusal={refusal}
            onConfirm={confirm}
            // Nothing waits for them there.
            elsewhere={translate('confirm_on_touch_id_phone')}
            trustThisDevice={trustThisDevice}
            onTrust={setTrustThisDevice}
            cancel={<Button type="light" title={translate('button_cancel')} disabled={submitting} onPress={onCancel} />}
          />
        </Body>
      </View>
    </VModal>
  );
}

/** The dialog has its title already. */
const DialogFrame = ({ nextStep, cancel, children }: FrameProps) => (
  <View style={styles.form}>
    {children}
    <View style={styles.steps}>
      {cancel}
      {nextStep && <View style={styles.step}>{nextStep}</View>}
    </View>
  </View>
);

const styles = StyleSheet.create({
  frame: { flexShrink: 1 },
  body: { padding: 16, gap: 16 },
  form: { gap: 16 },
  steps: { flexDirection: 'row', gap: 12 },
  step: { flex: 1 },
});
