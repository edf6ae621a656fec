/*
 * Lists the challenge's rules as six translated points and links to the full article. The address
 * follows the locale and falls back to English where that locale has none, so 'vi' without an
 * entry opens the 'en' article. A hook reads the locale, so this has to be rendered as a
 * component, not called as a plain function.
 */
import { View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { Li, Ul } from '@/ui/markup';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import { calculateLinkPrizeDetail } from '../articles';
import { styles } from '../styles';

export const ChallengeRulesBody = () => (
  <View style={styles.block}>
    <Ul>
      <Li>{translate('room_challenge_need_kyc')}</Li>
      <Li>{translate('room_challenge_prize_upto')}</Li>
      <Li>{translate('room_challenge_expire_at')}</Li>
      <Li>{translate('room_challenge_kovra_reward')}</Li>
      <Li>{translate('room_challenge_kovra_bonus_newbie')}</Li>
      <Li>{translate('room_challenge_kovra_bonus_new_signup')}</Li>
    </Ul>
    <ExternalLink href={calculateLinkPrizeDetail(useServerEnv('locale'))}>
      <VText underline color="primaryA">
        {translate('room_challenge_game_rules')}
      </VText>
    </ExternalLink>
  </View>
);
