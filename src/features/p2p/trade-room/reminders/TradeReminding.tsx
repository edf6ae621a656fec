import { useState } from 'react';
import { translate } from '@/i18n';
import type { RemindChannel, TradeWithRole } from '../records';
import { DelayButton } from './DelayButton';
import { RemindChoices } from './RemindChoices';
import { useReminderPause } from './useReminderPause';

interface TradeRemindingProps {
  tradeWithRole: TradeWithRole;
  reminding: boolean;
  onReminding(channel: RemindChannel): void;
  fullWidth?: boolean;
}

/** Reminds the partner. Nobody is reminded before they had a moment, nor twice in a row. */
export function TradeReminding({ tradeWithRole, reminding, onReminding, fullWidth }: TradeRemindingProps) {
  const { trade, role, partner } = tradeWithRole;
  const [isModalOpen, setIsModalOpen] = useState(false);
  const { pause, begin, end } = useReminderPause(trade);
  // In a dispute two buttons share the line, which leaves no room for a name.
  const caption =
    trade.status === 'disputed'
      ? translate('trade_remind')
      : translate('trade_remind_partner', { username: partner.username });
  return (
    <>
      <DelayButton
        caption={caption}
        processing={reminding}
        enabled={pause <= 0}
        initialTimeRemaining={pause}
        onComplete={end}
        onClick={() => setIsModalOpen(true)}
        fullWidth={fullWidth}
        type="light"
      />
      <RemindChoices
        isModalOpen={isModalOpen}
        trade={trade}
        role={role}
        onSelect={channel => {
          onReminding(channel);
          begin();
        }}
        onClose={() => setIsModalOpen(false)}
      />
    </>
  );
}
