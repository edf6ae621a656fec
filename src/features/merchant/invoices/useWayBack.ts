import type { RouteAction } from '@/core/location/records';
import { useRouteLocation } from '@/navigation';

const invoices: RouteAction = {
  type: 'root.paymentGatewayUserDashboard',
  payload: { category: 'invoice', status: 'pending' },
};

/** Where the reader came from. */
export function useWayBack(): RouteAction {
  const { prev } = useRouteLocation();
  if (!prev?.type) return { type: 'root.landing' };
  // That invoice has been sent: they come from a form that is empty now.
  if (prev.type === 'root.merchantInvoiceCreate') return invoices;
  const { type, payload, query } = prev;
  return { type, payload, query };
}
