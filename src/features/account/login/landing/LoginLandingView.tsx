import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { Alert } from '@/ui/classic/Alert';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { LoginCard } from '../LoginStep';
import { EmailForm, type EmailFormProps } from './EmailForm';
import { OtherAccounts } from './OtherAccounts';
import { Reassurance } from './Reassurance';
import { isSocialLoginSupported } from './support';

interface Props extends EmailFormProps {
  /** Why the page opened without being asked for: the key of a text. */
  reason?: string;
  /** Who has sent a newcomer, and what for. */
  invitation?: string;
}

/** The front door: one way in for those who have an account and those who want one. */
export function LoginLandingView({ reason, invitation, ...form }: Props) {
  const wide = useLgScreen();
  return (
    <Container>
      <View style={[styles.page, wide && styles.wide]}>
        {wide && (
          <View style={styles.promise}>
            <VText type="d4">{translate('login_promise')}</VText>
            <Reassurance />
          </View>
        )}
        <View style={[styles.entry, wide && styles.card]}>
          {reason && <Alert>{translate(reason)}</Alert>}
          {invitation && <Alert variant="success">{invitation}</Alert>}
          <LoginCard title={translate('login_title')} intro={translate('login_intro')}>
            <EmailForm {...form} />
            {isSocialLoginSupported() && <OtherAccounts />}
          </LoginCard>
        </View>
        {!wide && <Reassurance />}
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { gap: 24, paddingVertical: 16 },
  wide: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 64, paddingVertical: 56 },
  promise: { flex: 1, maxWidth: 520, gap: 32 },
  entry: { gap: 12 },
  card: { width: 440 },
});
