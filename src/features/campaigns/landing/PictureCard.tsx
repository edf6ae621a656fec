import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VImage } from '@/ui/classic/VImage';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

interface Props {
  src: string;
  title: string;
  text: string;
  /** Stands at the foot, in line with its neighbours'. */
  children?: ReactNode;
}

/** One thing of several that a campaign offers. As many stand side by side as there is room for. */
export const PictureCard = ({ src, title, text, children }: Props) => (
  <View style={styles.card}>
    <VImage src={src} height={180} borderRadius={3} />
    <View style={styles.words}>
      <VText type="h5" heading={3}>
        {title}
      </VText>
      <VText color="text600">{text}</VText>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: COLORS.gray200,
    borderRadius: 4,
    backgroundColor: COLORS.white,
  },
  words: { flexGrow: 1, gap: 8 },
});
