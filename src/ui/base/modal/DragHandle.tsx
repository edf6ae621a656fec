import { useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { useConfig, useConfigColors } from '../../kit/config/ConfigProvider';
import { getHexColor } from '../../kit/config/getHexColor';

interface DragHandleProps {
  /** Of the part that can be gripped, in pixels. */
  height: number;
  /** How far the sheet is pulled down now. */
  onDrag(distance: number): void;
  onClose(): void;
}

/** From here on a sheet that is let go closes; before that it goes back. */
const FAR_ENOUGH = 80;

/** The upper edge of a sheet, by which it can be pulled down. */
export function DragHandle({ height, onDrag, onClose }: DragHandleProps) {
  const start = useRef(0);
  const distance = ({ nativeEvent }: GestureResponderEvent) => Math.max(0, nativeEvent.pageY - start.current);
  const { handleColor } = useConfig('bottomSheet');
  const backgroundColor = getHexColor(useConfigColors(), handleColor);
  return (
    <>
      <View aria-hidden style={[styles.handle, { backgroundColor }]} />
      <View
        aria-hidden
        onStartShouldSetResponder={() => true}
        onResponderGrant={event => {
          start.current = event.nativeEvent.pageY;
        }}
        onResponderMove={event => onDrag(distance(event))}
        onResponderRelease={event => (distance(event) > FAR_ENOUGH ? onClose() : onDrag(0))}
        onResponderTerminate={() => onDrag(0)}
        style={[styles.grip, { height }]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  handle: { alignSelf: 'center', width: 36, height: 4, marginTop: 8, marginBottom: -4, borderRadius: 2 },
  // The close icon beside it stays free.
  grip: { position: 'absolute', zIndex: 1, top: 0, left: 0, right: 64, touchAction: 'none' } as ViewStyle,
});
