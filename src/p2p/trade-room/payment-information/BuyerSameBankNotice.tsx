import { View } from 'react-native';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import type { TradeWithRole } from '../records';

/** From the same bank, the money arrives at once and costs nothing. */
export function BuyerSameBankNotice({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const bank_name = tradeWithRole.payment_details?.bank_name;
  if (!bank_name) return null;
  return (
    <View testID="buyer-notice-same-bank">
      <AlertSection type="warning" hideCloseBtn content={translate('notice_buyer_same_bank_required', { bank_name })} />
    </View>
  );
}
