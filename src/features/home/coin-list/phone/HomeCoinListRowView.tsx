/*
 * Chooses the component for a row that `rowsOf` built. The two heads and the coin read what else
 * they need from the store, so little is passed down.
 */
import { View } from 'react-native';
import { translate } from '@/i18n';
import { ListEmptyItem } from '@/ui/classic/ListEmptyItem';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { ListHeader } from './ListHeader';
import { ListItem } from './ListItem';
import { ListSearchInputHeader } from './ListSearchInputHeader';
import { type HomeCoinListRow, HomeCoinListRowType, heightOf } from './rows';

interface Props {
  row: HomeCoinListRow;
  fiatSupported: boolean;
}

/** A row of the phone's list, by its type. */
export function HomeCoinListRowView({ row: { type, coin }, fiatSupported }: Props) {
  switch (type) {
    case HomeCoinListRowType.SEARCH_HEADER:
      return <ListSearchInputHeader />;
    case HomeCoinListRowType.COIN_HEADER:
      return <ListHeader fiatSupported={fiatSupported} />;
    // Takes 56 pixels, as a coin does, so the list keeps its height when coins replace the
    // placeholders.
    case HomeCoinListRowType.COIN_LOADING:
      return <Skeleton rows={1} rowHeight={heightOf(type)} />;
    case HomeCoinListRowType.COIN_EMPTY:
      return <ListEmptyItem testID="coin-empty-row" text={translate('coin_list_not_found')} />;
    // `rowsOf` gives each row of this type its coin; the type leaves it optional, hence the empty
    // view.
    case HomeCoinListRowType.COIN_ITEM:
      return coin ? <ListItem coin={coin} /> : <View />;
  }
}
