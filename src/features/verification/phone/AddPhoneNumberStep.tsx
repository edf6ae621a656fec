/*
 * Takes the phone number and dispatches addPhone with it and a country code. What comes of that
 * returns through the wizard's slice: a refusal of this very number shows at the field, any other
 * error as a message above the button.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { selectReferralCoinGift } from '@/core/session';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { AlerMessage } from './AlerMessage';
import { addPhone } from './actions';
import { giftText } from './giftText';
import { PhoneNumberInputContainer } from './PhoneNumberInputContainer';
import { Purpose } from './Purpose';
import { phoneVerifyWizard } from './slice';

interface AddPhoneNumberStepProps {
  forTransaction?: boolean;
  /** The market's when absent. */
  country?: string;
}

export function AddPhoneNumberStep({ forTransaction, country }: AddPhoneNumberStepProps) {
  const dispatch = useDispatch();
  const here = useServerEnv('country');
  const { asking, error, badPhoneNumber, verifyingPhoneNumber } = useSelector(phoneVerifyWizard.select);
  // Coins that somebody sent may wait for a certain number.
  const gift = useSelector(selectReferralCoinGift);
  // '+84 912 345 678' becomes '+84912345678' for the field; giftText still shows it as it came.
  const giftNumber = gift?.receiver_phone_number.replace(/\s/g, '');
  // Read at the first render only, so later changes in the store don't overwrite what is being
  // typed. With || an empty string gives way to the next candidate.
  const [number, setNumber] = useState(badPhoneNumber || verifyingPhoneNumber || giftNumber || '');
  const [isMissing, setMissing] = useState(false);
  // The reason belongs to the refused number alone: it goes as soon as the field differs, and
  // returns if the same number is typed again.
  const isBad = badPhoneNumber !== '' && number === badPhoneNumber;

  const submit = () => {
    setMissing(!number);
    if (number) dispatch(addPhone({ number, country_code: country?.toLowerCase() ?? here }));
  };
  return (
    <View style={styles.step}>
      <Purpose forTransaction={forTransaction} />
      <PhoneNumberInputContainer
        country={country}
        value={number}
        onChange={setNumber}
        error={isMissing && !number ? translate('phone_number_missing') : isBad ? error : undefined}
        onSubmitEditing={submit}
      />
      {gift && (
        <VText type="l3" color="text600">
          {giftText(gift)}
        </VText>
      )}
      {error && !badPhoneNumber && <AlerMessage error message={error} />}
      <Button fullWidth title={translate('phone_code_request')} loading={asking === 'number'} onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({ step: { gap: 16 } });
