/*
 * Draws a number in a filled disc within a bordered ring, both in one colour. `size` looks up the
 * ring and the text size in tables, and the disc follows from the ring.
 */
import { View } from 'react-native';
import { colorValue, type PaletteColor } from '../base/palette';
import { VText } from '../components/VText';

type Size = 'sm' | 'md' | 'lg';

/**
 * Each `OFFSET` below is the ring plus 12, as 24 gives 36, so the two tables have to change
 * together.
 */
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
  // Leaves 3 on each side: a ring of 32 holds a disc of 26. The gap shows only while active, since
  // otherwise the ring is filled with the same colour.
  const disc = ring - 6;
  const centred = { alignItems: 'center', justifyContent: 'center' } as const;
  return (
    <View
      style={[
        centred,
        { width: ring, height: ring, borderRadius: ring / 2, borderWidth: 1, borderColor: color },
        { backgroundColor: isActive ? 'transparent' : color, opacity: isActive ? 1 : 0.7 },
      ]}
    >
      <View style={[centred, { width: disc, height: disc, borderRadius: disc / 2, backgroundColor: color }]}>
        <VText size={TEXT[size]} bold color="white">
          {index}
        </VText>
      </View>
    </View>
  );
}
