/*
 * Shows one picture and turns raw touches into poses. The responder handlers pass touches and
 * distances to the object from makeZoom, which answers through onPose; that sets the state from
 * which MovingPicture is drawn, gliding or at once. Sizes and the close callback travel through
 * refs, because the handlers are built a single time and would otherwise hold on to the values of
 * the first render.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { type GestureResponderEvent, Image, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n/translate';
import { movement } from '@/platform/movement';
import { Icon } from '../classic/Icon';
import { MovingPicture } from './image-viewer/MovingPicture';
import { makeZoom, type Pose, RESTING } from './image-viewer/zoom';

export interface ImageViewerProps {
  /** Address of the picture. */
  image: string;
  onClose?: () => void;
}

const NOWHERE = { width: 0, height: 0 };

/** One picture over the whole screen, to be zoomed, moved, and pulled down to close it. */
export function ImageViewer({ image, onClose }: ImageViewerProps) {
  // Filled by onLayout and read when sizes() is called, so a later layout counts without
  // rebuilding the handlers; writing to a ref causes no redraw.
  const viewer = useRef(NOWHERE);
  const natural = useRef(NOWHERE);
  // The effect below renews this after a render with another onClose, so the zoom object calls the
  // current callback and not the first one.
  const close = useRef(onClose);
  const [{ pose, isGliding }, setPlace] = useState<{ pose: Pose; isGliding: boolean }>({
    pose: RESTING,
    isGliding: false,
  });
  useEffect(() => {
    close.current = onClose;
  }, [onClose]);
  useEffect(() => {
    Image.getSize(
      image,
      (width, height) => {
        natural.current = { width, height };
      },
      () => {}, // the picture is not shown either
    );
  }, [image]);

  // The empty dependency list keeps one zoom object for the life of the component; a new one in
  // the middle of a touch would lose what the gesture had begun.
  const touch = useMemo(() => {
    const zoom = makeZoom({
      sizes: () => ({ viewer: viewer.current, picture: fitInto(viewer.current, natural.current) }),
      onPose: (next, glides) => setPlace({ pose: next, isGliding: glides }),
      onClose: () => close.current?.(),
    });
    // Where the present gesture began. From (100, 200), a finger now at (130, 180) has moved by
    // [30, -20].
    let begin = { pageX: 0, pageY: 0 };
    const moved = ({ pageX, pageY }: { pageX: number; pageY: number }) =>
      [pageX - begin.pageX, pageY - begin.pageY] as const;
    const start = ({ nativeEvent: { touches, pageX, pageY } }: GestureResponderEvent) => {
      begin = { pageX, pageY };
      zoom.start(touches, Date.now());
    };
    return {
      onStartShouldSetResponder: () => true,
      onMoveShouldSetResponder: () => true,
      onResponderGrant: start,
      // A second finger comes down: from here on it is a pinch.
      onResponderStart: (event: GestureResponderEvent) => {
        // One finger has been dealt with by the grant. Starting afresh with two moves `begin` as
        // well, so the pinch is measured from its own first moment.
        if (event.nativeEvent.touches.length > 1) start(event);
      },
      onResponderMove: ({ nativeEvent }: GestureResponderEvent) =>
        zoom.move(nativeEvent.touches, ...moved(nativeEvent)),
      onResponderRelease: ({ nativeEvent }: GestureResponderEvent) =>
        zoom.end(nativeEvent.changedTouches.length, ...moved(nativeEvent)),
    };
  }, []);

  return (
    <View
      {...touch}
      onLayout={({ nativeEvent }) => {
        viewer.current = nativeEvent.layout;
      }}
      style={styles.viewer}
    >
      <MovingPicture image={image} pose={pose} glideTime={isGliding ? movement(100) : 0} />
      <View style={styles.close}>
        <Icon icon="close" size={24} color="white" accessibilityLabel={translate('close')} onClick={onClose} />
      </View>
    </View>
  );
}

/** The size at which the whole picture is seen. */
function fitInto(place: typeof NOWHERE, picture: typeof NOWHERE) {
  // The smaller ratio lets both sides fit: 1000 by 500 in a place of 400 by 800 gives min(0.4,
  // 1.6) = 0.4, thus 400 by 200. While the picture's size is still zero the division yields NaN or
  // Infinity, and the place itself is returned.
  const scale = Math.min(place.width / picture.width, place.height / picture.height);
  return Number.isFinite(scale) ? { width: picture.width * scale, height: picture.height * scale } : place;
}

const styles = StyleSheet.create({
  viewer: { flex: 1, overflow: 'hidden', backgroundColor: '#000000', touchAction: 'none' } as object,
  close: { position: 'absolute', top: 30, right: 6, padding: 10 },
});
