/*
 * Shows the income of one period, page by page. The page number is kept here and sent with each
 * request; the answer returns through a callback, and Loaded shows the rows once it is there.
 */
import { useState } from 'react';
import { translate } from '@/i18n';
import { PageTurner } from '@/navigation/location/PageTurner';
import { Card } from '@/ui/kit/Card';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { Facts } from '@/ui/shared/Facts';
import { Loaded } from '@/ui/shared/states/Loaded';
import type { IncomePage, IncomePeriod } from '../records';
import { useAnswer } from '../useAnswer';
import type { IncomeRequest } from './actions';
import { IncomeItem } from './IncomeItem';

interface IncomeListProps {
  period: IncomePeriod;
  onLoad(payload: IncomeRequest): void;
}

/** The newest first. */
export function IncomeList({ period, onLoad }: IncomeListProps) {
  // Pages count from 1, in the request as well as in the page turner.
  const [page, setPage] = useState(1);
  // A new page number asks again. The period is not listed, because the parent mounts a new list
  // when it changes.
  const list = useAnswer<IncomePage>(callback => onLoad({ period, page, callback }), [page]);
  // A missing total counts as one page, and then no page turner is shown.
  return (
    <Loaded {...list} rows={7} rowHeight={56}>
      {({ incomes, meta: { total_pages = 1 } }) =>
        incomes.length === 0 ? (
          <EmptyBox title={translate('agency_no_income')} />
        ) : (
          <>
            <Card>
              <Facts>
                {incomes.map(income => (
                  <IncomeItem key={income.id} income={income} period={period} />
                ))}
              </Facts>
            </Card>
            {total_pages > 1 && <PageTurner page={page} pageCount={total_pages} onPageChange={setPage} />}
          </>
        )
      }
    </Loaded>
  );
}
