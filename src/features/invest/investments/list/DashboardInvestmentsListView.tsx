/*
 * Draws the investments as rows or, when there are none, a skeleton, an empty state or nothing. It
 * also owns the one auto-close dialog that the rows share: a row names itself as the target and
 * opens the dialog through the two setters passed to it. After a successful update that investment
 * is fetched again.
 */
import { Fragment, useState } from 'react';
import { View } from 'react-native';
import { type LoadedList, withLoading } from '@/navigation';
import { Hr } from '@/ui/classic/Hr';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import InvestAutoClose from '../auto-close';
import type { InvestmentRecord } from '../records';
import { InvestmentItem } from './InvestmentItem';
import { NoInvestments } from './NoInvestments';

interface Props extends LoadedList {
  investmentIds: number[];
  /**
   * By id. An id may have no record, so a lookup has to be checked.
   */
  investments: Record<number, InvestmentRecord | undefined>;
  onFetchInvestment(ref: string): void;
}

/** The rows, and the limits of the one that somebody chose. */
export const DashboardInvestmentsListView = withLoading({ displayWhileLoading: true })(
  ({ investmentIds, investments, onFetchInvestment, loading, error }: Props) => {
    // Kept apart from the target: closing flips only this flag, and the dialog stays mounted with
    // its investment.
    const [isAutoCloseOpen, setOpenAutoCloseModal] = useState(false);
    // An id and not a record, so the dialog gets whatever record the store holds now.
    const [targetedId, setInvestmentTargetedId] = useState<number>();
    const targeted = targetedId === undefined ? undefined : investments[targetedId];
    if (investmentIds.length === 0) {
      if (loading) return <Skeleton rows={3} rowHeight={140} />;
      // Nobody may believe that their money is gone only because the list did not come.
      return error ? null : <NoInvestments />;
    }
    return (
      <View testID="investments-list">
        {targeted && (
          <InvestAutoClose
            key={targeted.id}
            investment={targeted}
            isOpen={isAutoCloseOpen}
            onCloseModal={() => setOpenAutoCloseModal(false)}
            callbackWhenUpdateSuccess={() => onFetchInvestment(targeted.ref)}
          />
        )}
        {investmentIds.map(id => (
          <Fragment key={id}>
            <InvestmentItem investmentId={id} {...{ setOpenAutoCloseModal, setInvestmentTargetedId }} />
            <Hr size="sm" />
          </Fragment>
        ))}
      </View>
    );
  },
);
