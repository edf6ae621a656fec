import { useState } from 'react';
import { translate } from '@/i18n';
import { TradePopup } from '../popups/TradePopup';
import type { TradeWithRole } from '../records';
import { BuyerDispute } from './BuyerDispute';
import { SellerDispute } from './SellerDispute';

interface DisputeTradePopupProps {
  isOpened: boolean;
  tradeWithRole: TradeWithRole;
  /** Told the reason in the words that the user chose. */
  onSubmit(reason: string): void;
  onClose(): void;
}

/** Asks what is wrong, before the support team is asked to look at the trade. */
export function DisputeTradePopupContainer({ isOpened, tradeWithRole, onSubmit, onClose }: DisputeTradePopupProps) {
  const [reason, setReason] = useState<string>();
  const { role, trade } = tradeWithRole;
  const Reasons = role === 'seller' ? SellerDispute : BuyerDispute;
  const submit = () => {
    if (!reason) return;
    onSubmit(reason);
    onClose();
  };
  return (
    <TradePopup
      isOpened={isOpened}
      onClose={onClose}
      title={translate('dispute_trade_dispute')}
      confirmTitle={translate('dispute_trade_dispute')}
      cancelTitle={translate('cancel')}
      onConfirm={submit}
      isIncomplete={!reason}
    >
      <Reasons isCard={Boolean(trade.gift_card_type)} onReason={setReason} />
    </TradePopup>
  );
}
