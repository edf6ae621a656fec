/*
 * Draws one warning for each device that useNewDevices returns. Closing it dispatches
 * dismissAccessDevice, to which both slices react: one drops the device from the loaded list, the
 * other remembers its id. The hook then returns a shorter list, and the device stays hidden when
 * the server sends it again.
 */
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { formatDateTime } from '@/core/dates';
import { comma, translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { Alert } from '@/ui/classic/Alert';
import { Message } from '@/ui/classic/Message';
import { PlainText } from '@/ui/classic/PlainText';
import { RootLink } from '@/ui/shared/RootLink';
import { dismissAccessDevice } from './actions';
import type { AccessDevice } from './records';
import { useNewDevices } from './useNewDevices';

/** Each device from which the account was opened, until its owner has read it: it may have been somebody else's. */
export function AccessDeviceAlerts() {
  const dispatch = useDispatch();
  return (
    <View style={{ gap: 8 }}>
      {useNewDevices().map(device => (
        <Alert
          key={device.id}
          variant="warning"
          testID="new-access-device"
          dismissible
          onDismiss={() => dispatch(dismissAccessDevice({ id: device.id }))}
        >
          <Message type="warning" textSize={16} message={<Words {...device} />} />
        </Alert>
      ))}
    </View>
  );
}

function Words({ displayed_name, accessed_at_timestamp }: AccessDevice) {
  // A missing time, or a timestamp of 0, is falsy and is filtered out below, so no comma is left
  // hanging behind the name.
  const when = accessed_at_timestamp && formatDateTime(accessed_at_timestamp);
  const device = [displayed_name ?? translate('new_device_unknown'), when].filter(Boolean).join(comma());
  return (
    <PlainText size={16}>
      {`${translate('new_device_signed_in', { device })} `}
      {isBuilt('root.settings.device_management') && (
        <RootLink to={{ type: 'root.settings.device_management' }}>{translate('new_device_check')}</RootLink>
      )}
    </PlainText>
  );
}
