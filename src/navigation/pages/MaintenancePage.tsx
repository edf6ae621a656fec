import type { PageModule } from '@/core/location/records';
import { translate } from '@/i18n';
import { PageMessage } from './PageMessage';
import { useReopening } from './useReopening';

/** What stands in place of every page while the exchange is being worked on. */
export default function MaintenancePage() {
  useReopening();
  return (
    <PageMessage
      icon="maintenance"
      title={translate('system_maintenance_title')}
      text={translate('system_maintenance_content')}
    />
  );
}

export const words: PageModule['words'] = [];
