/*
 * Draws one row for each id, in the order of `investmentIds`, and keeps a single auto-close dialog
 * for the whole list. A row gets two setters: one says which investment is meant, the other opens
 * the dialog. The dialog takes its record from the `investments` map, and after a successful
 * update that one investment is fetched again by its `ref`, not the whole list.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { Hr } from '@/ui/atoms/Hr';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import InvestAutoClose from '../auto-close';
import type { InvestmentRecord } from '../records';
import { InvestmentItem } from './InvestmentItem';

interface Props extends LoadedList {
  investmentIds: number[];
  /**
   * An id may be listed before its record is here, so a lookup has to reckon with undefined.
   */
  investments: Record<number, InvestmentRecord | undefined>;
  onFetchInvestment(ref: string): void;
}

/** The rows, and the limits of the one that somebody chose. */
export const DashboardInvestmentsListView = withLoading({ displayWhileLoading: true })(
  ({ investmentIds, investments, onFetchInvestment, loading, error }: Props) => {
    // Closing flips this flag and leaves `targetedId` alone, so the dialog stays mounted with its
    // investment and just gets `isOpen` false.
    const [isAutoCloseOpen, setOpenAutoCloseModal] = useState(false);
    const [targetedId, setInvestmentTargetedId] = useState<number>();
    // Looked up at each render instead of being kept in state, so the dialog gets the newer record
    // as soon as the map holds one.
    const targeted = targetedId === undefined ? undefined : investments[targetedId];
    // The ids decide what counts as empty, not the map. Once there are ids, the rows are drawn
    // whether or not a reload is running.
    if (investmentIds.length === 0) {
      if (loading) return <Skeleton rows={3} rowHeight={140} />;
      // Nobody may believe that their money is gone only because the list did not come.
      return error ? null : <EmptyBox title={translate('investments_list_empty')} />;
    }
    // The dialog is keyed by the investment's id, so choosing another row mounts a fresh one;
    // without the key, its inner state would carry over from the investment chosen before.
    return (
      <View testID="investments-list" style={styles.list}>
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
            <Hr />
          </Fragment>
        ))}
      </View>
    );
  },
);

const styles = StyleSheet.create({ list: { gap: 16 } });
