/*
 * Draws a switch for each entry of NOTIFICATION_SETTINGS once the user is loaded, and turns a flip
 * into a changeNotificationConfig action. The rows read their values and loading marks from the
 * store themselves, so they get just a name and a callback from here. The outcome comes back
 * through the slice's flash, of which failures alone are told.
 */
import { useDispatch } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { noticeError } from '@/core/toast';
import { BuyingLimits } from '@/features/verification/about/quota';
import { translate } from '@/i18n';
import { Loading } from '@/ui/classic/Loading';
import { VText } from '@/ui/kit/VText';
import { SettingsLayout } from '../SettingsLayout';
import { useLoadedUser } from '../useLoadedUser';
import { changeNotificationConfig } from './actions';
import { NOTIFICATION_SETTINGS } from './records';
import { SettingRow } from './SettingRow';
import { useSettingsNotificationFlash } from './slice';

export function NotificationPage() {
  const dispatch = useDispatch();
  const flash = useSettingsNotificationFlash();
  // The slice builds a new flash object for each failure, so the same message is told again when a
  // second change fails.
  useUpdate(() => {
    if (flash?.status === 'error') noticeError(flash.msg);
  }, [flash]);
  return (
    <SettingsLayout title={translate('settings_section_notifications')} aside={<BuyingLimits />}>
      <VText color="text600">{translate('notification_settings_text')}</VText>
      {useLoadedUser() ? (
        NOTIFICATION_SETTINGS.map(name => (
          <SettingRow
            key={name}
            testID={`notification-${name}`}
            settingKey={name}
            titleKey={`notification_settings_${name}`}
            changeNotification={(name, state) => dispatch(changeNotificationConfig({ name, state }))}
          />
        ))
      ) : (
        <Loading />
      )}
    </SettingsLayout>
  );
}
