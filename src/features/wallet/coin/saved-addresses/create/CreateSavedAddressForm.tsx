/*
 * Lays out the fields of the form that saves an address, ending with the authenticator code.
 * Values and faults come from Formik, while the state of the request, `loading` and the refused
 * code, comes from the store. The code field submits the form itself, so the sheet's button isn't
 * the only way to send it.
 */
import { useFormikContext } from 'formik';
import { useSelector } from 'react-redux';
import { useIsWithdrawalWhitelistEnabled } from '@/core/session';
import { translate } from '@/i18n';
import { Input } from '@/ui/kit/Input';
import { OTPInput } from '@/ui/kit/OTPInput';
import { VText } from '@/ui/kit/VText';
import { AddressFields } from './AddressFields';
import { KnownAddress } from './KnownAddress';
import { NetworkField } from './NetworkField';
import { savedAddress } from './slice';
import { hasTag, type SavedAddressValues } from './values';

/** `isGiven`: the address is known, and only what it lacks is asked for. */
export function CreateSavedAddressForm({ isGiven }: { isGiven: boolean }) {
  // Faults of the tag and the name show only once their field was touched, so an untouched form
  // doesn't open full of errors.
  const { values, errors, touched, setFieldValue, setFieldTouched, submitForm } =
    useFormikContext<SavedAddressValues>();
  const { loading, wrongAuthyCode } = useSelector(savedAddress.select);
  // Then a new address opens a way out, and its owner has time to notice.
  const stopsMoney = useIsWithdrawalWhitelistEnabled();
  // The refusal belongs to one code, not to the field. If 123456 was refused, the error shows
  // while 123456 stands there and goes when a digit changes, with no action needed to clear it.
  // The first check keeps an emptied field free of the error.
  const isRefused = values.authy_code !== '' && values.authy_code === wrongAuthyCode;
  return (
    <>
      {isGiven ? <KnownAddress /> : <AddressFields />}
      <NetworkField />
      {hasTag(values) && (
        <Input
          id="destination_tag"
          label={translate('destination_tag')}
          info={translate('saved_address_tag_info')}
          value={values.destination_tag}
          onChangeText={text => void setFieldValue('destination_tag', text)}
          onBlur={() => void setFieldTouched('destination_tag')}
          error={touched.destination_tag && errors.destination_tag}
        />
      )}
      <Input
        id="address_name"
        label={translate('saved_address_name')}
        placeholder={translate('saved_address_name_example')}
        autoCapitalize="sentences"
        maxLength={50}
        value={values.address_name}
        onChangeText={text => void setFieldValue('address_name', text)}
        onBlur={() => void setFieldTouched('address_name')}
        error={touched.address_name && errors.address_name}
      />
      {stopsMoney && <VText color="text600">{translate('money_stops_then')}</VText>}
      <OTPInput
        testID="authy-code"
        label={translate('enter_authenticator_code')}
        disabled={loading}
        onChange={code => void setFieldValue('authy_code', code)}
        onSubmit={() => void submitForm()}
        error={isRefused && translate('authenticator_code_wrong')}
      />
    </>
  );
}
