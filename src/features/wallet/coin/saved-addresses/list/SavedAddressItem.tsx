/*
 * Draws one saved address as a row: an icon, the user's name for it, its coin and network, the
 * address itself and a tag where there is one. Pressing Delete only sets local state, which mounts
 * the dialog that asks for a code; the removal is dispatched from there.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { beforeValue, translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { Button } from '@/ui/kit/Button';
import { CoinIcon } from '@/ui/kit/CoinIcon';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { useGetChainAndLayerName, WholeAddress } from '../../../dashboard/networks';
import type { SavedAddress } from '../records';
import { DeleteSavedAddress } from './DeleteSavedAddress';

export function SavedAddressItem({ address, isFirst }: { address: SavedAddress; isFirst: boolean }) {
  const { id, address_name, coin_currency, coin_layer, coin_address, destination_tag } = address;
  // Kept per row, so the dialog opens for this address alone, though the progress and refused code
  // it reads are shared in the slice.
  const [isDeleting, setDeleting] = useState(false);
  // A network without a name is filtered out of the joined line below, so no lone dot is left
  // after the coin.
  const network = useGetChainAndLayerName(coin_layer);
  // An empty currency means every coin of the network, so the row then says so in words and shows
  // layers instead of a coin.
  const coin = coin_currency ? displayCurrency(coin_currency) : translate('saved_address_every_coin');
  return (
    <View testID={`saved-address-${id}`} style={[styles.row, !isFirst && styles.next]}>
      {coin_currency ? <CoinIcon coin={coin_currency} size={32} /> : <Icon icon="layers" size={32} color="primary" />}
      <View style={styles.words}>
        <VText bold>{address_name}</VText>
        <VText type="l4" color="text600">
          {[coin, network].filter(Boolean).join(' · ')}
        </VText>
        <WholeAddress address={coin_address} />
        {destination_tag !== '' && <VText>{`${beforeValue(translate('destination_tag'))}${destination_tag}`}</VText>}
      </View>
      <Button
        type="text"
        size="small"
        paddingHorizontal="0x"
        title={translate('delete')}
        accessibilityLabel={`${beforeValue(translate('delete'))}${address_name}`}
        onPress={() => setDeleting(true)}
      />
      {isDeleting && <DeleteSavedAddress id={id} addressName={address_name} onClose={() => setDeleting(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  next: { borderTopWidth: 1, borderTopColor: COLORS.gray200 },
  words: { flex: 1, gap: 2 },
});
