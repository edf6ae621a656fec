/*
 * Lists the saved addresses that take a coin and hands the tapped one to the caller. The entries,
 * their error and their loading state come from the withdrawal slice, and the entries are filtered
 * by coin on the way. Nothing is requested on mount: a request starts here only from the reload
 * link after a failure.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { LISTBOX } from '@/ui/base/menu/listbox';
import { OptionRow } from '@/ui/base/OptionRow';
import { VText } from '@/ui/kit/VText';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { chainAndLayerName, WholeAddress } from '../../../dashboard/networks';
import type { SavedAddress } from '../../saved-addresses/records';
import { fetchSavedAddresses } from '../actions';
import { withdrawalCreate } from '../slice';
import { useSavedAddresses } from './savedAddresses';

interface Props {
  coinCurrency: string;
  /**
   * Gets the whole record, because address, tag and network have to be taken over together.
   */
  onChoose(address: SavedAddress): void;
}

/** The user's own addresses for a coin, to send there again. */
export function SavedAddressList({ coinCurrency, onChoose }: Props) {
  const dispatch = useDispatch();
  const addresses = useSavedAddresses(coinCurrency);
  const { savedAddressesError: error, savedAddressesLoading: isLoading } = useSelector(withdrawalCreate.select);
  const load = () => void dispatch(fetchSavedAddresses({ coin_currency: coinCurrency }));
  // Failure and loading matter only while the list is empty, so addresses already there stay on
  // screen during a reload. With both set, the failure is shown.
  if (addresses.length === 0 && error) return <LoadFailed isPart message={error} onReload={load} />;
  if (addresses.length === 0 && isLoading) return <Skeleton rows={2} />;
  if (addresses.length === 0) return <VText color="text600">{translate('saved_addresses_none')}</VText>;
  // Empty parts of a label are dropped before joining, so an entry without a name has no stray
  // dot.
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
