/*
 * Takes a code and dispatches the removal with it. The outcome comes back through the phoneRemove
 * slice: whether it is running, done, failed with a message, or which code was wrong. Only the
 * typed code is local state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { translate } from '@/i18n';
import { TwoColCompact } from '@/ui/classic/TwoColCompact';
import { Button } from '@/ui/kit/Button';
import { OTPInput } from '@/ui/kit/OTPInput';
import { VText } from '@/ui/kit/VText';
import { confirmRemovePhoneNumber } from './actions';
import { phoneRemove } from './slice';

const LENGTH = 6;

/** The number goes with a code of the authenticator app. */
export function RemovePhoneForm({ onCancel }: { onCancel(): void }) {
  const dispatch = useDispatch();
  const { confirming, confirmed, confirmError, wrongAuthyCode } = useSelector(phoneRemove.select);
  const [code, setCode] = useState('');
  // Success closes the dialog by the same callback as the cancel button.
  useUpdate(() => {
    if (confirmed) onCancel();
  }, [confirmed]);

  // The message belongs to the refused code, not to the field. After 111111 was refused, typing
  // 111112 makes the two differ and the message goes. An empty field never counts as wrong.
  const isWrong = code !== '' && code === wrongAuthyCode && !confirming;
  const error = isWrong ? translate('phone_wrong_authenticator_code') : confirmError;
  const remove = () => {
    // The button is disabled below six characters, but the input's onSubmit ends up here too, so
    // the length is checked again.
    if (code.length === LENGTH) dispatch(confirmRemovePhoneNumber(code));
  };
  return (
    <View style={styles.form}>
      <VText>{translate('phone_remove_consequence')}</VText>
      <OTPInput
        autoFocus
        testID="authenticator-code"
        label={translate('phone_authenticator_code')}
        error={error}
        onChange={setCode}
        onSubmit={remove}
      />
      <TwoColCompact
        leftCol={<Button fullWidth type="light" title={translate('cancel')} disabled={confirming} onPress={onCancel} />}
        rightCol={
          <Button
            fullWidth
            title={translate('phone_remove')}
            disabled={code.length < LENGTH}
            loading={confirming}
            onPress={remove}
          />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 16 } });
