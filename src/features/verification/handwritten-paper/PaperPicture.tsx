import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { VImage } from '@/ui/classic/VImage';
import { useLgScreen, useMdScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';

interface Words {
  /** Of the box that they stand in. */
  width: number;
  /** How far the box lies from the middle of the picture. */
  bottom: number;
  left: number;
  size: number;
}

export interface PaperLayout {
  large: Words;
  medium: Words;
  /** For a window 340 wide. It grows and shrinks with the window. */
  small: Words;
}

/** The words fill so much of the picture's width. */
const SHARE = 0.48;

interface Props {
  src: string;
  alt: string;
  layout: PaperLayout;
  handWrittenContent: string;
}

/** Draws the words onto the sheet in the picture. */
export function PaperPicture({ src, alt, layout, handWrittenContent }: Props) {
  const { width, bottom, left, size } = useWords(layout);
  return (
    <View style={[styles.picture, { width: width / SHARE }]}>
      <VImage src={src} alt={alt} />
      {/* Who only hears the page knows the words from the text beside the picture. */}
      <View aria-hidden style={styles.above}>
        <View testID="words-on-paper" style={{ width, bottom, left }}>
          <VText bold align="center" size={size}>
            {handWrittenContent}
          </VText>
        </View>
      </View>
    </View>
  );
}

function useWords({ large, medium, small }: PaperLayout): Words {
  const window = useWindowDimensions().width;
  const isLarge = useLgScreen();
  const isMedium = useMdScreen();
  if (isLarge) return large;
  if (isMedium) return medium;
  const scaled = (value: number) => Math.round((value * window) / 340);
  return {
    width: scaled(small.width),
    bottom: scaled(small.bottom),
    left: scaled(small.left),
    size: scaled(small.size),
  };
}

const styles = StyleSheet.create({
  picture: { maxWidth: '100%', alignSelf: 'center', aspectRatio: 800 / 640, borderRadius: 4, overflow: 'hidden' },
  above: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
