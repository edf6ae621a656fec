import { translate } from '@/i18n';
import { Card } from '@/ui/components';
import { EmptyBox } from '@/ui/kit';

/** Holds the place of a currency's screen until one is chosen. */
export const DefaultSideViewContent = () => (
  <Card>
    <EmptyBox title={translate('wallet_choose')} />
  </Card>
);
