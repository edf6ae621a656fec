/*
 * Lists the devices in the order of deviceIds and holds the one action that waits for a yes. A
 * choice in a row's menu, or the button for all other devices, sets it and so brings up the
 * dialog; closing the dialog clears it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { Button } from '@/ui/kit/Button';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { Rows } from '../Rows';
import { ConfirmDeviceAction, type PendingAction } from './ConfirmDeviceAction';
import { DeviceItem } from './DeviceItem';
import type { Device } from './slice';

interface Props extends LoadedList {
  devices: Record<string, Device>;
  deviceIds: Device['id'][];
}

/**
 * The button for the others needs an active device on this page besides the current one.
 */
export const DeviceList = withLoading()(({ devices, deviceIds, error }: Props) => {
  const [pending, setPending] = useState<PendingAction>();
  // After a failed load an empty list doesn't mean that there are no devices, so the box stays
  // away.
  if (deviceIds.length === 0) return error ? null : <EmptyBox title={translate('no_trusted_devices')} />;
  return (
    <View testID="devices">
      <Rows>
        {deviceIds.map(id => {
          const device = devices[id];
          return device && <DeviceItem key={id} device={device} onChoose={action => setPending({ device, action })} />;
        })}
      </Rows>
      {deviceIds.some(id => devices[id]?.is_active && !devices[id]?.current_device) && (
        <Button type="light" title={translate('logout_others')} onPress={() => setPending({ action: 'logout' })} />
      )}
      {pending && <ConfirmDeviceAction {...pending} onClose={() => setPending(undefined)} />}
    </View>
  );
});
