import { StyleSheet, View } from 'react-native';
import { Drawing } from '@/platform/Drawing';
import type { Shape } from '@/platform/drawingRecord';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

/** The field that the slots are drawn on, with room for the rim. */
const FIELD = { width: 100, height: 100 };
const [MIDDLE, RADIUS] = [50, 49];

const pointAt = (degrees: number) => {
  const angle = (degrees * Math.PI) / 180;
  return `${MIDDLE + RADIUS * Math.sin(angle)} ${MIDDLE - RADIUS * Math.cos(angle)}`;
};

/** Two colours in turn; the middle of the first slot is at the top. */
function slotsOf(count: number): Shape[] {
  const width = 360 / count;
  return Array.from({ length: count }, (_, at) => {
    const [from, to] = [pointAt(width * (at - 0.5)), pointAt(width * (at + 0.5))];
    const fill = at % 2 ? COLORS.white : COLORS.violet100;
    return ['path', { d: `M${MIDDLE} ${MIDDLE}L${from}A${RADIUS} ${RADIUS} 0 0 1 ${to}Z`, fill }];
  });
}

const HUB: Shape = ['circle', { cx: MIDDLE, cy: MIDDLE, r: 6, fill: COLORS.violet800 }];

/** The slots with what they hold: the amount, and its coin below. Their corners turn beyond the wheel, over what is pressed there. */
export const WheelFace = ({ gifts, size }: { gifts: string[]; size: number }) => (
  <View aria-hidden pointerEvents="none" style={{ width: size, height: size }}>
    <Drawing
      shapes={[...slotsOf(gifts.length), HUB]}
      field={FIELD}
      width={size}
      height={size}
      color={COLORS.violet800}
      lineWidth={1}
    />
    {gifts.map((gift, at) => {
      const [amount, coin] = gift.split(' ');
      const rotate = `${(360 / gifts.length) * at}deg`;
      return (
        <View key={rotate} style={[styles.slot, { paddingTop: size * 0.06, transform: [{ rotate }] }]}>
          <VText type="h5" bold color="violet1000" selectable={false}>
            {amount}
          </VText>
          <VText type="l5" color="violet1000" selectable={false}>
            {coin}
          </VText>
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({ slot: { position: 'absolute', inset: 0, alignItems: 'center' } });
