import { useDispatch } from 'react-redux';
import { beforeValue, translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { VText } from '@/ui/kit/VText';
import { logoutDevice, logoutOtherDevices, untrustDevice } from './actions';
import type { Device } from './slice';

export type DeviceAction = 'untrust' | 'logout';

export interface PendingAction {
  /** All but the one in hand when absent. */
  device?: Device;
  action: DeviceAction;
}

const ask = { untrust: untrustDevice, logout: logoutDevice };

/** Asks before a device is logged out or loses its trust. It closes at once: the device itself shows how it goes on. */
export function ConfirmDeviceAction({ device, action, onClose }: PendingAction & { onClose: () => void }) {
  const dispatch = useDispatch();
  return (
    <ConfirmDialog
      isOpened
      testID={action}
      modalSize="md"
      title={translate('DIALOGS_CONFIRMATION')}
      body={
        <>
          <VText bold>{translate(device ? `${action}_device_confirmation` : 'logout_others_confirmation')}</VText>
          {device && (
            <VText color="text600">
              {beforeValue(translate('device'))}
              <VText color="text800">{device.displayed_name}</VText>
            </VText>
          )}
        </>
      }
      confirmText={translate('buttonConfirm')}
      cancelText={translate('buttonCancel')}
      onConfirm={() => {
        dispatch(device ? ask[action]({ id: device.id }) : logoutOtherDevices());
        onClose();
      }}
      onClose={onClose}
    />
  );
}
