import { StyleSheet, View } from 'react-native';
import type { CurrentUserRecord } from '@/core/session/records';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';

interface Props {
  currentUser?: CurrentUserRecord | null;
  activating: boolean;
  activatePartnerProgram(): void;
}

const invitation = { type: 'root.referral_program' };

export function ActivatePartnerProgramView({ currentUser, activating, activatePartnerProgram }: Props) {
  const isPartner = currentUser?.partner_program_activated;
  return (
    <Container>
      <View style={styles.card}>
        <Icon name={isPartner ? 'verified' : 'bullhorn'} size={40} color={isPartner ? 'green500' : 'primaryA'} />
        <VText type="h4" heading={2} align="center">
          {translate(isPartner ? 'partner_program_joined' : 'partner_program_title')}
        </VText>
        <VText type="l2" color="text700" align="center">
          {translate(isPartner ? 'partner_program_joined_text' : 'partner_program_text')}
        </VText>
        {isPartner ? (
          <RootLink to={invitation} isTarget>
            {translate('invite_friend')}
          </RootLink>
        ) : (
          <Button title={translate('partner_program_join')} loading={activating} onPress={activatePartnerProgram} />
        )}
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    alignItems: 'center',
    width: '100%',
    maxWidth: 600,
    gap: 16,
    padding: 32,
    marginTop: 16,
    borderRadius: 4,
    backgroundColor: COLORS.white,
  },
});
