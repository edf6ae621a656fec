/*
 * Draws one network as an option in a list, with its name, a note and a check mark if it is the
 * current one. The disabled flag of the option decides whether it can be pressed and which note it
 * gets: its terms, or the reason why it is closed. A press hands the network's value to the caller
 * and then closes the sheet around the list, if there is one.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { colorValue } from '@/ui/base/palette';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { isCoinRestricted, type NetworkOption } from '../../dashboard/networks';
import type { NetworkPickerProps } from './NetworkPicker';
import { networkTerms } from './networkTerms';

interface Props extends Omit<NetworkPickerProps, 'coinAddress'> {
  networkOption: NetworkOption;
}

/** One network, with what it asks for; one that cannot be chosen says why. */
export function NetworkItem({ networkOption, currentNetwork, switchNetwork, bottomSheetRef, ...use }: Props) {
  const { value, abbreviation, name, disabled } = networkOption;
  const isChosen = value === currentNetwork;
  // The rest of the props, gathered in `use`, carries the coin and the operation that both notes
  // depend on. An empty note is not rendered, so it leaves no gap under the name.
  const note = disabled ? whyDisabled(value, use) : networkTerms(value, use);
  const choose = () => {
    switchNetwork(value);
    // The ref is optional, so the item also works in a list outside of a sheet.
    bottomSheetRef?.current?.close();
  };
  return (
    <Pressable
      testID={`network-${value}`}
      role="option"
      aria-selected={isChosen}
      disabled={disabled}
      onPress={choose}
      style={[styles.item, isChosen && styles.chosen, disabled && styles.closed]}
    >
      <View style={styles.words}>
        <VText type="l2" bold color={disabled ? 'text500' : 'text900'}>
          {name || abbreviation}
        </VText>
        {note !== '' && (
          <VText type="l4" color="text500">
            {note}
          </VText>
        )}
      </View>
      {isChosen && <Icon name="check" size={20} color="primaryA" />}
    </Pressable>
  );
}

/**
 * Asks only about restrictions: a disabled network that is not restricted for this coin and
 * operation is put down to the address. It must therefore be called for disabled options only, or
 * an open network would get that reason too.
 */
const whyDisabled = (network: string, { coinCurrency, operation }: Pick<Props, 'coinCurrency' | 'operation'>) =>
  translate(isCoinRestricted(coinCurrency, operation, network) ? 'network_closed' : 'network_of_other_address');

/**
 * `chosen` sets only the border and `closed` only the background, so a network that is both shows
 * both.
 */
const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colorValue('gray-lighter'),
  },
  chosen: { borderColor: colorValue('primaryA') },
  closed: { backgroundColor: colorValue('muted-lighter') },
  words: { flex: 1, gap: 2 },
});
