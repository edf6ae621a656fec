/*
 * Draws one full-width button that opens the merchant payment page, passing the given tradableRef
 * on as the ref of that route.
 */
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';

/** Back to the shop whose bill the bought coin pays. */
export function TradeGoToMerchantButton({ tradableRef: ref }: { tradableRef: string }) {
  const stateGo = useStateGo();
  return (
    <Button
      type="light"
      backgroundColor="white"
      fullWidth
      title={translate('go_to_merchant_charge')}
      onPress={() => stateGo({ type: 'root.merchantPaymentPay', payload: { ref } })}
      style={{ marginBottom: 12 }}
    />
  );
}
