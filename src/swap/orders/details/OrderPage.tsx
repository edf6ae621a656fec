/*
 * Makes a page component for a kind of order, which loads the order by the ref in the address. An
 * order that is there is shown even if an error is set too; without one, the page shows the error
 * with a way to reload, or a skeleton.
 */
import { useEffect } from 'react';
import { setTranslated } from '@/core/env';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { Container } from '@/ui/base/Container';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import type { OrderKind } from '../orderPage';
import { OrderView } from './OrderView';
import { useOrder } from './useOrder';

/** The page of one kind of order. */
export const orderPageOf = (kind: OrderKind) =>
  function OrderPage({ match: { params } }: PageProps) {
    const { order, error, load } = useOrder(kind, String(params.ref ?? ''));
    // The void keeps the effect from returning a value, which React would take for its cleanup.
    useEffect(() => void setTranslated(translate('swap_details')), []);
    // Another ref gives another key, so React builds the view anew and no local state passes from
    // one order to the next.
    if (order) return <OrderView key={order.ref} order={order} />;
    return (
      <Container>
        {error ? <LoadFailed message={error} onReload={load} /> : <Skeleton rows={5} rowHeight={88} />}
      </Container>
    );
  };
