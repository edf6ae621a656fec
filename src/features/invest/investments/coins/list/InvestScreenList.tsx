/*
 * Shows the page of coins to invest in and starts loading them when it opens. The slice gives the
 * codes already searched and ordered; this component drops the delisted ones, and `rowsOf` makes
 * the rows from the rest. `InvestRow` then draws each row by its string.
 */
import { useCallback, useContext, useEffect, useMemo } from 'react';
import { useDispatch } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { setTranslated, useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { RefreshContext } from '@/ui/base/RefreshContext';
import { VFlashList } from '@/ui/classic/VFlashList';
import { fetchAltcoinListData } from '../actions';
import { useAltcoinListError, useAltcoinListIds, useAltcoinListMap } from '../slice';
import { InvestRow } from './InvestRow';
import { ROW_HEIGHT, rowsOf } from './rows';

/**
 * One array for all renders: a new `[]` each time would make the memo below work out the rows
 * again on every render.
 */
const NONE: string[] = [];
const keyOf = (row: string) => row;
const renderRow = ({ item }: { item: string }) => <InvestRow row={item} />;

/** Every coin that can be invested in. The page is one list: only what is near the reader is drawn. */
export function InvestScreenList() {
  const dispatch = useDispatch();
  const load = useCallback(() => void dispatch(fetchAltcoinListData()), [dispatch]);
  useEffect(() => {
    load();
    setTranslated(translate('invest_title'));
    sendEventLog('invest_visit_invest');
  }, [load]);
  const found = useAltcoinListIds();
  const delisted = useServerEnv('delisted_coins', NONE);
  const isEmpty = Object.keys(useAltcoinListMap()).length === 0;
  // A failure counts only while no coins are held, so a failed refresh leaves the old list on the
  // page.
  const hasFailed = useAltcoinListError() !== null && isEmpty;
  const rows = useMemo(() => {
    // Null stays null here, so that a list that is not there yet can be told from one in which
    // nothing was found.
    const coins = found?.filter(coin => !delisted.includes(coin)) ?? null;
    return rowsOf({ coins, hasFailed });
  }, [found, delisted, hasFailed]);
  const list = (
    <VFlashList
      testID="invest-list"
      data={rows}
      keyExtractor={keyOf}
      renderItem={renderRow}
      estimatedItemSize={ROW_HEIGHT}
      initialNumToRender={14}
      maxToRenderPerBatch={1}
      refreshControl={useContext(RefreshContext)}
    />
  );
  return isNativeApp ? list : <Container>{list}</Container>;
}
