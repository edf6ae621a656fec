import { useUpdate } from '@/core/hooks';
import { translate } from '@/i18n';
import { type LoadedList, updateUrlQuery, useRouteLocation, withLoading } from '@/navigation';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import type { SavedAddress } from '../records';
import { SavedAddressItem } from './SavedAddressItem';

interface Props extends LoadedList {
  savedAddresses: SavedAddress[];
  onCreate(): void;
}

/** A page of them. After each change the newest ones are shown, and the address follows. */
export const SavedAddressListView = withLoading({ displayWhileLoading: true, maxPageSize: 10 })(
  ({ savedAddresses, loading, error, meta, onCreate }: Props) => {
    const location = useRouteLocation();
    const shown = meta?.current_page;
    useUpdate(() => {
      if (shown && shown !== Number(location.query.page ?? 1)) updateUrlQuery(location, 'page', shown);
    }, [meta]);
    if (savedAddresses.length > 0)
      return savedAddresses.map((address, at) => (
        <SavedAddressItem key={address.id} address={address} isFirst={at === 0} />
      ));
    // Nobody may believe that nothing is saved only because the list did not come.
    if (loading || error) return null;
    return (
      <EmptyBox title={translate('generic_empty')} btnTitle={translate('create_saved_address')} onPress={onCreate} />
    );
  },
);
