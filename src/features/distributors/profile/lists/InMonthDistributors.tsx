/*
 * Lists the people who joined in one month, each with their profit value. The container connects
 * the slice to withLoading, which is given the month as a filter and the name under which the
 * address holds the page. Its dispatches fill the slice, from which the view gets its rows.
 */
import { useDispatch, useSelector } from 'react-redux';
import { formatNumber } from '@/core/amounts';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { Fact, Facts } from '@/ui/shared/Facts';
import { fetchInMonthDistributors } from '../actions';
import type { DirectDistributor } from '../records';
import { selectInMonthDistributors } from '../slice';

/** Under which name the address holds the page of this list. */
export const JOINED_PAGE = 'joined_page';

interface Props extends LoadedList {
  distributors: DirectDistributor[];
}

const InMonthDistributorsView = withLoading({ displayWhileLoading: true })(
  ({ distributors, loading, error }: Props) => {
    // No rows can also mean that the answer is still on its way or has failed; the empty box is
    // kept for an answer that really was empty.
    if (distributors.length === 0)
      return !loading && !error && <EmptyBox title={translate('distributor_none_in_month')} />;
    return (
      <Facts>
        {distributors.map(({ user_id, username, profit_value }) => (
          <Fact key={user_id} label={username}>{`${formatNumber(profit_value)} PV`}</Fact>
        ))}
      </Facts>
    );
  },
);

/** Who joined the distributor's network in a month ("2026-05"); in the present one when none is named. */
export function InMonthDistributorsContainer({ month }: { month?: string }) {
  const dispatch = useDispatch();
  // The error goes by another name in the view. The page's "2026-05" becomes "2026-05-01" in the
  // filter, the form the request takes, and no month becomes null.
  const { errorLoading, ...list } = useSelector(selectInMonthDistributors);
  return (
    <InMonthDistributorsView
      {...list}
      error={errorLoading}
      pageKey={JOINED_PAGE}
      filters={{ month: month ? `${month}-01` : null }}
      onLoad={args => dispatch(fetchInMonthDistributors(args))}
    />
  );
}
