/*
 * Asks for the pictures of a place and draws whichever of the two the store holds for it. The
 * effect dispatches the load on mount and whenever the place changes; the result comes back
 * through the slice's selectors.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { VImage } from '@/ui/classic/VImage';
import { loadBackgroundImages } from './actions';
import { selectBottomImageUrl, selectTopImageUrl } from './slice';

/** What the operator lays behind a place of the app, along its upper and its lower edge. */
export const BackgroundImagesView = withComponentMemo(({ place }: { place: string }) => {
  const dispatch = useDispatch();
  // Undefined before the place has a record and an empty string when it has no picture; both are
  // falsy and draw nothing.
  const top = useSelector((state: RootState) => selectTopImageUrl(state, place));
  const bottom = useSelector((state: RootState) => selectBottomImageUrl(state, place));
  // The void makes the effect return undefined; React would otherwise take the result of dispatch
  // for a cleanup.
  useEffect(() => void dispatch(loadBackgroundImages({ place })), [dispatch, place]);
  return (
    <>
      {top ? (
        <View style={[styles.edge, styles.top]}>
          <VImage testID="background-top-image" src={top} lazyload={false} showWebpVersion />
        </View>
      ) : null}
      {bottom ? (
        <View style={[styles.edge, styles.bottom]}>
          <VImage testID="background-bottom-image" src={bottom} lazyload={false} showWebpVersion />
        </View>
      ) : null}
    </>
  );
}, 'BackgroundImagesView');

/**
 * Absolute edges take no room in the layout and are placed against the surrounding view.
 */
const styles = StyleSheet.create({
  edge: { position: 'absolute', left: 0, right: 0, width: '100%', alignItems: 'stretch' },
  top: { top: 0 },
  bottom: { bottom: 0 },
});
