/*
 * Offers a seller's reasons for a dispute and passes the label of the chosen one to the parent
 * through onReason. A reason is chosen from the first render on, so the parent gets one without
 * any tap.
 */
import { useEffect, useState } from 'react';
import { translate } from '@/i18n';
import { type DisputeReason, ReasonList, type ReasonsProps } from './ReasonList';

/**
 * The tuple type promises a first entry, so reasons[0] can be the initial choice without a check
 * for undefined.
 */
const sellerReasons = (): [DisputeReason, ...DisputeReason[]] => [
  { value: 'not_received_payment', label: translate('dispute_trade_confirm_dont_see_deposit') },
  { value: 'not_found_depositor_name', label: translate('dispute_trade_confirm_dont_see_depositor_name') },
  { value: 'incorrect_amount', label: translate('dispute_trade_buyer_sent_incorrect_amount') },
  { value: 'suspect_bank_account', label: translate('dispute_trade_send_money_from_suspicious_account') },
];

/** A gift card comes from nobody's account. */
const OF_TRANSFERS = ['not_found_depositor_name', 'suspect_bank_account'];

/** What can be wrong for a seller. Usually it is the first. */
export function SellerDispute({ isCard, onReason }: ReasonsProps) {
  const reasons = sellerReasons();
  const [chosen, setChosen] = useState(reasons[0]);
  useEffect(() => onReason(chosen.label), [chosen.label, onReason]);
  // For a gift card, not_received_payment and incorrect_amount remain; the initial choice is among
  // them, so it stays visible.
  const possible = reasons.filter(({ value }) => !isCard || !OF_TRANSFERS.includes(value));
  return <ReasonList reasons={possible} chosen={chosen.value} onChoose={setChosen} />;
}
