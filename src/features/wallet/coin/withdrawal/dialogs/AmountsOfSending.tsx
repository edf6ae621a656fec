/*
 * Lists the receiver, network, message, fee and total of a withdrawal that awaits confirmation.
 * The rows come from the submitted data and the kind of withdrawal, and optional ones are left out
 * when empty. For one coin an extra row shows the name belonging to the address, which it reads
 * from the store, where the confirming dialog has asked for it to be loaded.
 */
import { useSelector } from 'react-redux';
import { translate, withColon } from '@/i18n';
import type { TextKey } from '@/i18n/words';
import { Spin } from '@/ui/kit/Spin';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { WholeAddress } from '../../../dashboard/networks';
import type { Awaiting } from '../form/requests';
import { amountInFull, totalOf, type Way } from '../form/sendingOf';
import type { WithdrawalType } from '../records';
import { NetworkName } from '../screens/NetworkName';
import { FeeAmount } from '../screens/WithdrawalFee';
import { withdrawalCreate } from '../slice';

/**
 * Labels for the first row. A kind that is missing here, such as create_voucher, takes the general
 * "withdraw_to" label.
 */
const destinations: Partial<Record<WithdrawalType, TextKey>> = {
  withdraw_to_wallet: 'address',
  derivative_withdrawal: 'address',
  donate_to_username: 'username',
  donate_to_phone_number: 'phone_number',
};

/** To whom, how, and what it costs. */
export function AmountsOfSending({ data, coinCurrency: coin, withdrawalType: type }: Way & { data: Awaiting }) {
  // An address takes the first row before anything else; without one a voucher shows its fixed
  // word, and other kinds show the receiver.
  const { coin_address: address, destination_tag: tag, selected_coin_layer: layer, withdrawal_fee: fee } = data;
  // Uses || so that an empty string is passed over like a missing value: with an empty username
  // the phone number is tried next.
  const receiver = data.receiver_username || data.receiver_phone_number || data.receiver_username_or_email;
  return (
    <Facts>
      <Fact label={withColon(translate(destinations[type] ?? 'withdraw_to'))}>
        {address ? <WholeAddress address={address} /> : type === 'create_voucher' ? 'Voucher' : receiver}
      </Fact>
      {tag && <Fact label={withColon(translate('destination_tag'))}>{tag}</Fact>}
      {coin === 'pm' && address && <ReceiverName />}
      {layer && (
        <Fact testID="saved-coin-layer" label={withColon(translate('network'))}>
          <NetworkName network={layer} align="right" />
        </Fact>
      )}
      {data.message && (
        <Fact label={withColon(translate('donate_message_title'))}>
          <VText italic align="right">
            {data.message}
          </VText>
        </Fact>
      )}
      <Fact label={withColon(translate('fee'))}>
        <FeeAmount fee={fee} coinCurrency={coin} />
      </Fact>
      <Fact label={withColon(translate('sent_coin_total'))}>
        {amountInFull(totalOf(data.coin_amount, fee), coin, { unitFormat: 'unit' })}
      </Fact>
    </Facts>
  );
}

/** This coin's network knows whose an address is. That it says nothing keeps nobody from sending. */
function ReceiverName() {
  // Read here but not requested. After loading, a name wins over an error, and with neither the
  // text says that none was found; both of these cases are drawn in red.
  const { loading, name, error } = useSelector(withdrawalCreate.select).coinAccountName;
  return (
    <Fact label={withColon(translate('receiver_name'))}>
      {loading ? (
        <Spin size="large" />
      ) : (
        <VText bold align="right" numberOfLines={3} color={name ? undefined : 'red500'}>
          {name || error || translate('receiver_name_not_found')}
        </VText>
      )}
    </Fact>
  );
}
