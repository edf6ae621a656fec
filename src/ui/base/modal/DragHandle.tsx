import { useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { useConfig, useConfigColors } from '../../kit/config/ConfigProvider';
import { getHexColor } from '../../kit/config/getHexColor';

interface DragHandleProps {
  /** How far the sheet is pulled down now. */
  onDrag(distance: number): void;
  onClose(): void;
}

/** From here on a sheet that is let go closes; before that it goes back. */
const FAR_ENOUGH = 80;

/** The upper edge of a sheet, by which it can be pulled down. */
export function DragHandle({ onDrag, onClose }: DragHandleProps) {
  const start = useRef(0);
  const distance = ({ nativeEvent }: GestureResponderEvent) => Math.max(0, nativeEvent.pageY - start.current);
  const { handleColor } = useConfig('bottomSheet');
  const backgroundColor = getHexColor(useConfigColors(), handleColor);
  return (
    <View
      aria-hidden
      onStartShouldSetResponder={() => true}
      onResponderGrant={event => {
        start.current = event.nativeEvent.pageY;
      }}
      onResponderMove={event => onDrag(distance(event))}
      onResponderRelease={event => (distance(event) > FAR_ENOUGH ? onClose() : onDrag(0))}
      onResponderTerminate={() => onDrag(0)}
      style={styles.edge}
    >
      <View style={[styles.handle, { backgroundColor }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  edge: { alignItems: 'center', paddingTop: 8, paddingBottom: 8, marginBottom: -12, touchAction: 'none' } as ViewStyle,
  handle: { width: 36, height: 4, borderRadius: 2 },
});
