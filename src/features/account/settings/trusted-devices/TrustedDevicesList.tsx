/*
 * Draws a removable row for each visible device. Removing only dispatches the deletion; the row
 * goes when the selector no longer returns that device.
 */
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { VText } from '@/ui/kit/VText';
import { RemovableList, RemovableRow } from '../removable-list';
import { deleteTrustedDevice } from './actions';
import { selectVisibleDevices } from './slice';

export const TrustedDevicesList = withLoading()(({ meta, error }: LoadedList) => {
  const dispatch = useDispatch();
  // The selector filters into a new array at each call, so without shallowEqual unrelated store
  // changes would draw the list again.
  const devices = useSelector(selectVisibleDevices, shallowEqual);
  // After a failed load the empty box stays away, since nobody knows that there are no devices.
  return (
    <RemovableList
      testID="trusted-devices"
      count={devices.length}
      empty={!error && <EmptyBox title={translate('no_trusted_devices')} />}
      meta={meta}
    >
      {devices.map(({ id, displayed_name }) => (
        <RemovableRow
          key={id}
          testID={`trusted-device-${id}`}
          removeTestID="btn-delete"
          onRemove={() => dispatch(deleteTrustedDevice({ id }))}
        >
          <VText bold>{displayed_name}</VText>
        </RemovableRow>
      ))}
    </RemovableList>
  );
});
