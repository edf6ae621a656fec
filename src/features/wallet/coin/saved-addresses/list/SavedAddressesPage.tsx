/*
 * Lays out the page of saved addresses: the whitelist switch, which needs a loaded user with an
 * authenticator, the paged list, and the sheet for a new address. The list asks for a page through
 * `onLoad`, the routine puts the answer into the slice, and the page draws from there. The plus
 * button and the empty list open the same sheet through `creating`.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { SettingsLayout, useLoadedUser } from '@/features/account/settings';
import { translate } from '@/i18n';
import { Hr } from '@/ui/classic/Hr';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { fetchSavedAddresses, setVisibleCreateSavedAddressForm } from '../actions';
import { CreateSavedAddressSheet } from '../create';
import { WithdrawalWhitelistSetting } from '../whitelist/WithdrawalWhitelistSetting';
import { SavedAddressListView } from './SavedAddressListView';
import { settingsSavedAddresses } from './slice';

/** The addresses that the user sends coins to. */
export function SavedAddressesPage() {
  const dispatch = useDispatch();
  const { loading, creating, error, savedAddresses, meta } = useSelector(settingsSavedAddresses.select);
  const setCreating = (isOpen: boolean) => void dispatch(setVisibleCreateSavedAddressForm(isOpen));
  // Only the cleanup does anything. `creating` lives in the store and outlasts the page, so
  // without this a form left open would be open again on the next visit.
  useEffect(() => () => setCreating(false), []);
  return (
    <SettingsLayout
      testID="saved-addresses-page"
      title={translate('manage_saved_addresses')}
      action={
        <Button
          type="text"
          size="extra-small"
          testID="add-saved-address"
          accessibilityLabel={translate('create_saved_address')}
          left={<Icon name="plus" size={18} color="primaryA" />}
          onPress={() => setCreating(true)}
        />
      }
    >
      <View testID="saved-addresses">
        {useLoadedUser()?.authenticator_enabled && (
          <>
            <WithdrawalWhitelistSetting />
            <Hr size="sm" />
          </>
        )}
        <SavedAddressListView
          {...{ loading, error, meta, savedAddresses }}
          onLoad={({ page }) => dispatch(fetchSavedAddresses({ page: Number(page), perPage: 10 }))}
          onCreate={() => setCreating(true)}
        />
      </View>
      <CreateSavedAddressSheet show={creating} setShow={setCreating} />
    </SettingsLayout>
  );
}
