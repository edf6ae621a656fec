/*
 * Turns one entry of the page's list into what is drawn for it. The page is a flat list of
 * strings, so the heading, the search field, the table head and the states without coins are rows
 * just like the coins.
 */
import { useDispatch } from 'react-redux';
import { ListEmptyItem } from '@/ui/classic/ListEmptyItem';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { fetchAltcoinListData } from '../actions';
import { useAltcoinListError } from '../slice';
import { Hero } from './Hero';
import { ListHeader } from './ListHeader';
import { ListItem } from './ListItem';
import { ListItemWrapper } from './ListItemWrapper';
import { ListSearchInputHeader } from './ListSearchInputHeader';
import { RiskNotice } from './RiskNotice';
import { ROW_HEIGHT } from './rows';

/** A row of the page, by its name; every other name is the code of a coin. */
export function InvestRow({ row }: { row: string }) {
  switch (row) {
    case 'HERO':
      return <Hero />;
    case 'NOTICE':
      return <RiskNotice />;
    case 'SEARCH_HEADER':
      return <ListSearchInputHeader />;
    case 'ALT_COIN_HEADER':
      return <ListHeader />;
    // The placeholder rows have the height that the list also takes as its estimate for a row.
    case 'ALT_COIN_LOADING':
      return (
        <ListItemWrapper>
          <Skeleton rows={8} rowHeight={ROW_HEIGHT} />
        </ListItemWrapper>
      );
    case 'ALT_COIN_EMPTY':
      return (
        <ListItemWrapper>
          <ListEmptyItem testID="no-altcoin-view" />
        </ListItemWrapper>
      );
    case 'ALT_COIN_ERROR':
      return <NoList />;
    // Whatever has no case above is drawn as a coin, so a new kind of row needs its own case here.
    default:
      return <ListItem coin={row} />;
  }
}

/**
 * Trying again dispatches the same action as opening the page does.
 */
function NoList() {
  const dispatch = useDispatch();
  return (
    <ListItemWrapper>
      <LoadFailed message={useAltcoinListError()} onReload={() => dispatch(fetchAltcoinListData())} />
    </ListItemWrapper>
  );
}
