/*
 * Shows a paged table of the people a distributor has brought and opens a dialog on one of them.
 * The container takes the month from the route and the page from the address, dispatches the
 * requests, and hands the slice's state to the list inside withLoading. Stored rows are passed on
 * only when their month is that of the route. A press on a name puts its id into local state, by
 * which the dialog finds its record.
 */
import { useContext, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import type { RouteMatch } from '@/core/location/records';
import { translate } from '@/i18n';
import { type LoadedList, useOpenPage, withLoading } from '@/navigation';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { ListEmptyItem } from '@/ui/classic/ListEmptyItem';
import { VTable } from '@/ui/classic/VTable';
import { fetchDirectDistributors } from '../actions';
import { InfoDialog } from '../fields/InfoDialog';
import type { DirectDistributor } from '../records';
import { selectDirectDistributors } from '../slice';
import { DistributorInformationBody } from './DistributorInformationBody';
import { DistributorRow } from './DistributorRow';

interface Props extends LoadedList {
  distributors: Record<string, DirectDistributor>;
  distributorIds: string[];
  month?: string;
}

/**
 * An id without a record gets no row. The note about an empty list waits until nothing is loading
 * and no error stands, so it can't be mistaken for an answer.
 */
const DirectDistributorsList = withLoading({ displayWhileLoading: true })(
  ({ distributors, distributorIds, meta, loading, error, month }: Props) => {
    // The id is kept rather than the record, so the dialog shows the figures of the latest answer
    // and closes when that person is no longer among the rows.
    const [openId, setOpenId] = useState<string>();
    const open = openId === undefined ? undefined : distributors[openId];
    // How many rows the earlier pages hold: with 20 per page, page 3 starts at 40 and its first
    // row is numbered 41. Without meta it is 0.
    const first = (meta?.per_page ?? 0) * ((meta?.current_page ?? 1) - 1);
    return (
      <VTable testID="direct-distributors">
        <VTable.Row>
          <VTable.Head flex={2} first>
            {translate('account_username')}
          </VTable.Head>
          <VTable.Head>{translate('distributor_profit_value')}</VTable.Head>
          <VTable.Head last align="right">
            {translate('level')}
          </VTable.Head>
        </VTable.Row>
        {distributorIds.map(
          (id, at) =>
            distributors[id] && (
              <DistributorRow
                key={id}
                distributor={distributors[id]}
                index={first + at}
                viewProfileDetail={() => setOpenId(id)}
              />
            ),
        )}
        {distributorIds.length === 0 && !loading && !error && (
          <ListEmptyItem text={translate('no_direct_distributor_to_display')} />
        )}
        <InfoDialog
          isOpened={open !== undefined}
          title={translate('distributor_information')}
          body={
            open && <DistributorInformationBody distributor={open} month={month} onLeave={() => setOpenId(undefined)} />
          }
          onClose={() => setOpenId(undefined)}
        />
      </VTable>
    );
  },
);

/** Under which name the address holds the page of this list. */
const PAGE = 'distributors_page';
/**
 * Takes the place of another month's rows. `loading: true` holds back the empty note, and being a
 * constant it gives the list the same objects at each render.
 */
const waiting = { loading: true, distributors: {}, distributorIds: [], meta: {} };

/** Whom the distributor has brought, with their figures of the page's month. */
export function DirectDistributorsListContainer({ match }: { match: RouteMatch }) {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  const page = useOpenPage(PAGE);
  const { month } = match.params;
  const { errorLoading, ...latest } = useSelector(selectDirectDistributors);
  // If the store holds "2026-02" and the route says "2026-03", the list gets `waiting` until a
  // request has put "2026-03" into the slice.
  const list = latest.month === month ? latest : waiting;
  // On the phone a page that lay above this one may have loaded another month.
  useUpdate(() => {
    // Asks again for the page in the address, not for the first one. Leaving the front loads
    // nothing.
    if (isInFront) dispatch(fetchDirectDistributors({ page, month }));
  }, [isInFront]);
  return (
    <DirectDistributorsList
      {...list}
      error={errorLoading}
      month={month}
      filters={{ month }}
      pageKey={PAGE}
      onLoad={args => dispatch(fetchDirectDistributors(args))}
    />
  );
}
