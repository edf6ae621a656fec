/*
 * Asks for today's achievements, shows them in a card and explains on request what points are.
 * useAnswer sends the request with a callback and keeps the answer in this component; Loaded gets
 * the data, the error and the way to ask again. A record without a rank gets the words for a day
 * without points.
 */
import { useRef } from 'react';
import { formatFiatAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { Link } from '@/ui/kit/Link';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';
import { Loaded } from '@/ui/shared/states/Loaded';
import { IncomePoints } from '../points/IncomePoints';
import type { TodayAchievements } from '../records';
import { useAnswer } from '../useAnswer';
import type { TodayAchievementsRequest } from './actions';
import { InfoModal, type InfoModalHandle } from './InfoModal';

interface TodayAchievementsPanelProps {
  /**
   * Returns nothing: the answer has to come through the callback in the payload.
   */
  loadTodayAchievements(payload: TodayAchievementsRequest): void;
}

/** What the agent has earned today, and how they stand among the others. */
export function TodayAchievementsPanel({ loadTodayAchievements }: TodayAchievementsPanelProps) {
  // Null until InfoModal is mounted, hence the optional call in the link. The modal stands beside
  // Loaded and not in the card, so it does not depend on a record being there.
  const info = useRef<InfoModalHandle>(null);
  // Answers to earlier questions are ignored, so asking again may overlap with a request on its
  // way. A failure sets the error but leaves the last record in place.
  const today = useAnswer<TodayAchievements>(callback => loadTodayAchievements({ callback }));
  return (
    <>
      <Loaded {...today} rows={5} rowHeight={64}>
        {record => (
          <Card>
            <VText type="h6" heading={2}>
              {translate('agency_earned_today')}
            </VText>
            <VText type="d4">
              {formatFiatAmount(record.earned_amount, record.fiat_currency, { unitFormat: 'unit' })}
            </VText>
            <VText color="text500">
              {record.rank === undefined
                ? translate('agency_nothing_today')
                : translate('agency_rank', { rank: record.rank })}
            </VText>
            <Space size="3x" />
            <IncomePoints record={record} />
            <Space size="2x" />
            <Link onPress={() => info.current?.open(translate('agency_points_meaning'))}>
              {translate('agency_what_are_points')}
            </Link>
          </Card>
        )}
      </Loaded>
      <InfoModal ref={info} />
    </>
  );
}
