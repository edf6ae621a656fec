import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { displayCurrencyName } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { LISTBOX } from '@/ui/base/menu/listbox';
import { OptionRow } from '@/ui/base/OptionRow';
import { VText } from '@/ui/kit/VText';
import { WholeAddress } from '../../dashboard/networks';
import { getUsedCoinAddress } from './actions';
import { recentCoinAddress } from './slice';

interface RecentCoinAddressesProps {
  /** The market's coin when absent. */
  coinCurrency?: string;
  /** The address that is being written to, if it is one of these. */
  address?: string;
  /** Puts an address into the form. */
  onSelect(address: string): void;
}

/** Where the user sent this coin lately, to send there again without typing. */
export function RecentCoinAddresses({ coinCurrency: asked, address: chosen, onSelect }: RecentCoinAddressesProps) {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  const usual = useServerEnv('coin_currency', '');
  const coinCurrency = asked ?? usual;
  const { recentUsedAddress } = useSelector(recentCoinAddress.select);
  useEffect(() => {
    if (isLoggedIn) dispatch(getUsedCoinAddress());
  }, [isLoggedIn, dispatch]);

  const ofThisCoin = recentUsedAddress.filter(one => one.coin_currency === coinCurrency);
  const addresses = [...new Set(ofThisCoin.map(({ address }) => address))]; // one may have been used twice
  if (addresses.length === 0) return null;
  const title = translate('recent_coin_addresses', { coin: displayCurrencyName(coinCurrency) });
  return (
    <View role={LISTBOX} aria-label={title}>
      <VText type="l4" color="text500">
        {title}
      </VText>
      {addresses.map(address => (
        <OptionRow
          key={address}
          isFlush
          label={<WholeAddress address={address} />}
          isChosen={address === chosen}
          onPress={() => onSelect(address)}
        />
      ))}
    </View>
  );
}
