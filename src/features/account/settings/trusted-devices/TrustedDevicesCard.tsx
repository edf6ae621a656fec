import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { TrustedDevices } from './TrustedDevices';

/** The same beside a setting that has to do with them. */
export const TrustedDevicesCard = () => (
  <Card style={{ gap: 8 }}>
    <VText type="h6" heading={2}>
      {translate('trusted_devices')}
    </VText>
    <TrustedDevices />
  </Card>
);
