/*
 * Lays out the challenge's leaderboard: a link to the prizes, the user's standing if there is one,
 * then the top list or a line saying that nobody is in it. That line stays away after an error,
 * since an empty list then only means that nothing was loaded.
 */
import { View } from 'react-native';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { Alert } from '@/ui/classic/Alert';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import type { ChallengeRanking } from '../records';
import { styles } from '../styles';
import { ListRanking } from './ListRanking';
import { Standing } from './Standing';

interface Props extends LoadedList {
  topRanking: ChallengeRanking['top_ranking'];
  /**
   * Null until an answer brings one; the box with the standing is then left out.
   */
  rankOfUser: ChallengeRanking['rank_of_user'];
  urlPrizeDetail: string;
}

/** Who has brought the most new sign-ups, and how the user stands among them. */
export const ChallengeRankingView = withLoading({ displayWhileLoading: false })(
  ({ topRanking, rankOfUser, urlPrizeDetail, error }: Props) => (
    <View style={styles.block}>
      {translate('room_challenge_ranking_top5')}
      <ExternalLink href={urlPrizeDetail}>
        <VText underline color="primaryA">
          {translate('room_challenge_prize_detail')}
        </VText>
      </ExternalLink>
      {rankOfUser && (
        <Alert variant="info">
          <Standing {...rankOfUser} />
        </Alert>
      )}
      {topRanking.length > 0 ? (
        <ListRanking topRanking={topRanking} />
      ) : (
        !error && translate('room_challenge_no_miner_in_ranking')
      )}
    </View>
  ),
);
