/*
 * Turns a trade's payment details into a card with one labelled, copiable line per field that has
 * a value. Field names double as React keys and translation keys, so each new field needs a text
 * of its own.
 */
import { translate } from '@/i18n';
import { CopiableArea } from '@/ui/components/CopiableArea';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '../../offers/Facts';
import type { TradeWithRole } from '../records';

/** Where the buyer pays, each line ready to be copied. */
export function PaymentInformation({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { payment_details, banking_memo } = tradeWithRole;
  // Spreading missing details adds nothing, so a trade without them can still show its memo, which
  // wins over a detail named bank_payment_ref.
  const lines = { ...payment_details, bank_payment_ref: banking_memo };
  return (
    <Card testID="payment-information">
      <VText type="h6">{translate('trade_payment_details')}</VText>
      <Facts>
        {Object.entries(lines).map(
          ([name, value]) =>
            value && (
              <Fact key={name} label={translate(name)}>
                <CopiableArea value={value} inline />
              </Fact>
            ),
        )}
      </Facts>
    </Card>
  );
}
