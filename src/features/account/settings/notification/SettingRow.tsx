/*
 * Joins the stored value and the loading mark of one setting to a switch, and hands a flip up
 * together with the setting's key. A flip changes nothing here, so a refused change needs no
 * undoing. A missing value shows as off.
 */
import { useUserNotificationConfigs } from '@/core/session';
import { translate } from '@/i18n';
import type { TextKey } from '@/i18n/words';
import { SwitchSetting } from '../SwitchSetting';
import { useSettingsNotificationLoading } from './slice';

interface Props {
  settingKey: string;
  titleKey: TextKey;
  changeNotification: (settingKey: string, value: boolean) => void;
  disabled?: boolean;
  testID?: string;
}

/** It has no value of its own: it shows what the servers said last. */
export const SettingRow = ({ settingKey, titleKey, changeNotification, ...look }: Props) => (
  <SwitchSetting
    {...look}
    label={translate(titleKey)}
    value={useUserNotificationConfigs(settingKey) ?? false}
    loading={useSettingsNotificationLoading(settingKey)}
    onValueChange={value => changeNotification(settingKey, value)}
  />
);
