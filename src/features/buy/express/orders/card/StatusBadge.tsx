import { getSwapStatusVariant } from '@/features/swap/quote/rules';
import { translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Lozenge } from '@/ui/classic/Lozenge';
import type { AmmOrder } from '../../records';
import { getVantorixExpressStatusLocaleKey } from '../standing';

/** How an order stands, in a word. */
export const StatusBadge = withComponentMemo(
  ({ status }: { status?: AmmOrder['status'] }) => (
    <Lozenge testID="vantorix-express-status-badge" variant={(status && getSwapStatusVariant(status)) ?? 'gray-light'}>
      {translate(getVantorixExpressStatusLocaleKey(status))}
    </Lozenge>
  ),
  'StatusBadge',
);
