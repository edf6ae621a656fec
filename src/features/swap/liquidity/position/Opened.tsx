import { formatDateTime } from '@/core/dates';
import { translate } from '@/i18n';
import { Fact } from '@/ui/shared/Facts';
import type { AmmPosition } from '../records';

/** When its owner asked for a position. Not every one has been opened. */
export const Opened = ({ position }: { position: AmmPosition }) => (
  <Fact label={translate(position.started_at_timestamp > 0 ? 'amm_position_opened' : 'ui_date')}>
    {formatDateTime(position.created_at_timestamp)}
  </Fact>
);
