/*
 * Puts together the text of the rules dialog from up to two blocks, one for ordinary rooms and one
 * for the challenge. The user's own room and the running challenge, both read from the store,
 * decide which of them appear.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { VText } from '@/ui/kit/VText';
import { Li, Ul } from '@/ui/markup';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import { calculateRuleUrl } from '../articles';
import { ChallengeRulesBody } from '../challenge/ChallengeRulesBody';
import { selectChallengeRoom } from '../challenge/slice';
import { minerInfoSlice } from '../own/slice';
import { styles } from '../styles';

/** A challenge pays other bonuses than a room: whoever can join it, or is in it, reads which are whose. */
export function RuleDialogBody() {
  // Without `info` or without a room this is false, so strangers and users outside a room read the
  // rules of the rooms.
  const isInChallenge = useSelector(minerInfoSlice.select).info?.current_room?.is_challenge === true;
  // This is the challenge on offer, whether or not the user is in it. Its block is also shown to
  // members when this is empty, as their own room is enough.
  const challenge = useSelector(selectChallengeRoom);
  return (
    <View style={styles.wide}>
      {!isInChallenge && <RulesOfRooms />}
      {(isInChallenge || challenge) && (
        <View testID="rules-of-challenge" style={styles.block}>
          <VText bold>{translate('room_challenge')}</VText>
          <ChallengeRulesBody />
        </View>
      )}
    </View>
  );
}

/**
 * A component and not a mere function call, because it uses a hook and is left out for members of
 * a challenge. The two bonuses are fixed numbers here, not figures from the server.
 */
const RulesOfRooms = () => (
  <View style={styles.block}>
    <VText bold>{translate('summary_rules')}</VText>
    <Ul>
      <Li>{translate('view_rule_detail1')}</Li>
      <Li>{translate('view_rule_detail2', { kovra_new_signup_bonus: 0.2 })}</Li>
      <Li>{translate('view_rule_detail3', { kovra_newbie_bonus: 1 })}</Li>
    </Ul>
    <Alert variant="info">{translate('expired_rule')}</Alert>
    <ExternalLink href={calculateRuleUrl(useServerEnv('locale'))}>
      <VText underline align="right" color="primaryA">
        {translate('view_detail')}
      </VText>
    </ExternalLink>
  </View>
);
