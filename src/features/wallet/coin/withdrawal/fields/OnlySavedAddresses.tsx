/*
 * Fills the target of a withdrawal from saved addresses, with no field to type one. A chosen row's
 * address and tag go into the form, while its network goes up through switchLayer.
 */
import { useFormikContext } from 'formik';
import { translate } from '@/i18n';
import { KitField } from '@/ui/kit/KitField';
import { VText } from '@/ui/kit/VText';
import type { WithdrawalValues } from '../form/values';
import { AddressManagementAnchor } from './AddressManagementAnchor';
import type { ModeFormProps } from './props';
import { SavedAddressList } from './SavedAddressList';

/** The user lets coins go to their own addresses and nowhere else. */
export function OnlySavedAddresses({ coinCurrency, switchLayer, faults }: ModeFormProps) {
  const { touched, setFieldValue } = useFormikContext<WithdrawalValues>();
  return (
    <>
      <VText>{translate('withdrawal_whitelist_setting_notice_message_1')}</VText>
      <KitField error={touched.coin_address && faults.coin_address && translate('withdrawal_saved_address_missing')}>
        <SavedAddressList
          coinCurrency={coinCurrency}
          onChoose={({ coin_address, destination_tag, coin_layer }) => {
            // These writes belong together: findSaved compares address, tag and network, and its
            // match is what makes WithdrawalToWalletForm show SavedTarget in place of this list.
            void setFieldValue('coin_address', coin_address);
            void setFieldValue('destination_tag', destination_tag);
            // An entry without a network clears the choice, so one picked earlier is not carried
            // over.
            switchLayer(coin_layer ?? null);
          }}
        />
      </KitField>
      <AddressManagementAnchor />
    </>
  );
}
