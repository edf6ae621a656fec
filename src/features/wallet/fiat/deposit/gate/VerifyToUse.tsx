import { View } from 'react-native';
import { toUpperCase } from '@/core/amounts';
import { IdentityCheck } from '@/features/verification/IdentityCheck';
import { AboveVerification } from '@/features/verification/VerificationPage';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';

interface VerifyToUseProps {
  currency: string;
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
