/*
 * Shows either the verified number or the invitation to verify one, by the phone status in the
 * session. The invitation opens the form through onVerify, and the open state is kept here.
 */
import { type ReactNode, useState } from 'react';
import { useSelector } from 'react-redux';
import { selectUserPhoneNumberStatus } from '@/core/session';
import { PhoneFormModal } from '../phone';
import { NumberToVerify } from './NumberToVerify';
import { VerifiedNumber } from './VerifiedNumber';

export interface PhoneNumberStatusProps {
  showPhoneNumberIfVerified?: boolean;
  /** Unless false, it says that there is no number yet. */
  showEmptyMessage?: boolean;
  /** What begins the verification; a link when absent. */
  goToActionElement?(action: { onClick(): void }): ReactNode;
}

export function PhoneNumberStatus({ showPhoneNumberIfVerified, ...toVerify }: PhoneNumberStatusProps) {
  // Any other status, or none, leads to the invitation.
  const isVerified = useSelector(selectUserPhoneNumberStatus) === 'verified';
  const [isVerifying, setVerifying] = useState(false);
  // The form stands outside the choice, so it isn't unmounted when the status turns to verified
  // while it is open.
  return (
    <>
      {isVerified ? (
        <VerifiedNumber isShown={showPhoneNumberIfVerified} />
      ) : (
        <NumberToVerify {...toVerify} onVerify={() => setVerifying(true)} />
      )}
      <PhoneFormModal showModal={isVerifying} onClose={() => setVerifying(false)} />
    </>
  );
}
