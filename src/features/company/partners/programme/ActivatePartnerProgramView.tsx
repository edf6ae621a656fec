/*
 * Draws one card with two faces, chosen by whether the current user already belongs to the
 * programme. A member sees a check mark, the joined texts and a link to invite friends; anybody
 * else sees the offer and a button to join. The view holds no state, so the card turns over only
 * when the props bring a user whose flag is set.
 */
import { StyleSheet, View } from 'react-native';
import type { CurrentUserRecord } from '@/core/session/records';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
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
  // Undefined while there is no user, which counts as not joined: the offer and its button are
  // shown.
  const isPartner = currentUser?.partner_program_activated;
  return (
    <ContainerCompact>
      <PageHead title={translate('cano_title_root_activate_partner_program')} />
      <View style={styles.card}>
        <View style={styles.title}>
          {isPartner && <Icon name="verified" size={24} color="green500" />}
          <VText type="h4" heading={2} style={styles.words}>
            {translate(isPartner ? 'partner_program_joined' : 'partner_program_title')}
          </VText>
        </View>
        <VText type="l2" color="text700">
          {translate(isPartner ? 'partner_program_joined_text' : 'partner_program_text')}
        </VText>
        {isPartner ? (
          <RootLink to={invitation} isTarget>
            {translate('invite_friend')}
          </RootLink>
        ) : (
          <Button
            fullWidth
            title={translate('partner_program_join')}
            loading={activating}
            onPress={activatePartnerProgram}
          />
        )}
      </View>
    </ContainerCompact>
  );
}

/**
 * The words may shrink, so a long title wraps beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderRadius: 4, backgroundColor: COLORS.white },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flexShrink: 1 },
});
