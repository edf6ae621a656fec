/*
 * Shows the login history of one device page by page. Mounting it or turning the page dispatches a
 * load, the routine's answer lands in the slice under the device's id, and the component reads
 * that entry alone. Several histories can therefore be on screen without sharing a spinner or an
 * error.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Loading } from '@/ui/classic/Loading';
import { PaginationNextPrev } from '@/ui/classic/PaginationNextPrev';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import type { DeviceRecord } from '../records';
import { UsedIpRow } from '../UsedIpRow';
import { loadDeviceLoginRecords } from './actions';
import { deviceLoginRecords } from './slice';

/** The addresses from which one device opened the account, newest first. */
export function LoginRecords({ deviceId }: { deviceId: DeviceRecord['id'] }) {
  const dispatch = useDispatch();
  // A device has no entry before its first load, hence the empty object.
  const { loading, error, records = [], meta } = useSelector(deviceLoginRecords.select)[deviceId] ?? {};
  const [page, setPage] = useState(1);
  const load = () => void dispatch(loadDeviceLoginRecords({ deviceId, page }));
  // load is made anew at each render, so it is left out here: as a dependency it would send a
  // request after every render.
  useEffect(load, [deviceId, page]);

  if (error) return <LoadFailed isPart message={error} onReload={load} />;
  // The page before stays visible while the next one loads; the spinner is for when there is
  // nothing to show.
  if (loading && records.length === 0) return <Loading />;
  return (
    <View style={styles.list}>
      {records.map(one => (
        <UsedIpRow key={`${one.ip} ${one.created_at}`} {...one} />
      ))}
      {records.length === 0 && !loading && <EmptyBox title={translate('generic_empty')} />}
      {(meta?.total_pages ?? 1) > 1 && (
        <PaginationNextPrev page={page} pageCount={meta?.total_pages} onPageChange={setPage} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 8 } });
