import { View } from 'react-native';
import { disc } from '../base/disc';
import { colorValue, type PaletteColor } from '../base/palette';
import { PlainText } from './PlainText';

type Size = 'sm' | 'md' | 'lg';

const RING: Record<Size, number> = { sm: 24, md: 32, lg: 40 };
const TEXT: Record<Size, number> = { sm: 12, md: 14, lg: 16 };
/** Where the words begin that stand beside the badge. */
export const OFFSET: Record<Size, number> = { sm: 36, md: 44, lg: 52 };

interface NumberedProps {
  index: number;
  isActive: boolean;
  size: Size;
  bgNumbered: PaletteColor;
}

/** A number in a disc; a ring around it shows which one is open. */
export function Numbered({ index, isActive, size, bgNumbered }: NumberedProps) {
  const color = colorValue(bgNumbered);
  const ring = RING[size];
  return (
    <View
      style={[
        disc(ring),
        { borderWidth: 1, borderColor: color },
        isActive ? undefined : { backgroundColor: color, opacity: 0.7 },
      ]}
    >
      <View style={[disc(ring - 6), { backgroundColor: color }]}>
        <PlainText size={TEXT[size]} bold color="white">
          {index}
        </PlainText>
      </View>
    </View>
  );
}
