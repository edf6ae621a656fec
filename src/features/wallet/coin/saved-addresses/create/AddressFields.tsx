/*
 * Asks for the coin and the address when neither is known beforehand. Both are written straight
 * into the surrounding Formik form, so this must be drawn inside its provider. The address can
 * change in two ways, by editing or by being taken over whole, and only the second also sets the
 * tag.
 */
import { useFormikContext } from 'formik';
import { useSelector } from 'react-redux';
import { coinLabel } from '@/core/amounts/coinLabel';
import { useServerEnv } from '@/core/env';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { Dropdown } from '@/ui/kit/Dropdown';
import { KitField } from '@/ui/kit/KitField';
import { AddressEntry } from '../../withdrawal/fields';
import { selectSavedBefore } from './slice';
import { UniversalAddressNotice } from './UniversalAddressNotice';
import type { SavedAddressValues } from './values';

/** Stands for every coin of a network. */
const EVERY_COIN = '';

/** Which coin, and where to. */
export function AddressFields() {
  // `coin_currency` is `undefined` until something is chosen, which differs from `EVERY_COIN`: the
  // notice about universal addresses waits for a real choice.
  const { values, errors, touched, setFieldValue, setFieldTouched } = useFormikContext<SavedAddressValues>();
  // Matched against the address now in the field, so the message goes as soon as the address is
  // edited and returns if the same one is entered again.
  const savedBefore = useSelector((state: RootState) => selectSavedBefore(state, values.coin_address));
  const coins = useServerEnv('depositable_and_withdrawable_coins', []);
  return (
    <>
      <Dropdown
        showSearch
        size="lg"
        testID="saved-address-coin"
        label={translate('saved_address_coin')}
        placeholder={translate('saved_address_choose_coin')}
        modalProps={{ shouldPreventMultiModal: false }}
        options={[
          { value: EVERY_COIN, label: translate('universal_address_title') },
          ...coins.map(coin => ({
            value: coin,
            label: <CoinIconWithText icon={coin}>{coinLabel(coin)}</CoinIconWithText>,
          })),
        ]}
        value={values.coin_currency}
        onSelect={coin => void setFieldValue('coin_currency', coin)}
      />
      {values.coin_currency === EVERY_COIN && <UniversalAddressNotice />}
      <KitField label={translate('address')}>
        <AddressEntry
          id="coin_address"
          value={values.coin_address}
          error={(touched.coin_address && errors.coin_address) || savedBefore}
          onChange={address => void setFieldValue('coin_address', address)}
          onTake={(address, tag = '') => {
            // The tag is overwritten together with the address, so that the tag of an earlier
            // address doesn't stay with a new one. Marking the field as touched lets a fault show
            // at once, without waiting for a blur.
            void setFieldValue('coin_address', address);
            void setFieldValue('destination_tag', tag);
            void setFieldTouched('coin_address');
          }}
          onBlur={() => void setFieldTouched('coin_address')}
        />
      </KitField>
    </>
  );
}
