/*
 * Draws the fields of a new saved address, the coin and the address, on top of the Formik form
 * around them. Values, errors and touched marks live in that form, while the slice tells whether
 * an address was already saved. Picking the entry for every coin adds a notice about universal
 * addresses.
 */
import { useFormikContext } from 'formik';
import { useSelector } from 'react-redux';
import { displayCurrency, displayCurrencyName } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { CoinIconWithText } from '@/ui/components/CoinIconWithText';
import { Dropdown } from '@/ui/kit/Dropdown';
import { KitField } from '@/ui/kit/KitField';
import { AddressEntry } from '../../withdrawal/fields';
import { savedAddress } from './slice';
import { UniversalAddressNotice } from './UniversalAddressNotice';
import type { SavedAddressValues } from './values';

/** Stands for every coin of a network. */
const EVERY_COIN = '';

/** "Tether USDT", but "XRP" once. */
const nameOf = (coin: string) => [...new Set([displayCurrencyName(coin), displayCurrency(coin)])].join(' ');

/** Which coin, and where to. */
export function AddressFields() {
  // The component must stand inside a Formik form, which owns the values; it keeps no state of its
  // own.
  const { values, errors, touched, setFieldValue, setFieldTouched } = useFormikContext<SavedAddressValues>();
  const { address_was_saved } = useSelector(savedAddress.select);
  // Until the server's list is there the dropdown offers the universal entry alone.
  const coins = useServerEnv('depositable_and_withdrawable_coins', []);
  // The slice's error is tied to the address it was about. If "abc" was already saved, the error
  // shows for "abc" and goes as soon as the field says "abcd". Unlike the form's own error, it
  // does not wait for the field to be touched.
  const isKnown = address_was_saved?.coin_address === values.coin_address;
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
            label: <CoinIconWithText icon={coin}>{nameOf(coin)}</CoinIconWithText>,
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
          error={(touched.coin_address && errors.coin_address) || (isKnown && address_was_saved?.error)}
          onChange={address => void setFieldValue('coin_address', address)}
          onTake={(address, tag = '') => {
            void setFieldValue('coin_address', address);
            // An address that is taken over replaces the tag too. Without one the tag becomes
            // empty, so that the tag of an earlier address does not stay with the new one. Typing,
            // by contrast, leaves the tag alone.
            void setFieldValue('destination_tag', tag);
            // The form's error shows only on a touched field, and an address can be taken without
            // the field ever losing focus.
            void setFieldTouched('coin_address');
          }}
          onBlur={() => void setFieldTouched('coin_address')}
        />
      </KitField>
    </>
  );
}
