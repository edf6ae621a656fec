/*
 * Draws rankings as a table of rank, name and referral count, in the order they arrive, without
 * sorting. An undefined list counts as empty and leaves the heading row alone. Rank is also the
 * row key, so ranks have to differ within one list.
 */
import { translate } from '@/i18n';
import { VTable } from '@/ui/classic/VTable';
import type { ChallengeRank } from '../records';

export const ListRanking = ({ topRanking = [] }: { topRanking?: ChallengeRank[] }) => (
  <VTable fullWidth>
    <VTable.Row>
      <VTable.Head first>#</VTable.Head>
      <VTable.Head flex={3}>{translate('username')}</VTable.Head>
      <VTable.Head flex={3} last>
        {translate('quantity')}
      </VTable.Head>
    </VTable.Row>
    {topRanking.map(({ rank, username, referrals_count }) => (
      <VTable.Row key={rank} testID="challenge-ranking">
        <VTable.Data>{rank}</VTable.Data>
        <VTable.Data flex={3}>{username}</VTable.Data>
        <VTable.Data flex={3}>{referrals_count}</VTable.Data>
      </VTable.Row>
    ))}
  </VTable>
);
