import { useStateGo } from '@/core/location';
import { useRouteLocation } from '@/navigation';

/** The form's address names its coin: another coin is another address. */
export function useOtherCoin() {
  const stateGo = useStateGo();
  const { payload, query } = useRouteLocation();
  return (currency: string) =>
    stateGo({ type: 'root.lending.forms', payload: { ...payload, currency }, query: { type: query.type } });
}
