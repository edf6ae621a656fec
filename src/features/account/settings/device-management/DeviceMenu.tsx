/*
 * Builds the menu of a device from its two flags: trusted offers to end the trust, is_active
 * offers to log out. An entry reports its action through onChoose and does nothing else.
 */
import { translate } from '@/i18n';
import { SelectDropdownIcon } from '@/ui/classic/SelectDropdownIcon';
import type { DeviceAction } from './ConfirmDeviceAction';
import type { Device } from './slice';

interface Props {
  device: Device;
  onChoose: (action: DeviceAction) => void;
}

/** There is none where nothing can be done. */
export function DeviceMenu({ device: { trusted, is_active }, onChoose }: Props) {
  // An absent flag counts as false. An untrusted device therefore loses its menu as soon as a
  // logout brings back is_active: false.
  if (!trusted && !is_active) return null;
  const untrust = {
    label: translate('untrust'),
    value: 'untrust' as const,
    testID: 'btn-untrust',
    onClick: () => onChoose('untrust'),
  };
  const logout = {
    label: translate('header_logout'),
    value: 'logout' as const,
    testID: 'btn-logout',
    onClick: () => onChoose('logout'),
  };
  const divider = { type: 'divider' } as const;
  return (
    <SelectDropdownIcon
      size="xs"
      alignRight
      items={[...(trusted ? [untrust, divider] : []), ...(is_active ? [logout] : [])]}
    />
  );
}
