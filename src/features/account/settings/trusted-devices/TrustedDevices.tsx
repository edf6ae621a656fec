/*
 * Joins the list to the store: loading flag, error text and paging data go down, and a wish to
 * load comes back as getTrustedDevices. The devices themselves do not pass through here, as
 * TrustedDevicesList selects them.
 */
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { getTrustedDevices } from './actions';
import { settingsTrustedDevice } from './slice';
import { TrustedDevicesList } from './TrustedDevicesList';

/** Devices that the user trusts, and the way to end that. */
export function TrustedDevices() {
  const dispatch = useDispatch();
  const { fetching, errorFetching, meta } = useSelector(settingsTrustedDevice.select);
  return (
    <TrustedDevicesList
      loading={fetching}
      error={errorFetching ? translate('fetching_data_error') : undefined}
      meta={meta}
      onLoad={query => dispatch(getTrustedDevices(query))}
    />
  );
}
