/*
 * Shows a warning whose link opens the phone form in a modal. If a gift and a general warning both
 * apply, the text about the gift wins.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { selectCurrentUserPhoneWarn, selectReferralCoinGift } from '@/core/session';
import { translate } from '@/i18n';
import { Link } from '@/ui/classic/Link';
import { giftText, PhoneFormModal } from '../phone';
import { AccountAlert } from './AccountAlert';

/** Asks for a phone number, and says so if coins wait for it. */
export function PhoneWarn() {
  const gift = useSelector(selectReferralCoinGift);
  const isWarned = useSelector(selectCurrentUserPhoneWarn);
  const [showModal, setShowModal] = useState(false);
  // Must stay below the hooks, which React needs in the same order at each render.
  if (!gift && !isWarned) return null;
  return (
    <>
      <AccountAlert variant="warning" testID="phone-warning">
        {`${gift ? giftText(gift) : translate('needAddPhone')} `}
        <Link onClick={() => setShowModal(true)}>{translate('addPhone')}</Link>
      </AccountAlert>
      {showModal && <PhoneFormModal showModal onClose={() => setShowModal(false)} />}
    </>
  );
}
