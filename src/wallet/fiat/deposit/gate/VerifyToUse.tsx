/*
 * Puts the identity check in place of the wallet for somebody who has yet to pass it, with a
 * warning that names the currency. The warning is handed to AboveVerification as a value, so the
 * verification code decides where it appears.
 */
import { View } from 'react-native';
import { toUpperCase } from '@/core/amounts';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { IdentityCheck } from '@/verification/IdentityCheck';
import { AboveVerification } from '@/verification/VerificationPage';

interface VerifyToUseProps {
  currency: string;
  /**
   * Goes to IdentityCheck as onVerified; nothing else here leads the user on.
   */
  onAccountVerified(): void;
}

/** Somebody proves who they are here, on the way to their wallet, and goes on by themselves. */
export const VerifyToUse = ({ currency, onAccountVerified }: VerifyToUseProps) => (
  <AboveVerification
    value={
      <View testID="verify-to-use-wallet" style={{ marginBottom: 12 }}>
        <AlertSection
          type="warning"
          hideCloseBtn
          content={translate('account_verification_is_required_to_use_fiat', { currency: toUpperCase(currency) })}
        />
      </View>
    }
  >
    <IdentityCheck verifyPurpose="pre_user_wallet" onVerified={onAccountVerified} />
  </AboveVerification>
);
