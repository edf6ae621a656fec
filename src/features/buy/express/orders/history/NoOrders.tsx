/*
 * Tells in a card that there are no orders, for a list that was loaded and came back empty.
 */
import { translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Card } from '@/ui/kit/Card';
import { EmptyBox } from '@/ui/kit/EmptyBox';

export const NoOrders = withComponentMemo(
  () => (
    <Card>
      <EmptyBox testID="vantorix-express-history-no-order" title={translate('no_orders')} />
    </Card>
  ),
  'NoOrders',
);
