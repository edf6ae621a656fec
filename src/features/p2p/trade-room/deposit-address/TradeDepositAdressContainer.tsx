/*
 * Shows a seller where to send the coin of a trade, how much of it, and by which network. The
 * network is worked out from the trade and the configuration, the amount comes from useCoinToSend,
 * and what has been sent to the address is listed beside them. Three views follow from this: a
 * spinner until there is an address, the deposits alone when nothing is to be sent, and otherwise
 * the full panel. When the network is in doubt, the panel still stands, but its warning changes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { displayCurrencyName } from '@/core/amounts';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { CoinAddress } from '@/features/wallet/coin/deposit';
import { minDepositNotice } from '@/features/wallet/coin/networks';
import { ArrivingCoins, CoinDepositHistory } from '@/features/wallet/dashboard/histories/coin-deposits';
import { chainAndLayerName, detectPossibleCoinLayers } from '@/features/wallet/dashboard/networks';
import { beforeValue, translate } from '@/i18n';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { Button } from '@/ui/kit/Button';
import { Spin } from '@/ui/kit/Spin';
import { VText } from '@/ui/kit/VText';
import { useCoinToSend } from '../now/useCoinToSend';
import { useFreshOpenTrades } from '../open-trades/slice';
import type { TradeWithRole } from '../records';
import { NetworkWarning } from './NetworkWarning';
import { SelectNetworkPopup } from './SelectNetworkPopup';

/** The servers name it. Guessed from the address it would be wrong in two of three cases: coins sent there are lost. */
function networkOf({ coin_deposit_address, coin_deposit_layer, trade: { coin_currency: coin } }: TradeWithRole) {
  // The name from the servers comes first, even if the address would fit several layers.
  if (coin_deposit_layer) return chainAndLayerName(coin_deposit_layer);
  if (!COIN_CURRENCY_CONFIG.coin_to_layers?.[coin]) return displayCurrencyName(coin); // it lives on its own chain
  // An address counts as proof only if it fits exactly one layer. A USDT address that fits both
  // Ethereum and BNB Smart Chain leaves something in others, so the answer is undefined and
  // NetworkWarning shows the text for an unknown network.
  const [only, ...others] = detectPossibleCoinLayers(coin_deposit_address ?? '', coin);
  return only && others.length === 0 ? chainAndLayerName(only) : undefined;
}

/** The trade's own address, on one network: coins that come by another are lost. */
export function TradeDepositAdressContainer({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { coin_deposit_address: address, trade } = tradeWithRole;
  const { coin_currency: coin } = trade;
  // What is still missing, not the amount of the trade: if 0.02 is needed and the wallet has
  // 0.018, it is 0.002. It is absent once the wallet, or coins already on their way, cover the
  // whole.
  const { toSend } = useCoinToSend(tradeWithRole);
  useFreshOpenTrades(); // they may wait for the same coin
  const [showSelectNetwork, setShowSelectNetwork] = useState(false);
  const layers = COIN_CURRENCY_CONFIG.coin_to_layers?.[coin];
  const network = networkOf(tradeWithRole);
  // This return and the next stand below the hooks, which have to run in the same order on each
  // render, with or without an address.
  if (!address) return <Spin size="large" style={styles.waiting} />;
  // Nothing can be sent, or has to be. What was sent before still shows.
  if (!toSend)
    return (
      <View style={styles.panel}>
        <ArrivingCoins coinCurrency={coin} address={address} />
        <CoinDepositHistory address={address} coinCurrency={coin} />
      </View>
    );
  // The line with the network needs both values: a coin without layers has a network name but
  // nothing to compare it with, so only the warning names it. In the popup the same readable name
  // serves as value and label, because the current entry is found by comparing it with network.
  // The notice about the least deposit appears only when toSend is marked isLeast.
  return (
    <View style={styles.panel}>
      {layers && network && (
        <View style={styles.line}>
          <VText color="text500">{translate('network')}</VText>
          <Button
            type="text"
            size="small"
            title={network}
            accessibilityLabel={`${beforeValue(translate('network'))}${network}`}
            onPress={() => setShowSelectNetwork(true)}
          />
        </View>
      )}
      <View>
        <ArrivingCoins coinCurrency={coin} address={address} />
        <View style={styles.line}>
          <VText color="text500">{translate('transaction_amount')}</VText>
          <CopiableArea
            value={String(toSend.amount)}
            name={translate('transaction_amount')}
            inline
            testID="deposit-amount"
          />
        </View>
      </View>
      {toSend.isLeast && minDepositNotice(coin, tradeWithRole.coin_deposit_layer ?? undefined)}
      <NetworkWarning coinCurrency={coin} network={network} />
      <CoinAddress
        address={address}
        coinName={displayCurrencyName(coin)}
        coinCurrency={coin}
        currentAddressType={tradeWithRole.coin_deposit_layer ?? undefined}
        label={translate('deposit_address')} // whoever took it for their own would send more coins there another time
      />
      <CoinDepositHistory address={address} coinCurrency={coin} />
      <SelectNetworkPopup
        isOpened={showSelectNetwork}
        onClose={() => setShowSelectNetwork(false)}
        coinCurrency={coin}
        networkList={(layers ?? []).map(chainAndLayerName).map(name => ({ value: name, label: name }))}
        currentAddressChainAndLayer={network}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  waiting: { padding: 32 },
});
