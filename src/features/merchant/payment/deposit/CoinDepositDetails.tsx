/*
 * Tells a payer who deposits how much to send, over which network and to which address. The paying
 * coin and the chosen network decide whether deposits are open, and that one flag switches between
 * the amount with its address and a red notice. The amount starts from what the charge still
 * misses, less what is already on its way. The chosen network is local state and changes only
 * through NetworkField.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { displayCurrencyName } from '@/core/amounts';
import { CoinAddress } from '@/features/wallet/coin/deposit';
import {
  amountToSend,
  getCoinMinDepositFromLayer,
  minDepositNotice,
  NetworkField,
} from '@/features/wallet/coin/networks';
import { ArrivingCoins, useStillLacking } from '@/features/wallet/dashboard/histories/coin-deposits';
import { closedForDeposit, isCoinRestricted, layersOf } from '@/features/wallet/dashboard/networks';
import { translate } from '@/i18n';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { Loading } from '@/ui/classic/Loading';
import { VText } from '@/ui/kit/VText';
import { amountText, missingAmount, payingCoin } from '../../received';
import type { MerchantCharge } from '../records';
import { SwapRate } from './SwapRate';

interface Props {
  charge: MerchantCharge;
  /** The price in another coin has been made anew. */
  onNewRate(): void;
}

/** How much to send, the network, and the address on it. */
export function CoinDepositDetails({ charge, onNewRate }: Props) {
  const coin = payingCoin(charge);
  const isOpen = (layer: string) => !isCoinRestricted(coin, 'deposit', layer);
  const layers = layersOf(coin);
  // Picks the first open network on the first render only. It is undefined when none is open, and
  // it doesn't move by itself when the chosen one closes later; isClosed covers both cases.
  const [layer, setLayer] = useState(layers.find(isOpen));
  const lacking = useStillLacking(missingAmount(charge), coin);
  // What is too much stays with the payer.
  const toSend = amountToSend(lacking, coin, layer);
  // A coin with networks is judged by the selected one, a coin without any as a whole. When one of
  // several closes, the notice shows only while that one is selected.
  const isClosed = layers.length > 0 ? !layer || !isOpen(layer) : isCoinRestricted(coin, 'deposit');
  const addresses = charge.deposit_addresses ?? {};
  // Tries the network's own key first, such as `usdt_tron`, then the bare coin, `usdt`. With
  // neither, Loading stands in until the charge brings an address.
  const address = addresses[layer ? `${coin}_${layer}` : coin] ?? addresses[coin];
  return (
    <>
      {/* Nobody is told to send what can't arrive. */}
      {!isClosed && (
        <View testID="deposit-amount">
          {lacking > 0 && (
            <>
              <VText color="text600">{translate('merchant_send_exactly')}</VText>
              <CopiableArea value={toSend} name={translate('amount')} noBorder>
                <VText type="h3">{amountText(toSend, coin)}</VText>
              </CopiableArea>
              {lacking < getCoinMinDepositFromLayer(coin, layer) && minDepositNotice(coin, layer)}
            </>
          )}
          {coin !== charge.coin_currency && <SwapRate charge={charge} onNewRate={onNewRate} />}
          <ArrivingCoins coinCurrency={coin} onlyComing />
        </View>
      )}
      {layers.length > 0 && (
        <NetworkField
          label={translate('network')}
          operation="deposit"
          coinCurrency={coin}
          currentNetwork={layer}
          switchNetwork={setLayer}
        />
      )}
      {isClosed && (
        <VText color="red500">{translate('merchant_deposit_closed', { coin: closedForDeposit(coin, layer) })}</VText>
      )}
      {!isClosed && !address && <Loading />}
      {!isClosed && address && (
        <CoinAddress
          address={address}
          coinCurrency={coin}
          coinName={displayCurrencyName(coin)}
          currentAddressType={layer}
        />
      )}
    </>
  );
}
