/*
 * Draws the page that tells a reader to look in their mail. Everything turns on whether the
 * address is known: with it, the intro names it and the link can be sent again; without it, the
 * intro is general and only the way back to the login is offered.
 */
import { StyleSheet, View } from 'react-native';
import { usePageLink } from '@/core/location/pageLink';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { LoginStep } from '../LoginStep';

interface Props {
  /**
   * Shows the send-again button as loading; the button is there only when an address is known.
   */
  loginSubmitting: boolean;
  /** Where the link was sent; unknown to somebody who opens this address by hand. */
  locationEmail?: string;
  onSendAgain: (email: string) => void;
}

export const LoginProceedView = ({ loginSubmitting, locationEmail: email, onSendAgain }: Props) => (
  <LoginStep
    icon="mail"
    title={translate('login_check_email')}
    intro={email ? translate('account_request_login_success_1', { email }) : translate('login_link_sent')}
  >
    <View style={styles.notes}>
      <Note icon="clock" text={translate('login_link_late')} />
      <Note icon="lock" text={translate('login_link_private')} />
    </View>
    {email && (
      <Button
        type="light"
        fullWidth
        title={translate('login_send_again')}
        loading={loginSubmitting}
        onPress={() => onSendAgain(email)}
      />
    )}
    <OtherEmail email={email} />
  </LoginStep>
);

/** The address comes along: mostly only a letter of it is wrong. */
function OtherEmail({ email }: { email?: string }) {
  // Without an address the payload carries email as undefined, so the link still leads to the
  // login.
  const { onPress } = usePageLink({ type: 'root.login', payload: { email } });
  return (
    <Button
      type="text"
      size="small"
      align="center"
      accessibilityRole="link"
      title={translate('login_other_email')}
      onPress={onPress}
    />
  );
}

const Note = ({ icon, text }: Record<'icon' | 'text', string>) => (
  <View style={styles.note}>
    <Icon name={icon} size={20} color="text500" />
    <VText color="text600" style={styles.words}>
      {text}
    </VText>
  </View>
);

/**
 * In a note's row, flex on the words gives them the width left beside the icon, so long text wraps
 * instead of running out.
 */
const styles = StyleSheet.create({
  notes: { gap: 12, padding: 16, borderRadius: 4, backgroundColor: COLORS.gray50 },
  note: { flexDirection: 'row', gap: 12 },
  words: { flex: 1 },
});
