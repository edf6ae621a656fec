import type { ReactNode } from 'react';
import { displayCurrency, displayCurrencyName, formatCoinAmount } from '@/core/amounts';
import { formatDateTime } from '@/core/dates';
import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { PlainText } from '@/ui/classic/PlainText';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { CoinAddressDiv, splitAddress } from '../../../coin/address';
import { getCoinMinDepositFromLayer, minDepositNotice } from '../../../coin/networks';
import { CoinTxLink } from '../../links';
import { detectCoinLayer, layersOf } from '../../networks';
import type { CoinDeposit } from '../coin-deposits/records';
import { statusType } from '../statusType';
import { DepositDetailRow } from './DepositDetailRow';

/** Several networks have addresses of one form: the address tells only where the server does not. */
const layerOf = ({ network = '', coin_address, coin_currency: coin }: CoinDeposit) =>
  layersOf(coin).find(layer => layer === network.toLowerCase()) ?? detectCoinLayer(coin_address, coin);

const row = (label: string, value: ReactNode) => (
  <DepositDetailRow leftView={<PlainText bold size={14}>{`${label}:`}</PlainText>} rightView={value} />
);

export function DepositFacts({ deposit }: { deposit: CoinDeposit }) {
  const { coin_currency: coin, coin_amount, created_at_timestamp, status, network, tx_hash } = deposit;
  const { address, tag } = splitAddress(deposit.coin_address, coin);
  const layer = layerOf(deposit);
  const isTooSmall = status === 'illegal' && Number(coin_amount) < getCoinMinDepositFromLayer(coin, layer);
  return (
    <>
      {row(
        translate('quantity'),
        <PlainText
          bold
        >{`${formatCoinAmount(coin_amount, coin, { keepsFirstDigits: true })} ${displayCurrency(coin)}`}</PlainText>,
      )}
      {row(
        translate('status'),
        <VerticalLayout itemSpacing="xs">
          <Lozenge variant={statusType(status)}>{translate(`status_${status}`)}</Lozenge>
          {isTooSmall && minDepositNotice(coin, layer)}
        </VerticalLayout>,
      )}
      {row(translate('created_at'), <PlainText>{formatDateTime(created_at_timestamp)}</PlainText>)}
      {row(
        translate('to'),
        <CoinAddressDiv mode="input" address={address} coinName={displayCurrencyName(coin)} showCopy />,
      )}
      {tag && row(translate('destination_tag'), <PlainText>{tag}</PlainText>)}
      {network && row(translate('network'), <PlainText transform="uppercase">{network}</PlainText>)}
      {tx_hash &&
        row('Hash', <CoinTxLink txHash={tx_hash} coinCurrency={coin} coinLayer={layer} size={16} clampLines={2} />)}
    </>
  );
}
