/*
 * Turns a deposit record into labelled facts, a link to its transaction and, where it applies, a
 * notice about the minimum deposit. Address and tag are taken apart first, and the layer is worked
 * out once for both the link and the notice. Tag, network and transaction are left out when the
 * record lacks them, so no label stands without a value.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { displayCurrency, formatCoinAmount } from '@/core/amounts';
import { formatDateTime } from '@/core/dates';
import { translate, withColon } from '@/i18n';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { Lozenge } from '@/ui/classic/Lozenge';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { splitAddress } from '../../../coin/address';
import { minDepositNotice } from '../../../coin/networks';
import { CoinTxLink } from '../../links';
import { WholeAddress } from '../../networks';
import { isUnderWay } from '../coin-deposits/isUnderWay';
import type { CoinDeposit } from '../coin-deposits/records';
import { isTooSmall, layerOf } from '../coin-deposits/smallDeposits';
import { statusType } from '../statusType';

/** What is known of a deposit. Its address is whole: people compare it with the one that they gave away. */
export function DepositFacts({ deposit }: { deposit: CoinDeposit }) {
  const { coin_currency: coin, coin_amount, created_at_timestamp, status, network, tx_hash } = deposit;
  // Some coins carry a tag within the address: for xrp, "rhxB?dt=50804" gives the address "rhxB"
  // and the tag "50804". Copying then takes the address without the tag.
  const { address, tag } = splitAddress(deposit.coin_address, coin);
  const layer = layerOf(deposit);
  // Size alone is not enough: a small deposit that has been verified gets no notice. An illegal
  // one of 0.5 XRP with a minimum of 2 does, and so does a small one still under way.
  const isLost = (status === 'illegal' || isUnderWay(status)) && isTooSmall(deposit);
  return (
    <>
      <Facts>
        <Row label={translate('quantity')}>
          {`${formatCoinAmount(coin_amount, coin, { keepsFirstDigits: true })} ${displayCurrency(coin)}`}
        </Row>
        <Row label={translate('status')}>
          <Lozenge variant={statusType(status)}>{translate(`status_${status}`)}</Lozenge>
        </Row>
        <Row label={translate('created_at')}>{formatDateTime(created_at_timestamp)}</Row>
        <Row label={translate('withdraw_to')}>
          <CopiableArea inline value={address} name={translate('withdraw_to')}>
            <WholeAddress address={address} />
          </CopiableArea>
        </Row>
        {tag && <Row label={translate('destination_tag')}>{tag}</Row>}
        {network && <Row label={translate('network')}>{network.toUpperCase()}</Row>}
      </Facts>
      {tx_hash && (
        <View style={styles.hash}>
          <VText color="text500">{withColon(translate('sent_coin_hash'))}</VText>
          <CoinTxLink txHash={tx_hash} coinCurrency={coin} coinLayer={layer} clampLines={2} />
        </View>
      )}
      {isLost && minDepositNotice(coin, layer)}
    </>
  );
}

/**
 * Adds the colon in one place, so the labels above are passed without it.
 */
const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <Fact label={withColon(label)}>{children}</Fact>
);

// It is long, so it has lines of its own.
const styles = StyleSheet.create({
  hash: { gap: 4, paddingVertical: 12, borderTopWidth: 1, borderTopColor: COLORS.gray100 },
});
