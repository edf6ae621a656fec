/*
 * Takes a new anti-phishing code together with an authenticator code and dispatches both once the
 * new code has the right form. The slice tells whether a change is under way and which
 * authenticator code was refused. After a success the fields are mounted afresh.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Input } from '@/ui/kit/Input';
import { OTPInput } from '@/ui/kit/OTPInput';
import { useCodeEntry } from '../../code-entry';
import { updateAntiPhishingCode } from './actions';
import { antiPhishingCode } from './slice';

/**
 * Four to twenty digits or letters from a to z, in either case: 'baobab7' passes, 'abc' is too
 * short.
 */
const FORM = /^[\da-z]{4,20}$/i;

/** The new code, and the proof that it is really the user who sets it. */
export function AntiPhishingCodeForm() {
  const [round, setRound] = useState(0);
  // A new key makes React drop the old fields and their state, which empties both inputs after a
  // save.
  return <Fields key={round} onSaved={() => setRound(round + 1)} />;
}

function Fields({ onSaved }: { onSaved: () => void }) {
  const dispatch = useDispatch();
  const { updatingAntiPhishingCode, wrongAuthyCode } = useSelector(antiPhishingCode.select);
  const [wanted, setWanted] = useState('');
  const [isLeft, setLeft] = useState(false);
  const { code, send, field } = useCodeEntry(authyCode => {
    // A new code of the wrong form stops here, even when the authenticator code is complete.
    if (FORM.test(wanted))
      dispatch(updateAntiPhishingCode({ antiPhishingCode: wanted, authyCode, successCallback: onSaved }));
  });
  const save = () => {
    // Pressing the button counts as leaving the field, so a wrong form shows its error at once.
    setLeft(true);
    send();
  };
  // The refusal belongs to one code: after '111111' was refused, typing '222222' clears the error,
  // and typing '111111' again brings it back. While a change is being sent it stays hidden.
  const isRefused = code !== '' && code === wrongAuthyCode && !updatingAntiPhishingCode;
  return (
    <View style={styles.form}>
      <Input
        id="antiPhishingCode"
        label={translate('anti_phishing_new')}
        info={translate('anti_phishing_form')}
        value={wanted}
        error={isLeft && !FORM.test(wanted) && translate('anti_phishing_form')}
        onChangeText={setWanted}
        onBlur={() => setLeft(true)}
      />
      <OTPInput
        testID="authy-code"
        label={translate('enter_authenticator_code')}
        disabled={updatingAntiPhishingCode}
        {...field}
        onSubmit={save}
        error={field.error || (isRefused && translate('authenticator_code_wrong'))}
      />
      <Button fullWidth title={translate('buttonUpdate')} loading={updatingAntiPhishingCode} onPress={save} />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 16 } });
