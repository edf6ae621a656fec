/*
 * Offers a button that opens the wallets page with the given currency in the payload; OrderDetail
 * shows it for filled orders, with the destination coin.
 */
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';

/** Leads to where the money is now. */
export function ToBalance({ currency }: { currency: string }) {
  const stateGo = useStateGo();
  return (
    <Button
      fullWidth
      type="light"
      title={translate('view_your_balance')}
      onPress={() => stateGo({ type: 'root.dashboard.wallets', payload: { currency } })}
    />
  );
}
