/*
 * Offers two ways to read more about the challenge, its rules and its leaderboard, each in a
 * dialog. DialogLink keeps the state of the rules dialog to itself; that of the leaderboard is
 * held here because a VButton opens it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { VButton } from '@/ui/classic/VButton';
import { useMdScreen } from '@/ui/kit/config/screens';
import { DialogLink } from '../DialogLink';
import { InfoDialog } from '../InfoDialog';
import { ChallengeRankingContainer } from './ChallengeRankingContainer';
import { ChallengeRulesBody } from './ChallengeRulesBody';

export function ChallengeRulesBar() {
  const [isOpened, setOpened] = useState(false);
  const isWide = useMdScreen();
  return (
    <View style={isWide ? styles.line : styles.column}>
      <DialogLink label={translate('room_challenge_game_rules')} title={translate('summary_rules')}>
        <ChallengeRulesBody />
      </DialogLink>
      <VButton variant="info" size="md" onClick={() => setOpened(true)}>
        {translate('room_challenge_leaderboard')}
      </VButton>
      <InfoDialog title={translate('room_challenge_leaderboard')} isOpened={isOpened} onClose={() => setOpened(false)}>
        <ChallengeRankingContainer />
      </InfoDialog>
    </View>
  );
}

/**
 * Wide screens push link and button to opposite ends of a row; narrower ones stack them 8 apart.
 * These are local, not the styles the neighbouring files share.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  column: { gap: 8 },
});
