/*
 * Draws a centred row of pressable dots, one for each page, and marks the one at activeIndex. The
 * caller owns the index: a press only reports the dot's position, and the mark moves when a new
 * activeIndex comes back.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useConfigColors } from './config/ConfigProvider';
import { getHexColor } from './config/getHexColor';
import { Dot } from './Dot';

export interface IndicatorProps {
  indicatorQuantity: number;
  /**
   * Counted from 0, as is the index reported by a press, while test ids and labels count from 1:
   * of three dots the first is "indicator-1", read as "1/3".
   */
  activeIndex: number;
  onChangeIndicator?(index: number): void;
}

/** Dots that say how many pages there are, and which one is shown. */
export function Indicator({ indicatorQuantity, activeIndex, onChangeIndicator }: IndicatorProps) {
  const colors = useConfigColors();
  return (
    <View style={styles.row}>
      {Array.from({ length: indicatorQuantity }, (_, index) => (
        <Pressable
          key={index}
          testID={`indicator-${index + 1}`}
          role="button"
          aria-label={`${index + 1}/${indicatorQuantity}`}
          aria-current={index === activeIndex}
          onPress={() => onChangeIndicator?.(index)}
          style={styles.target}
        >
          <Dot
            isActive={index === activeIndex}
            color={getHexColor(colors, 'violet200')}
            activeColor={getHexColor(colors, 'purple')}
          />
        </Pressable>
      ))}
    </View>
  );
}

/**
 * The target's vertical margin of -18 takes back its padding of 18, so the larger touch area adds
 * nothing to the height of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', marginVertical: 8 },
  // As high as a finger needs; its neighbours leave it no more width.
  target: { paddingVertical: 18, marginVertical: -18, paddingHorizontal: 4 },
});
