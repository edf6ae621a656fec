/*
 * Shows the order whose ref stands in the route and keeps it up to date. Loading goes through the
 * store: the page dispatches a request, the routine fetches, and the slice hands back data or an
 * error. Until the right order is there, a skeleton or the failure with a reload button takes its
 * place.
 */
import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useIntervalEffect } from '@/core/hooks';
import { useStateGo } from '@/core/location';
import { useMissedMessages } from '@/core/socket';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { PageHead } from '@/navigation/location/PageHead';
import { Container } from '@/ui/base/Container';
import { Card } from '@/ui/kit/Card';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { getVantorixExpressOrderDetail } from '../actions';
import { useOrderNews } from '../news';
import { isUnfinished, LOOK_AGAIN } from '../standing';
import { vantorixExpressDetail } from './slice';
import { VantorixExpressDetailView } from './VantorixExpressDetailView';

/** The order that the address names. As long as something may still happen to it, it is asked after. */
export function VantorixExpressDetail({ match: { params } }: PageProps) {
  // An absent param becomes an empty string, which load ignores and the effect below answers by
  // going to the history.
  const orderRef = String(params.orderRef ?? '');
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const isInFront = useContext(FocusedContext);
  const { data, error } = useSelector(vantorixExpressDetail.select);
  // The slice may still hold the order of the page before. Comparing refs keeps order A from being
  // shown under the address of order B.
  const order = data?.ref === orderRef ? data : undefined;
  const load = () => void (orderRef && dispatch(getVantorixExpressOrderDetail(orderRef)));

  // Runs again when the page comes back to the front, so an order left open for a while is fetched
  // anew. A page in the background neither loads nor redirects.
  useEffect(() => {
    if (!isInFront) return;
    if (orderRef) load();
    else stateGo({ type: 'root.vantorixExpress.history', payload: { redirect: true } });
  }, [orderRef, isInFront]);
  // Without an order the condition is falsy, so repeating starts after a first success and ends
  // once the order is finished or the page leaves the front.
  useIntervalEffect(load, { interval: LOOK_AGAIN, shouldRunEffect: isInFront && order && isUnfinished(order) });
  useOrderNews();
  useMissedMessages(load);

  // The order goes before the error: when a repeated request fails, the slice keeps the data and
  // the page stays as it was.
  if (order) return <VantorixExpressDetailView order={order} />;
  return (
    <Container>
      <PageHead title={translate('express_order_title')} back={{ type: 'root.vantorixExpress.history' }} />
      {error ? (
        <Card>
          <LoadFailed message={error} onReload={load} />
        </Card>
      ) : (
        <Skeleton rows={5} rowHeight={64} />
      )}
    </Container>
  );
}
