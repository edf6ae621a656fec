/*
 * Takes the number to be proved and dispatches it together with the server's country code. The
 * slice gives back the progress and the errors: one about a refused number stands at the field,
 * any other in a message above the button.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getServerEnvFromStore } from '@/core/env';
import { selectReferralCoinGift } from '@/core/session';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { AlerMessage } from './AlerMessage';
import { addPhone } from './actions';
import { PhoneNumberInputContainer } from './PhoneNumberInputContainer';
import { Purpose } from './Purpose';
import { phoneVerifyWizard } from './slice';

export function AddPhoneNumberStep({ forTransaction }: { forTransaction?: boolean }) {
  const dispatch = useDispatch();
  const { asking, error, badPhoneNumber, verifyingPhoneNumber } = useSelector(phoneVerifyWizard.select);
  // Coins that somebody sent may wait for a certain number.
  const gift = useSelector(selectReferralCoinGift)?.receiver_phone_number.replace(/\s/g, '');
  // The first that is not empty wins: the refused number, the one being verified, then the gift's,
  // where "090 123" becomes "090123". State reads this only on mount, so later news from the store
  // does not overwrite what is typed.
  const [number, setNumber] = useState(badPhoneNumber || verifyingPhoneNumber || gift || '');
  const [isMissing, setMissing] = useState(false);
  // The error belongs to the refused number alone: it goes when the text is edited and returns if
  // the same number is typed again.
  const isBad = badPhoneNumber !== '' && number === badPhoneNumber;

  const submit = () => {
    // Set on submit only, so an untouched empty field shows no error.
    setMissing(!number);
    if (number) dispatch(addPhone({ number, country_code: getServerEnvFromStore('country') }));
  };
  return (
    <View style={styles.step}>
      <Purpose forTransaction={forTransaction} />
      <PhoneNumberInputContainer
        value={number}
        onChange={setNumber}
        error={isMissing && !number ? translate('phone_number_missing') : isBad ? error : undefined}
        onSubmitEditing={submit}
      />
      {error && !badPhoneNumber && <AlerMessage error message={error} />}
      <Button fullWidth title={translate('phone_code_request')} loading={asking === 'number'} onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({ step: { gap: 16 } });
