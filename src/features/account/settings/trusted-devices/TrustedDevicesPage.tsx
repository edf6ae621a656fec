/*
 * Gives the trusted devices a settings page of their own, under a title.
 */
import { translate } from '@/i18n';
import { SettingsLayout } from '../SettingsLayout';
import { TrustedDevices } from './TrustedDevices';

export const TrustedDevicesPage = () => (
  <SettingsLayout title={translate('trusted_devices')}>
    <TrustedDevices />
  </SettingsLayout>
);
