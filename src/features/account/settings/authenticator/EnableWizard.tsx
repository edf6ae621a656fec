/*
 * Draws the wizard that sets up an authenticator, one step at a time. The step number comes from
 * outside: a step asks to move on through onNext, and the last one hands its codes to onSubmit.
 * The steps take the same props, so one line can draw whichever is current, with a way out below
 * it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { WayOut } from '@/ui/kit/WayOut';
import { ZorvQR } from '@/ui/media';
import type { EnableValues } from './actions';
import { DownloadLinks } from './DownloadLinks';
import { EnableForm } from './EnableForm';
import type { AuthenticatorInfo } from './records';

interface StepProps {
  /**
   * Handed to each step, though just SetUp reads it.
   */
  authenticatorInfo: AuthenticatorInfo;
  submitting: boolean;
  onNext: () => void;
  onSubmit: (values: EnableValues) => void;
  /**
   * Called by the way out below the step, not by the steps themselves.
   */
  onCancel: () => void;
}

const Next = ({ onNext }: Pick<StepProps, 'onNext'>) => (
  <Button fullWidth title={translate('next_btn')} onPress={onNext} />
);

const Download = ({ onNext }: StepProps) => (
  <Step title={translate('download_authenticator_application_title')}>
    {translate('download_authenticator_application_guide')}
    <DownloadLinks />
    <Next onNext={onNext} />
  </Step>
);

/** Who reads this on the phone that will show the codes can't scan it: the key can be copied. */
const SetUp = ({ authenticatorInfo: { otpauth_url, secret }, onNext }: StepProps) => (
  <Step title={translate('scan_authenticator_qr_code_title')}>
    {translate('scan_authenticator_qr_code_guide')}
    <ZorvQR text={otpauth_url} center hasBorder testID="authenticator-qr-code" />
    <VText color="text600">{translate('authenticator_key_guide')}</VText>
    <CopiableArea value={secret} name={translate('authenticator_key')} textTruncate={false} />
    <Next onNext={onNext} />
  </Step>
);

/**
 * Has no Next, being the last step: the form brings its own button.
 */
const Code = ({ submitting, onSubmit }: StepProps) => (
  <Step title={translate('enter_authenticator_code_title')}>
    {translate('enter_authenticator_code_guide')}
    <EnableForm submitting={submitting} onSubmit={onSubmit} />
  </Step>
);

/**
 * Declared below the steps that use it, which works because they read it when they are drawn,
 * after the module has loaded.
 */
const Step = ({ title, children }: { title: string; children: ReactNode }) => (
  <>
    <VText type="h6" heading={3}>
      {title}
    </VText>
    {children}
  </>
);

/**
 * The position is the step number: 0 Download, 1 SetUp, 2 Code. The array reads these constants
 * while the module loads, so it must stay below them.
 */
const steps = [Download, SetUp, Code];

/** Gets an app, gives it the user's key, and sees that it shows the right codes. */
export function EnableWizard({ step, ...props }: StepProps & { step: number }) {
  // A step outside 0 to 2, such as -1 or 3, gives undefined, and nothing is drawn, not even the
  // way out.
  const Current = steps[step];
  return (
    Current && (
      <View style={styles.step}>
        <Current {...props} />
        <WayOut title={translate('setting_not_now')} onPress={props.onCancel} />
      </View>
    )
  );
}

const styles = StyleSheet.create({ step: { gap: 16 } });
