/*
 * Joins the store to the list: the slice's state goes in as props, and onLoad turns a query into
 * loadDevices, which the routine answers by filling that same slice.
 */
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { SettingsLayout } from '../SettingsLayout';
import { loadDevices } from './actions';
import { DeviceList } from './DeviceList';
import { deviceManagement } from './slice';

/** Where the account is open, and was. */
export function DevicesPage() {
  const dispatch = useDispatch();
  return (
    <SettingsLayout testID="devices-page" title={translate('device_management')}>
      <DeviceList {...useSelector(deviceManagement.select)} onLoad={query => dispatch(loadDevices(query))} />
    </SettingsLayout>
  );
}
