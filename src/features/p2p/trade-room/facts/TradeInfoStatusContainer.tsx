/*
 * Shows the state of a trade as a coloured badge in a fact row. useTradeStatus gives the words and
 * the type, getReason may add why the trade was cancelled, and a user setting picks which of two
 * badge components draws the result. Both badges get the same words.
 */
import { useSelector } from 'react-redux';
import { selectUserP2PV2Enabled } from '@/core/session';
import { translate } from '@/i18n';
import type { LozengeVariant } from '@/ui/base/props';
import { Lozenge } from '@/ui/classic/Lozenge';
import { Status } from '@/ui/kit/Status';
import { getTradeStatusType, type TradeStatusType, useTradeStatus } from '../model';
import type { TradeRecord, TradeWithRole } from '../records';
import { RowItem, RowItemLabel } from './RowItem';

/** Why the exchange cancelled a trade, as the end of a sentence; an empty text where that isn't known. */
export const getReason = (status: string, cancelReason: TradeRecord['cancel_reason']) =>
  status === 'cancelled_automatically' && cancelReason?.includes('invalid_recipient')
    ? ` (${translate('invalid_recipient')})`
    : '';

/**
 * The Record type demands a variant for every TradeStatusType, so a new type can't be added
 * without a colour.
 */
const variants: Record<TradeStatusType, LozengeVariant> = {
  pending: 'warning-light',
  cancelled: 'gray-light',
  error: 'danger-light',
  info: 'info-light',
  completed: 'success',
  running: 'primary-light',
};
/**
 * Works from the status alone, whereas the Status badge takes the type that useTradeStatus returns
 * for the whole tradeWithRole.
 */
export const getLozengeVariant = (status: string) => variants[getTradeStatusType(status)];

interface TradeInfoStatusProps {
  tradeWithRole: TradeWithRole;
  flexGrow?: number;
}

export function TradeInfoStatusContainer({ tradeWithRole, flexGrow }: TradeInfoStatusProps) {
  const { type, text } = useTradeStatus(tradeWithRole);
  const { status, cancel_reason } = tradeWithRole.trade;
  const reason = getReason(status, cancel_reason);
  // Keeps the reason from appearing twice when the text already ends with it. An empty reason
  // needs no case of its own: every text ends with '', so it stays as it is.
  const words = text.endsWith(reason) ? text : text + reason;
  const isNewer = useSelector(selectUserP2PV2Enabled);
  return (
    <RowItem
      testID="trade-info-status"
      flexGrow={flexGrow}
      label={<RowItemLabel text={translate('status')} />}
      value={
        isNewer ? (
          <Status type={type} size="small" text={words} />
        ) : (
          <Lozenge variant={getLozengeVariant(status)}>{words}</Lozenge>
        )
      }
    />
  );
}
