/*
 * Draws one device of the list with a login history that folds out below it. While the device is
 * marked as updating, a spinner takes the place of both tags and menu, so no second action can be
 * chosen until the slice clears the mark. A choice in the menu only goes up through onChoose;
 * nothing is dispatched here. The history is mounted while it is open and does its own loading.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { formatDateString } from '@/core/dates';
import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { Icon } from '@/ui/kit/Icon';
import { Spin } from '@/ui/kit/Spin';
import { VText } from '@/ui/kit/VText';
import type { DeviceAction } from './ConfirmDeviceAction';
import { DeviceMenu } from './DeviceMenu';
import LoginRecords from './login-records';
import type { Device } from './slice';

interface Props {
  device: Device;
  /**
   * Hands on the wish, not the deed: the list asks for confirmation before anything is sent.
   */
  onChoose: (action: DeviceAction) => void;
}

/** A device with what can be done about it; below it, on demand, from where it opened the account. */
export function DeviceItem({ device, onChoose }: Props) {
  // Each row has its own, so several histories can be open at once. Closing one unmounts it:
  // opened again, it starts at page 1 and asks the server anew, while records still in the store
  // are shown meanwhile.
  const [isOpen, setOpen] = useState(false);
  return (
    <View testID={`device-${device.id}`} style={styles.device}>
      <View style={styles.row}>
        <View style={styles.name}>
          <VText bold>{device.displayed_name}</VText>
          {device.last_used_at && (
            <VText type="l4" color="text600">
              {[formatDateString(device.last_used_at), device.country_name].filter(Boolean).join(' · ')}
            </VText>
          )}
        </View>
        {device.updating ? (
          <Spin size="small" />
        ) : (
          <>
            <Tags {...device} />
            <DeviceMenu device={device} onChoose={onChoose} />
          </>
        )}
      </View>
      <Pressable role="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.history}>
        <Icon name={isOpen ? 'down-dir' : 'right-dir'} size={16} color={isOpen ? 'text800' : 'text500'} />
        <VText color={isOpen ? 'text800' : 'text600'} selectable={false}>
          {translate('login_history')}
        </VText>
      </Pressable>
      {isOpen && <LoginRecords deviceId={device.id} />}
    </View>
  );
}

/**
 * Both flags are optional, and an absent one draws nothing. A device can carry both tags at once.
 */
const Tags = ({ trusted, current_device }: Device) => (
  <>
    {trusted && <Lozenge>{translate('trusted')}</Lozenge>}
    {current_device && <Lozenge variant="info-light">{translate('current_device')}</Lozenge>}
  </>
);

const styles = StyleSheet.create({
  device: { paddingVertical: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', alignContent: 'center', gap: 8, minHeight: 44 },
  name: { flexGrow: 1, flexShrink: 1 },
  history: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4, minHeight: 44 },
});
