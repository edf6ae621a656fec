/*
 * Offers a box to tick for keeping the address and, while it is ticked, a field for the name to
 * keep it under. Both are held in the surrounding form's values, so nothing is sent from here.
 */
import { useFormikContext } from 'formik';
import { useIsAuthenticatorEnabled } from '@/core/session';
import { translate } from '@/i18n';
import { CheckBox } from '@/ui/kit/CheckBox';
import { Input } from '@/ui/kit/Input';
import type { WithdrawalValues } from '../form/values';
import type { ModeFormProps } from './props';
import { useFormText } from './useFormText';

/** Keeps the address for the next time. That takes a code, so only who has codes is asked. */
export function SaveAddress({ faults }: ModeFormProps) {
  const { values, setFieldValue } = useFormikContext<WithdrawalValues>();
  const name = useFormText('address_name', faults);
  // The condition is itself a hook and stands after the others, so the same hooks run on each
  // render, whether or not the box is shown.
  if (!useIsAuthenticatorEnabled()) return null;
  return (
    <>
      <CheckBox
        testID="save-address"
        checked={values.saves_address}
        title={translate('withdrawal_save_address')}
        onPress={() => void setFieldValue('saves_address', !values.saves_address)}
      />
      {values.saves_address && (
        <Input
          {...name}
          testID="address_name"
          label={translate('saved_address_name')}
          placeholder={translate('saved_address_name_example')}
          autoCapitalize="sentences"
          maxLength={50}
        />
      )}
    </>
  );
}
