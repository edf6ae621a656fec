/*
 * Builds a page component for a kind of order, which takes the ref from the route and shows the
 * order, a failure with a way to reload, or a skeleton.
 */
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import NotFoundPage from '@/navigation/pages/NotFoundPage';
import { Container } from '@/ui/base/Container';
import { Card } from '@/ui/kit/Card';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import type { OrderKind } from '../orderPage';
import { OrderView } from './OrderView';
import { useOrder } from './useOrder';
import { useWayBack } from './useWayBack';

/** The page of one kind of order. */
export const orderPageOf = (kind: OrderKind) =>
  function OrderPage({ match: { params } }: PageProps) {
    // Hooks must run on every render, so a missing ref is passed as an empty string and turned
    // away only below.
    const { order, error, load } = useOrder(kind, String(params.ref ?? ''));
    const back = useWayBack();
    if (!params.ref) return <NotFoundPage />;
    // An order at hand goes before any error. The key mounts the view anew for another order, so
    // state such as the standing first seen by `AskForReview` is not carried over.
    if (order) return <OrderView key={order.ref} order={order} />;
    return (
      <Container>
        <PageHead title={translate('swap_details')} back={back} />
        {error ? (
          <Card>
            <LoadFailed message={error} onReload={load} />
          </Card>
        ) : (
          <Skeleton rows={5} rowHeight={88} />
        )}
      </Container>
    );
  };
