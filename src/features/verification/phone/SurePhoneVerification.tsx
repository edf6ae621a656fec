/*
 * Asks for the code and dispatches verifyPhone with it and the number it was sent to. The slice
 * gives back the error and what is being asked, which also governs the ways out below: another
 * code, another number, or support. Steps mounts this component anew for each otpRetryCount, so
 * its local state belongs to one code.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { serverSeconds } from '@/core/clock';
import { translate } from '@/i18n';
import { readableNumber } from '@/ui/base/phone/phoneNumbers';
import { Button } from '@/ui/kit/Button';
import { OTPInput } from '@/ui/kit/OTPInput';
import { VText } from '@/ui/kit/VText';
import { AnotherCode } from './AnotherCode';
import { changePhoneNumber, verifyPhone } from './actions';
import { NoCode } from './NoCode';
import { phoneVerifyWizard } from './slice';

const LENGTH = 6;

/** The code that was sent proves that the number is the user's own. */
export function SurePhoneVerification() {
  const dispatch = useDispatch();
  const wizard = useSelector(phoneVerifyWizard.select);
  const { asking, error, verifyingPhoneNumber, verificationMethod } = wizard;
  // Whoever comes back later has been called already.
  const [isNew] = useState(wizard.otpRequestCountdownEndedAtTimestamp > serverSeconds());
  // isNew is fixed at mount, so the sentence doesn't change when the countdown runs out. It
  // matters for calls only; a texted code has one wording.
  const called = isNew ? 'phone_code_called' : 'phone_code_awaited';
  const [code, setCode] = useState('');
  const [isIncomplete, setIncomplete] = useState(false);
  // A completed field passes its code in directly; the button and the submit key pass what `code`
  // holds.
  const verify = (otp: string) => {
    setIncomplete(otp.length < LENGTH);
    // Five digits only raise the flag; nothing is sent until there are six.
    if (otp.length === LENGTH) dispatch(verifyPhone({ number: verifyingPhoneNumber, otp }));
  };
  // The hint about a short code hides the server's error, and goes once the sixth digit is in.
  const wrong = isIncomplete && code.length < LENGTH ? translate('phone_code_incomplete') : error;
  const number = readableNumber(verifyingPhoneNumber);
  return (
    <View style={styles.step}>
      <VText>{translate(verificationMethod === 'call' ? called : 'phone_code_texted', { number })}</VText>
      <OTPInput
        autoFocus
        testID="phone-code"
        error={wrong}
        onChange={setCode}
        onComplete={verify}
        onSubmit={() => verify(code)}
      />
      <Button
        fullWidth
        title={translate('phone_code_check')}
        loading={asking === 'code'}
        onPress={() => verify(code)}
      />
      <View style={styles.others}>
        <AnotherCode />
        <Button
          type="text"
          size="small"
          paddingHorizontal="0x"
          title={translate('phone_use_other_number')}
          disabled={asking !== null}
          onPress={() => dispatch(changePhoneNumber())}
        />
      </View>
      <NoCode />
    </View>
  );
}

const styles = StyleSheet.create({
  step: { gap: 16 },
  others: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
});
