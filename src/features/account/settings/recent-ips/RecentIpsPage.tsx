/*
 * Lists the addresses from which the account was used, with a way to the devices. The list asks
 * for a page through onLoad, which dispatches the query; the routine fetches it, and the slice
 * gives back the rows, the paging data and the error mark.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { type LoadedList, RouteLink, withLoading } from '@/navigation';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { VText } from '@/ui/kit/VText';
import type { UsedIp } from '../device-management/records';
import { UsedIpRow } from '../device-management/UsedIpRow';
import { SettingsLayout } from '../SettingsLayout';
import { getRecentUsedIps } from './actions';
import { settingsRecentUsedIps } from './slice';

/** Where somebody was who opened the account. Whoever doesn't know a place logs that device out. */
export function RecentIpsPage() {
  const dispatch = useDispatch();
  const { fetching, errorFetching, recentUsedIpsInfo } = useSelector(settingsRecentUsedIps.select);
  return (
    <SettingsLayout title={translate('settings_section_other_recent_used_ips')}>
      <VText color="text600">{translate('recent_logins_text')}</VText>
      <RouteLink to={{ type: 'root.settings.device_management' }}>{translate('recent_logins_to_devices')}</RouteLink>
      <IpList
        loading={fetching}
        error={errorFetching ? translate('fetching_data_error') : undefined}
        meta={recentUsedIpsInfo?.meta}
        ips={recentUsedIpsInfo?.recent_used_ips ?? []}
        onLoad={query => dispatch(getRecentUsedIps(query))}
      />
    </SettingsLayout>
  );
}

/**
 * One address can come back at another time, so the key joins both: the address alone would
 * repeat. The empty box is held back on an error, so that a failed request isn't taken for an
 * empty list.
 */
const IpList = withLoading()(({ ips, error }: LoadedList & { ips: UsedIp[] }) => (
  <View testID="recent-ips">
    {ips.map(one => (
      <UsedIpRow key={`${one.ip} ${one.created_at}`} {...one} />
    ))}
    {ips.length === 0 && !error && <EmptyBox title={translate('generic_empty')} />}
  </View>
));
