import { Pressable, View, type ViewStyle } from 'react-native';
import { useConfigColors } from './config/ConfigProvider';
import { getHexColor } from './config/getHexColor';

export interface IndicatorProps {
  indicatorQuantity: number;
  activeIndex: number;
  onChangeIndicator?(index: number): void;
}

/** Dots that say how many pages there are, and which one is shown. */
export function Indicator({ indicatorQuantity, activeIndex, onChangeIndicator }: IndicatorProps) {
  const colors = useConfigColors();
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'center', marginVertical: 8 }}>
      {Array.from({ length: indicatorQuantity }, (_, index) => {
        const isActive = index === activeIndex;
        return (
          <Pressable
            key={index}
            testID={`indicator-${index + 1}`}
            role="button"
            aria-label={`${index + 1}/${indicatorQuantity}`}
            aria-current={isActive}
            hitSlop={16}
            onPress={() => onChangeIndicator?.(index)}
            style={[
              { width: 8, height: 8, borderRadius: 4, marginHorizontal: 4 },
              { backgroundColor: getHexColor(colors, isActive ? 'purple' : 'violet200') },
              { transition: 'background-color 200ms ease-out' } as unknown as ViewStyle,
            ]}
          />
        );
      })}
    </View>
  );
}
