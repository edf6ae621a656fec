/*
 * Shows the buyer, the seller or an onlooker of a trade the amount, the method, the account and
 * the message of the transfer, with the hints that fit the moment. Role, status and kind of
 * payment decide which parts appear, mostly through the predicates in rules. Detail rows come from
 * detailsOf, which orders, masks and filters the partner's payment details before anything is
 * drawn. Gift cards take another way: no transfer message and no bank hints, but a form for the
 * code.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { displayCurrency, formatFiatAmount } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { isOwnAddress } from '@/core/env/ownAddress';
import { fieldLabel, getShowDelayMessage } from '@/core/payment-accounts';
import { inSeries, translate, withColon } from '@/i18n';
import { RouteLink } from '@/navigation';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { VImage } from '@/ui/classic/VImage';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { paymentNameOf } from '@/ui/shared/PaymentName';
import { asPaid, namesIn } from '../../offers/offer-price';
import { ShieldLine } from '../buyer/ShieldLine';
import { cardOf } from '../model/giftCard';
import { isTradeFiatTokenCurrency } from '../model/viewer';
import { factsOf } from '../now/situation';
import type { TradeWithRole } from '../records';
import { BuyerSameBankNotice } from './BuyerSameBankNotice';
import { GiftCardCode } from './GiftCardCode';
import {
  fiatAmountTitle,
  formatBankAccountName,
  getAdditionalBankFields,
  isAskedForDetails,
  isAskedToPay,
  isPaidInCash,
  isPaying,
} from './rules';
import { SuggestUseFiatPopup } from './SuggestUseFiatPopup';
import { TradeFiatCommissionPointContainer } from './TradeFiatCommissionPointContainer';

/** Where the money goes and what stands on the transfer. Whatever has to be typed in a bank's app can be copied. */
export function PaymentInformationPanel({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { role, trade, payment_method, payment_details, banking_memo } = tradeWithRole;
  const { fiat_amount, fiat_currency } = trade;
  const pays = isPaying(tradeWithRole);
  const isCard = Boolean(cardOf(trade));
  // Hints about banks make sense only for a transfer. Whoever pays in cash still sees the account,
  // but no notice about the same bank or about delays at night.
  const isByTransfer = !isPaidInCash(trade);
  // A server may still name all that the offer takes.
  const methods = namesIn(payment_details?.payment_method ?? payment_method).map(name =>
    paymentNameOf({
      paymentMethod: asPaid(name),
      currency: fiat_currency,
      giftCardType: cardOf(trade),
    }),
  );
  // What is copied is the bare number, without separators or currency, while the screen shows the
  // formatted amount: 1642176 against 1,642,176 with its currency. A QR picture is loaded only if
  // isOwnAddress accepts its address, because the value comes with the payment details.
  return (
    <View testID="payment-information" style={styles.panel}>
      <VText heading={2} type="h6">
        {isCard ? translate('trade_card_payment') : titleOf(tradeWithRole)}
      </VText>
      <Facts>
        <Fact label={fiatAmountTitle(role, trade)}>
          <CopiableArea
            value={String(Number(fiat_amount))}
            name={translate('transaction_amount')}
            inline
            testID="payment-amount"
          >
            {`${formatFiatAmount(fiat_amount, fiat_currency)} ${displayCurrency(fiat_currency)}`}
          </CopiableArea>
        </Fact>
        <Fact label={labelOf('offer_payment_method')}>{inSeries(methods)}</Fact>
        {detailsOf(tradeWithRole).map(([name, value]) => (
          <Fact key={name} label={labelOf(name)}>
            {name.endsWith('_qr_url') ? (
              isOwnAddress(value) && <VImage src={value} alt={fieldLabel(name)} width={160} height={160} />
            ) : (
              <CopiableArea value={value} name={fieldLabel(name)} inline textTruncate={false} />
            )}
          </Fact>
        ))}
        {banking_memo && !isCard && (
          <Fact label={labelOf('bank_payment_ref')}>
            <CopiableArea value={banking_memo} name={fieldLabel('bank_payment_ref')} inline testID="payment-memo" />
          </Fact>
        )}
      </Facts>
      {role === 'buyer' && trade.supported_fiat_point && <TradeFiatCommissionPointContainer trade={trade} />}
      {isCard && role === 'buyer' && <GiftCardCode trade={trade} />}
      {pays && !isCard && (
        <>
          <ShieldLine>{translate('trade_only_this_account')}</ShieldLine>
          {banking_memo && <VText color="text600">{translate('trade_content_transfer_exactly')}</VText>}
          {isByTransfer && payment_details && isAskedToPay(tradeWithRole) && (
            <BuyerSameBankNotice tradeWithRole={tradeWithRole} />
          )}
          {isByTransfer && payment_details?.bank_name && getShowDelayMessage(trade) && (
            <AlertSection type="info" hideCloseBtn content={translate('trade_banks_rest_at_night')} />
          )}
        </>
      )}
      {isAskedForDetails(tradeWithRole) && <AppendixLink id={tradeWithRole.fiat_deposit?.id} />}
      {trade.status === 'paid' && <FasterNextTime tradeWithRole={tradeWithRole} />}
    </View>
  );
}

/** Whoever has paid must not read this as a demand to pay once more. */
function titleOf(one: TradeWithRole) {
  if (one.role === 'seller') return translate('trade_where_you_get_paid');
  if (isAskedToPay(one)) return translate('trade_where_to_pay');
  // Something can be wrong before anybody has paid.
  const isUnpaid = one.trade.status === 'disputed' && !one.trade.paid_at;
  // The order of the checks matters, since the direct demand to pay must be ruled out before the
  // neutral title. A dispute without paid_at says that the partner gets paid here; the same
  // dispute with a paid_at says that the reader paid here.
  return isPaying(one) || isUnpaid
    ? translate('trade_where_partner_gets_paid', factsOf(one))
    : translate('trade_where_you_paid');
}

const labelOf = (key: string) => withColon(fieldLabel(key));

/**
 * The row for the payment method already tells both, since the card type goes into its name.
 */
const NAMED_ABOVE = ['payment_method', 'gift_card_type'];

/** The account in the order in which people read it; what only the app needs stays out. */
function detailsOf({ role, trade, payment_details }: TradeWithRole): [name: string, value: string][] {
  // These come first in this order, even if the server sends them in another. Whatever else the
  // details hold follows in its own order.
  const first = ['bank_name', 'bank_account_number', 'bank_account_name', ...getAdditionalBankFields(trade)];
  // A copy, because the name is replaced below and the trade's own record must stay as it is.
  // Missing details become an empty object and so give no rows.
  const details = { ...payment_details };
  // Masked before the rows are made, so that the copy button gets the masked name too. For a
  // buyer, Nguyen An 84-2 turns into Nguyen An **-*. An onlooker gets an empty name, and the row
  // drops out below.
  if (details.bank_account_name) details.bank_account_name = formatBankAccountName(details.bank_account_name, role);
  // A set keeps the first place of each name, so bank_name is not listed again when it also turns
  // up among the keys of the details.
  const names = [...new Set([...first, ...Object.keys(details)])];
  // Names without a value vanish here, which is why the fixed list above may name fields that this
  // trade doesn't have. Thumbnails are left out as well.
  return names.flatMap(name => {
    const value = details[name];
    return value && !name.endsWith('_thumb_url') && !NAMED_ABOVE.includes(name) ? [[name, value]] : [];
  });
}

/** The exchange asks for more about a deposit; its own page takes the answers. */
const AppendixLink = ({ id }: { id?: number }) => (
  <AlertSection type="warning" hideCloseBtn>
    <RouteLink to={{ type: 'root.fiatDepositDetails', payload: { id } }}>
      {translate('trade_deposit_needs_details')}
    </RouteLink>
  </AlertSection>
);

/** While nothing is left to do but to wait, there is time to read how the next trade needs no waiting. */
function FasterNextTime({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { role, trade } = tradeWithRole;
  // Counts the presses instead of holding a yes or no. The popup closes itself in its own state,
  // and isOpened stays true after the first press, so its effect would not run again. The new key
  // mounts a fresh popup, which starts opened: press one gives key 1, and after closing, press two
  // gives key 2.
  const [asked, setAsked] = useState(0);
  // The keys of this table are currency codes in capitals. Without an entry for the trade's
  // currency there is no wallet to suggest, and nothing is shown.
  const wallets = useServerEnv('currency_to_fiat_token', {});
  // Whoever fills or empties that very wallet can't pay from it.
  if (!wallets[trade.fiat_currency.toUpperCase()] || isTradeFiatTokenCurrency(tradeWithRole)) return null;
  return (
    <>
      <Button type="text" title={translate('trade_faster_next_time')} onPress={() => setAsked(asked + 1)} />
      <SuggestUseFiatPopup
        key={asked}
        isOpened={asked > 0}
        isSeller={role === 'seller'}
        isBuyer={role === 'buyer'}
        currency={trade.fiat_currency}
      />
    </>
  );
}

const styles = StyleSheet.create({ panel: { gap: 12 } });
