/*
 * Reads a waiting coin gift and a warning flag from the session. Either is enough to show the
 * alert, and the text of the gift wins when both are there. The link opens the phone form, which
 * is mounted only while it is open and so starts afresh each time.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { toUpperCase } from '@/core/amounts';
import { selectCurrentUserPhoneWarn, selectReferralCoinGift } from '@/core/session';
import type { ReferralCoinGift } from '@/core/session/records';
import { translate } from '@/i18n';
import { Link } from '@/ui/components/Link';
import { PhoneFormModal } from '../phone';
import { AccountAlert } from './AccountAlert';

/**
 * The amount and the currency go into the text as one value: 0.5 and btc become 0.5 BTC.
 */
const giftText = ({ receiver_phone_number, coin_amount, coin_currency, sender_username }: ReferralCoinGift) =>
  translate('coin_gift_referral_phone_verification', {
    phone_number: receiver_phone_number,
    coin_amount: `${coin_amount} ${toUpperCase(coin_currency)}`,
    sender: sender_username,
  });

/** Asks for a phone number, and says so if coins wait for it. */
export function PhoneWarn() {
  const gift = useSelector(selectReferralCoinGift);
  const isWarned = useSelector(selectCurrentUserPhoneWarn);
  const [showModal, setShowModal] = useState(false);
  if (!gift && !isWarned) return null;
  return (
    <AccountAlert variant="warning" testID="phone-warning">
      {`${gift ? giftText(gift) : translate('needAddPhone')} `}
      <Link onClick={() => setShowModal(true)}>{translate('addPhone')}</Link>
      {showModal && <PhoneFormModal showModal onClose={() => setShowModal(false)} />}
    </AccountAlert>
  );
}
