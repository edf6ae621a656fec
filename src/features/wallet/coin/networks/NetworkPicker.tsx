/*
 * Shows the networks of a coin as the options of a listbox, for one operation.
 * `useGetNetworkOptions` works the options out from the coin, the operation and the address, and
 * each becomes a `NetworkItem`. The choice isn't held here: the caller passes `currentNetwork` in
 * and hears of a change through `switchNetwork`.
 */
import { type RefObject, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { focusList } from '@/platform/listKeys';
import { LISTBOX } from '@/ui/base/menu/listbox';
import type { OpenHandle } from '@/ui/base/props';
import { useGetNetworkOptions } from '../../dashboard/networks';
import { NetworkItem } from './NetworkItem';

export interface NetworkPickerProps {
  coinCurrency: string;
  operation: 'deposit' | 'withdrawal';
  currentNetwork?: string | null;
  switchNetwork(network: string): void;
  /** Closes the networks that it cannot be on. */
  coinAddress?: string;
  /** The sheet around it, which closes after the choice. */
  bottomSheetRef?: RefObject<OpenHandle | null>;
}

export function NetworkPicker({ coinAddress, ...props }: NetworkPickerProps) {
  const list = useRef<View>(null);
  // Runs once, after the list is mounted and its ref is set, so options that change later don't
  // move the focus again.
  useEffect(() => focusList(list.current), []);
  return (
    <View
      ref={list}
      testID="network-picker"
      role={LISTBOX}
      aria-label={translate('choose_network')}
      style={styles.list}
    >
      {useGetNetworkOptions(props.coinCurrency, props.operation, coinAddress).map(option => (
        <NetworkItem key={option.value} networkOption={option} {...props} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 8 } });
