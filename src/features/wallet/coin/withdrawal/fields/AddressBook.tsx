/*
 * Opens a sheet with saved addresses, recent ones and a link to manage them. Both lists report
 * through the one onChoose callback, and closing the sheet after a choice is left to the parent.
 * Recent addresses are left out for coins that take a tag.
 */
import { translate } from '@/i18n';
import { useSheet } from '@/ui/base/modal/useSheet';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { takesTag } from '../../address-check';
import RecentCoinAddresses from '../../recent-addresses';
import type { SavedAddress } from '../../saved-addresses/records';
import { AddressManagementAnchor } from './AddressManagementAnchor';
import { SavedAddressList } from './SavedAddressList';

/**
 * Only the address is certain. A recent one arrives as coin_address alone, so whoever handles the
 * choice must cope with a missing tag and network.
 */
type Chosen = Pick<SavedAddress, 'coin_address'> & Partial<SavedAddress>;

interface Props {
  coinCurrency: string;
  onChoose(address: Chosen): void;
  onClose(): void;
}

/** Where the user sends this coin: the addresses that they keep, and those of late. */
export const AddressBook = ({ coinCurrency, onChoose, onClose }: Props) => (
  <BottomSheet ref={useSheet(true)} title={translate('saved_addresses')} onClose={onClose}>
    <VerticalLayout itemSpacing="md">
      <SavedAddressList coinCurrency={coinCurrency} onChoose={onChoose} />
      {!takesTag(coinCurrency) && ( // they come without their tags
        <RecentCoinAddresses coinCurrency={coinCurrency} onSelect={address => onChoose({ coin_address: address })} />
      )}
      <AddressManagementAnchor />
    </VerticalLayout>
  </BottomSheet>
);
