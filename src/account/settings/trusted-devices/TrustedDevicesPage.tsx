/*
 * Connects the list of trusted devices to its slice. The list asks for data through `onLoad` with
 * a query, which is dispatched; the results come back as `meta` and the loading and error flags.
 */
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { SettingsLayout } from '../SettingsLayout';
import { getTrustedDevices } from './actions';
import { settingsTrustedDevice } from './slice';
import { TrustedDevicesList } from './TrustedDevicesList';

/** Devices that the user trusts, and the way to end that. */
export function TrustedDevicesPage() {
  const dispatch = useDispatch();
  // `errorFetching` serves as a yes or no here: its content is not shown, and one general sentence
  // stands for it.
  const { fetching, errorFetching, meta } = useSelector(settingsTrustedDevice.select);
  return (
    <SettingsLayout title={translate('trusted_devices')}>
      <TrustedDevicesList
        loading={fetching}
        error={errorFetching ? translate('fetching_data_error') : undefined}
        meta={meta}
        onLoad={query => dispatch(getTrustedDevices(query))}
      />
    </SettingsLayout>
  );
}
