/*
 * Loads the articles and picks the drawing for them. The container hands the whole press slice to
 * the list along with the way to load it, and the list shows an empty box, the newer cards or the
 * older pairs.
 */
import { useDispatch, useSelector } from 'react-redux';
import { selectAboutUsV2Enabled } from '@/core/env';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { loadPress } from './actions';
import { AboutUsPressList } from './newer/AboutUsPressList';
import { ChunkPressesView } from './older/ChunkPressesView';
import type { PressRecord } from './records';
import { pressSlice } from './slice';

interface ArticlesProps extends LoadedList {
  chunkPresses: PressRecord[][] | null;
  presses: PressRecord[];
}

const Articles = withLoading({ displayWhileLoading: false })(({ error, chunkPresses, presses }: ArticlesProps) => {
  // The selector stands first because a hook has to run at each render; behind isNativeApp it
  // could be skipped.
  const isNewer = useSelector(selectAboutUsV2Enabled) || isNativeApp;
  // A failed load also leaves no articles, so the error is checked too: "none yet" would be untrue
  // then.
  if (presses.length === 0 && !error) return <EmptyBox title={translate('press_none')} />;
  return isNewer ? <AboutUsPressList presses={presses} /> : <ChunkPressesView chunkPresses={chunkPresses ?? []} />;
});

/** The articles, asked for anew at each visit. */
export function ChunkPressesContainer() {
  const dispatch = useDispatch();
  return <Articles {...useSelector(pressSlice.select)} onLoad={() => void dispatch(loadPress())} />;
}
ChunkPressesContainer.displayName = 'ChunkPressesContainer';
