/*
 * Shows one page of the direct distributors as a table, and the details of a pressed row in a
 * dialog. The container reads the list from the store and passes it on with an onLoad that
 * dispatches the fetch; withLoading stands between the two and gets the month as a filter. Rows
 * arrive as ordered ids plus a record by id.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { RouteMatch } from '@/core/location/records';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { VTable } from '@/ui/components/VTable';
import { VText } from '@/ui/kit/VText';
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
 * The table deals with loading and failure itself: an empty list then shows a blank, because
 * "none" would be said without an answer to base it on.
 */
const DirectDistributorsList = withLoading({ displayWhileLoading: true })(
  ({ distributors, distributorIds, meta, loading, error, month }: Props) => {
    const [openId, setOpenId] = useState<string>();
    // Only the id is remembered, so the dialog follows fresh data, and closes by itself if a new
    // answer no longer has that person.
    const open = openId === undefined ? undefined : distributors[openId];
    // Place of the page's first row in the whole list: with 20 a page, page 3 starts at 20 * (3 -
    // 1) = 40. Without meta it is 0.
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
        {distributorIds.length === 0 && (
          <VTable.Row>
            <VTable.Data alignItems="center">
              <VText align="center">{loading || error ? ' ' : translate('no_direct_distributor_to_display')}</VText>
            </VTable.Data>
          </VTable.Row>
        )}
        <InfoDialog
          isOpened={open !== undefined}
          title={translate('distributor_information')}
          body={open && <DistributorInformationBody distributor={open} month={month} />}
          onClose={() => setOpenId(undefined)}
        />
      </VTable>
    );
  },
);

/** Whom the distributor has brought, with their figures of the page's month. */
export function DirectDistributorsListContainer({ match }: { match: RouteMatch }) {
  const dispatch = useDispatch();
  // The slice's errorLoading is the table's error; the other fields pass under their own names.
  const { errorLoading, ...list } = useSelector(selectDirectDistributors);
  const { month } = match.params;
  return (
    <DirectDistributorsList
      {...list}
      error={errorLoading}
      month={month}
      filters={{ month }}
      pageKey="distributors_page"
      onLoad={args => dispatch(fetchDirectDistributors(args))}
    />
  );
}
