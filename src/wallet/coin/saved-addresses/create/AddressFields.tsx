import { useFormikContext } from 'formik';
import { useSelector } from 'react-redux';
import { displayCurrency, displayCurrencyName } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { CoinIconWithText } from '@/ui/components/CoinIconWithText';
import { Dropdown } from '@/ui/kit/Dropdown';
import { Input } from '@/ui/kit/Input';
import { savedAddress } from './slice';
import { UniversalAddressNotice } from './UniversalAddressNotice';
import type { SavedAddressValues } from './values';

/** Stands for every coin of a network. */
const EVERY_COIN = '';

/** Which coin, and where to. */
export function AddressFields() {
  const { values, errors, touched, setFieldValue, setFieldTouched } = useFormikContext<SavedAddressValues>();
  const { address_was_saved } = useSelector(savedAddress.select);
  const coins = useServerEnv('depositable_and_withdrawable_coins', []);
  const isKnown = address_was_saved?.coin_address === values.coin_address.trim();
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
            label: (
              <CoinIconWithText icon={coin}>{`${displayCurrencyName(coin)} ${displayCurrency(coin)}`}</CoinIconWithText>
            ),
          })),
        ]}
        value={values.coin_currency}
        onSelect={coin => void setFieldValue('coin_currency', coin)}
      />
      {values.coin_currency === EVERY_COIN && <UniversalAddressNotice />}
      <Input
        size="lg"
        id="coin_address"
        label={translate('address')}
        autoComplete="off"
        value={values.coin_address}
        onChangeText={text => void setFieldValue('coin_address', text)}
        onBlur={() => void setFieldTouched('coin_address')}
        error={(touched.coin_address && errors.coin_address) || (isKnown && address_was_saved?.error)}
      />
    </>
  );
}
