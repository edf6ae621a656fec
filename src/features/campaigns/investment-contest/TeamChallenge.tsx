/*
 * Shows a small table made of two rows, a heading and one challenge with its reward, followed by a
 * link to the sign-up form. Both rows share one style that pushes their two parts to opposite
 * edges, which lines up the headings with what stands below them. The bonus of 2% is written in
 * the code and only the word after it is translated; any space between the two has to come from
 * the translation.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { VImage } from '@/ui/classic/VImage';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { CampaignSection, OutsideLink } from '../landing';
import { signUpForm } from './contest';

/** What brings a team forward besides its trades. */
export const TeamChallenge = () => (
  <CampaignSection title={translate('investment_contest_team_challenge')}>
    <View style={styles.challenge}>
      <View style={styles.row}>
        <VText bold>{translate('investment_contest_team_challenge_challenge')}</VText>
        <VText bold>{translate('investment_contest_team_challenge_reward')}</VText>
      </View>
      <View style={styles.row}>
        <View style={styles.what}>
          <View style={styles.picture}>
            <VImage src="/investment-contest/challenge.png" width={48} height={48} />
          </View>
          <View style={styles.words}>
            <VText>{translate('investment_contest_team_challenge_invite_friend')}</VText>
          </View>
        </View>
        <VText>{`+2%${translate('investment_contest_team_challenge_profit')}`}</VText>
      </View>
      <View style={styles.join}>
        <OutsideLink isRound address={signUpForm()} title={translate('investment_contest_team_challenge_join_now')} />
      </View>
    </View>
  </CampaignSection>
);

/**
 * Both what and words need flexShrink: the outer one yields to the reward, the inner one makes the
 * text wrap beside the picture.
 */
const styles = StyleSheet.create({
  challenge: { alignSelf: 'center', gap: 16, width: '100%', maxWidth: 760 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  what: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: 12 },
  words: { flexShrink: 1 },
  picture: { padding: 8, borderRadius: 4, backgroundColor: COLORS.gray100 },
  join: { flexDirection: 'row', justifyContent: 'center' },
});
