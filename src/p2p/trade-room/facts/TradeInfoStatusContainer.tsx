/*
 * Shows the status of a trade as a labelled row, with the reason added where the exchange
 * cancelled it because of an invalid recipient.
 */
import { translate } from '@/i18n';
import { Status } from '@/ui/kit/Status';
import { useTradeStatus } from '../model';
import type { TradeRecord, TradeWithRole } from '../records';
import { RowItem, RowItemLabel } from './RowItem';

/** Why the exchange cancelled a trade, as the end of a sentence; an empty text where that isn't known. */
export const getReason = (status: string, cancelReason: TradeRecord['cancel_reason']) =>
  status === 'cancelled_automatically' && cancelReason?.includes('invalid_recipient')
    ? ` (${translate('invalid_recipient')})`
    : '';

interface TradeInfoStatusProps {
  tradeWithRole: TradeWithRole;
  flexGrow?: number;
}

export function TradeInfoStatusContainer({ tradeWithRole, flexGrow }: TradeInfoStatusProps) {
  const { type, text } = useTradeStatus(tradeWithRole);
  const { status, cancel_reason } = tradeWithRole.trade;
  // The reason brings its own leading space and brackets, so it can be appended directly. The
  // check for the ending keeps it from standing there twice when the status text already has it;
  // without a reason the text stays as it is.
  const reason = getReason(status, cancel_reason);
  return (
    <RowItem
      testID="trade-info-status"
      flexGrow={flexGrow}
      label={<RowItemLabel text={translate('status')} />}
      value={<Status type={type} size="small" text={text.endsWith(reason) ? text : text + reason} />}
    />
  );
}
