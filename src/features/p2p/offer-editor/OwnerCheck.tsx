import { StyleSheet } from 'react-native';
import { IdentityCheck } from '@/features/verification/IdentityCheck';
import { PhoneVerifyWizard } from '@/features/verification/phone';
import { AboveVerification } from '@/features/verification/VerificationPage';
import { WhyVerify } from '@/features/verification/WhyVerify';
import { translate } from '@/i18n';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';

interface OwnerCheckProps {
  /** What the owner of an offer hasn't proven yet. */
  missing: 'phone' | 'documents';
  country?: string;
}

/** Whoever writes an offer proves who they are, as those who take it do. The offer waits, and then goes on by itself. */
export const OwnerCheck = ({ missing, country }: OwnerCheckProps) =>
  missing === 'phone' ? (
    <ContainerCompact testID="verify-phone">
      <Card size="xl" style={styles.card}>
        <VText type="h5">{translate('trade_verify_phone')}</VText>
        <VText color="text600">{translate('offer_publish_needs_phone')}</VText>
        <PhoneVerifyWizard forTransaction basedLayout country={country} />
      </Card>
    </ContainerCompact>
  ) : (
    <AboveVerification value={<WhyVerify reason={translate('offer_publish_needs_documents')} />}>
      <IdentityCheck verifyPurpose="create_trade" onVerified={goesOnByItself} />
    </AboveVerification>
  );

/** The page watches the documents: the basic ones alone are not enough. */
const goesOnByItself = () => undefined;

const styles = StyleSheet.create({ card: { gap: 12, marginTop: 12 } });
