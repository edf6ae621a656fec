/*
 * Stacks the notices and cards that go with a trade's status, each under a condition of its own.
 * The conditions are worked out first, from the trade, the reader's role and the server's
 * settings, and the markup below just reads them. Nothing is kept between renders, so a new status
 * changes the panel at once. Several parts can stand together, and where no condition holds the
 * panel is empty.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { selectUserP2PV2Enabled } from '@/core/session';
import { ContactSupportButton } from '@/features/verification/contact-support';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Card } from '@/ui/kit/Card';
import { FunctionalButtons } from '../commands/FunctionalButtons';
import { statusInArray } from '../commands/statusInArray';
import { FiatAgencyRegistration } from '../fiat-agency/FiatAgencyRegistration';
import { TradeUploadProof } from '../messages';
import { isTradeFiatTokenCurrency } from '../model';
import { isPaidInCash } from '../payment-information/rules';
import type { TradeWithRole } from '../records';
import { PaymentReceiptCard } from './PaymentReceiptCard';

export function TradeActionsPanel({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { trade, fiat_deposit, fiat_applicable, role, use_fiat_deposit } = tradeWithRole;
  const isStatusIn = statusInArray(trade.status);
  const showAlertCurrency =
    isStatusIn(['aborted', 'aborted_fiat', 'cancelled', 'cancelled_automatically']) && fiat_deposit?.recoverable;
  const isNewer = useSelector(selectUserP2PV2Enabled);
  // On a paid trade without fiat_applicable the buyer gets this whatever isNewer says, while the
  // seller gets it only when isNewer is false.
  const showTradeUploadProof = isStatusIn(['paid']) && !fiat_applicable && !(role === 'seller' && isNewer);
  const isCheckedInCash = role === 'seller' && isPaidInCash(trade);
  // A seller who is paid in cash gets the card even before there is a picture, because its
  // instruction is for them. Otherwise it takes a proof_url, or the card would be a bare header.
  const showReceipt =
    isStatusIn(['paid', 'disputed']) && (isCheckedInCash || Boolean(trade.payment_receipt_details?.proof_url));
  const country = useServerEnv('country', '');
  // The empty table as default makes the lookup undefined instead of failing, and the registration
  // then stays hidden.
  const hasAgencies = useServerEnv('fiat_agency_registration_enabled', {})[country];
  const showFiatAgencyRegistration = isStatusIn(['released']) && isTradeFiatTokenCurrency(tradeWithRole) && hasAgencies;
  // Narrower than the alert above, which also covers the aborted statuses and both roles. A
  // buyer's cancelled trade with a recoverable deposit but without use_fiat_deposit shows both.
  const canReopen =
    role === 'buyer' &&
    !use_fiat_deposit &&
    !trade.completed_from_dispute_status &&
    isStatusIn(['cancelled', 'cancelled_automatically']);
  return (
    <>
      {showAlertCurrency && (
        <View style={styles.alert}>
          <AlertSection
            type="warning"
            hideCloseBtn
            content={translate('deposit_will_be_post_processed', { currency: trade.currency })}
          />
        </View>
      )}
      {showTradeUploadProof && <TradeUploadProof tradeWithRole={tradeWithRole} />}
      {showReceipt && <PaymentReceiptCard tradeWithRole={tradeWithRole} />}
      {showFiatAgencyRegistration && (
        <View style={styles.alert}>
          <FiatAgencyRegistration />
        </View>
      )}
      {canReopen && (
        <Card style={styles.commands}>
          {translate('trade_reopen_alert')}
          <FunctionalButtons tradeWithRole={tradeWithRole} />
          <ContactSupportButton />
        </Card>
      )}
    </>
  );
}

const styles = StyleSheet.create({ alert: { marginBottom: 12 }, commands: { gap: 12 } });
