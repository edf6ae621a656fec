/*
 * Lets a user verify by phone first, or by documents if they ask for it. One local flag picks the
 * way, and a button on either side flips it. Both ways end in the same onAccountVerified callback,
 * so the caller does not learn which one was taken. The flag is not stored: a new mount starts
 * with the phone again.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { toUpperCase } from '@/core/amounts';
import { useCurrentUser } from '@/core/session';
import { IdentityCheck } from '@/features/verification/IdentityCheck';
import { isRefusedForGood } from '@/features/verification/isRefusedForGood';
import { PhoneVerifyWizard } from '@/features/verification/phone';
import { AboveVerification, VerificationPage } from '@/features/verification/VerificationPage';
import { WhyVerify } from '@/features/verification/WhyVerify';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';

interface VerifyToUseProps {
  currency: string;
  onAccountVerified(): void;
}

/**
 * Somebody proves who they are here, on the way to their wallet, and goes on by themselves. A phone number is enough, and
 * takes a minute; documents are for those who can't use one.
 */
export function VerifyToUse({ currency, onAccountVerified }: VerifyToUseProps) {
  const [usesDocuments, setUsesDocuments] = useState(false);
  // The user is read before the early return because hooks must run in the same order on each
  // render. The result only decides whether the button that leads to the documents is shown.
  const takesDocuments = !isRefusedForGood(useCurrentUser());
  if (usesDocuments)
    return (
      <ByDocuments currency={currency} onAccountVerified={onAccountVerified} onPhone={() => setUsesDocuments(false)} />
    );
  // The two ways are different component trees, so switching unmounts the one in use together with
  // its local state.
  return (
    <VerificationPage
      testID="verify-phone-to-use-wallet"
      title={translate('fiat_wallet_verify_phone')}
      description={translate('fiat_wallet_verify_phone_why', { currency: toUpperCase(currency) })}
      help={
        takesDocuments && (
          <Button
            type="text"
            align="center"
            title={translate('fiat_wallet_verify_documents')}
            onPress={() => setUsesDocuments(true)}
          />
        )
      }
    >
      <PhoneVerifyWizard basedLayout onPhoneNumberUpdated={onAccountVerified} />
    </VerificationPage>
  );
}

/**
 * The reason and the way back to the phone are handed to AboveVerification as its value, instead
 * of being laid out here beside IdentityCheck.
 */
const ByDocuments = ({ currency, onAccountVerified, onPhone }: VerifyToUseProps & { onPhone(): void }) => (
  <AboveVerification
    value={
      <View testID="verify-to-use-wallet" style={{ marginBottom: 12 }}>
        <WhyVerify
          reason={translate('account_verification_is_required_to_use_fiat', { currency: toUpperCase(currency) })}
        />
        <Button type="text" align="center" title={translate('fiat_wallet_verify_phone')} onPress={onPhone} />
      </View>
    }
  >
    <IdentityCheck verifyPurpose="pre_user_wallet" onVerified={onAccountVerified} />
  </AboveVerification>
);
