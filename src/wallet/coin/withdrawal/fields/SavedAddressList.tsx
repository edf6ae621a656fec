/*
 * Lists the saved addresses for one coin as rows that can be pressed, or a line of text when there
 * are none. The component only reads the list; what happens with a chosen address is up to the
 * caller.
 */
import { View } from 'react-native';
import { translate } from '@/i18n';
import { LISTBOX } from '@/ui/base/menu/listbox';
import { OptionRow } from '@/ui/base/OptionRow';
import { VText } from '@/ui/kit/VText';
import { chainAndLayerName, WholeAddress } from '../../../dashboard/networks';
import type { SavedAddress } from '../../saved-addresses/records';
import { useSavedAddresses } from './savedAddresses';

interface Props {
  coinCurrency: string;
  /**
   * Receives the whole record, so the caller gets the tag and the network along with the address.
   */
  onChoose(address: SavedAddress): void;
}

/** The user's own addresses for a coin, to send there again. */
export function SavedAddressList({ coinCurrency, onChoose }: Props) {
  const addresses = useSavedAddresses(coinCurrency);
  // Returns before the listbox is drawn, so that no empty list is announced to screen readers.
  if (addresses.length === 0) return <VText color="text600">{translate('saved_addresses_none')}</VText>;
  // Empty parts of a label are dropped before joining, so the dot stands only between two: "Home ·
  // Network", but "Home" alone. No row is marked as chosen, since a press is passed on at once.
  return (
    <View role={LISTBOX} aria-label={translate('saved_addresses')}>
      {addresses.map(one => (
        <OptionRow
          isFlush
          key={one.id}
          testID={`saved-${one.id}`}
          isChosen={false}
          label={
            <View>
              <VText bold>
                {[one.address_name, chainAndLayerName(one.coin_layer ?? '')].filter(Boolean).join(' · ')}
              </VText>
              <WholeAddress address={one.coin_address} color="text600" />
            </View>
          }
          onPress={() => onChoose(one)}
        />
      ))}
    </View>
  );
}
