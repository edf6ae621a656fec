import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useTradeStatus } from '../model';
import { cardOf } from '../model/giftCard';
import { hasArrived, nextDeadline } from '../now/situation';
import { isPaying } from '../payment-information/rules';
import type { TradeWithRole } from '../records';
import { selectTradeByRefValue } from '../state';
import { GCLiveChatView } from './GCLiveChatView';

interface GCLiveChatProps {
  tradeRef: string;
  onClose?(): void;
}

const ENDED = ['cancelled', 'cancelled_automatically', 'released', 'aborted'];

/** The chat of a trade that is loaded: who it is with, how the trade stands, and what may still be sent. */
export function GCLiveChat({ tradeRef, onClose }: GCLiveChatProps) {
  const tradeWithRole = useSelector(selectTradeByRefValue(tradeRef));
  return tradeWithRole ? <ChatOf tradeWithRole={tradeWithRole} onClose={onClose} /> : null;
}

function ChatOf({ tradeWithRole, onClose }: { tradeWithRole: TradeWithRole; onClose?(): void }) {
  const { trade, partner } = tradeWithRole;
  const { text: statusText } = useTradeStatus(tradeWithRole);
  const deadline = hasArrived(tradeWithRole) ? undefined : nextDeadline(tradeWithRole); // then nobody has to hurry
  // Worked out anew only for another deadline: else each message would start the countdown again.
  const secondsToDeadline = useMemo(() => deadline && Math.max(0, (deadline - Date.now()) / 1000), [deadline]);
  return (
    <GCLiveChatView
      tradeRef={trade.ref}
      to={partner.username}
      tradeStatus={trade.status}
      statusText={statusText}
      secondsToDeadline={secondsToDeadline}
      disableUploadingImg={ENDED.includes(trade.status)}
      disableSendingMsg={Boolean(trade.completed_from_dispute_status)}
      isPaying={isPaying(tradeWithRole) && !cardOf(trade)}
      onClose={onClose}
    />
  );
}
