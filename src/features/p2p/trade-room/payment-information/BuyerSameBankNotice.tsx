import { View } from 'react-native';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import type { TradeWithRole } from '../records';

/** From the same bank, the money arrives at once and costs nothing. Some chose a bank where the seller has no account. */
export function BuyerSameBankNotice({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const bank_name = tradeWithRole.payment_details?.bank_name;
  if (!bank_name) return null;
  const chosen = tradeWithRole.trade.source_data?.from_bank_name;
  const words =
    chosen && chosen !== bank_name
      ? translate('mesh_bank_name_failed_auto_suggestion', { bank_name: chosen, suggested_bank_name: bank_name })
      : translate('notice_buyer_same_bank_required', { bank_name });
  return (
    <View testID="buyer-notice-same-bank">
      <AlertSection type="warning" hideCloseBtn content={words} />
    </View>
  );
}
