/*
 * Lists the details of a withdrawal or gift as labelled rows, then its transaction hash and a
 * button to save the address. Both kinds pass through one view with partial types, so a row
 * appears when its field has a value. Amounts go through one local formatter, and the fee and
 * total disappear together once the coins have come back.
 */
import { add, displayCurrency, formatCoinAmount } from '@/core/amounts';
import { formatDateTime } from '@/core/dates';
import { translate } from '@/i18n';
import { Fact, Facts } from '@/ui/shared/Facts';
import { useGetChainAndLayerName, WholeAddress } from '../../../dashboard/networks';
import { CreateSavedAddressButton } from '../../saved-addresses/create';
import type { CoinGift, CoinWithdrawal } from '../records';
import { cameBack, type SentCoin } from '../standing';
import { Transaction } from './Transaction';

/** Everything that is known of a withdrawal or gift. */
export function SentCoinFacts({ sent }: { sent: SentCoin }) {
  // coin_amount does not contain the fee, so the total adds the two: an amount of 100 with a fee
  // of 1 gives 101.
  const { coin_currency: coin, coin_amount, withdrawal_fee, created_at_timestamp } = sent;
  // Each kind has some of these.
  const facts: Partial<Omit<CoinWithdrawal, 'withdrawal_type'> & Omit<CoinGift, 'withdrawal_type'>> = sent;
  // A field that this kind lacks is undefined here, and its row is left out below.
  const { coin_address: address, coin_layer: layer, destination_tag: tag, tx_hash: hash, message } = facts;
  const isVoucher = sent.withdrawal_type === 'create_voucher';
  // The first value that is not null or undefined wins. Without one, a voucher shows the word
  // Voucher, and another kind yields false, which draws no row.
  const person =
    facts.receiver_username ?? facts.receiver_email ?? facts.receiver_phone_number ?? (isVoucher && 'Voucher');
  // Called even when there is no layer, because a hook must run on each render in the same order.
  const network = useGetChainAndLayerName(layer);
  const inCoin = (amount: number | string) =>
    `${formatCoinAmount(amount, coin, { recalculatePrecicionIfZero: true })} ${displayCurrency(coin)}`;
  return (
    <>
      <Facts>
        {address && (
          <Fact label={translate('withdraw_to')}>
            <WholeAddress address={address} />
          </Fact>
        )}
        {person && <Fact label={translate('withdraw_to')}>{person}</Fact>}
        {tag && <Fact label={translate('destination_tag')}>{tag}</Fact>}
        {network && <Fact label={translate('network')}>{network}</Fact>}
        {message && <Fact label={translate('donate_message_title')}>{message}</Fact>}
        {!cameBack(sent) && ( // and then the fee did too
          <>
            <Fact label={translate('fee')}>
              {Number(withdrawal_fee) ? inCoin(withdrawal_fee) : translate('fees_free')}
            </Fact>
            <Fact label={translate('sent_coin_total')}>{inCoin(add(coin_amount, withdrawal_fee))}</Fact>
          </>
        )}
        <Fact label={translate('created_at')}>{formatDateTime(created_at_timestamp)}</Fact>
      </Facts>
      {hash && <Transaction hash={hash} coin={coin} layer={layer} />}
      {address && (
        <CreateSavedAddressButton currency={coin} coinAddress={address} coinLayer={layer} destinationTag={tag} />
      )}
    </>
  );
}
