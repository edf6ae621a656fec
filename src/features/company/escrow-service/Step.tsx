/*
 * Draws one numbered card of a list, with the number in a disc and the title and text beside it.
 * It has the role `listitem`, so it belongs inside a parent with the role `list`.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

interface StepProps {
  number: number;
  title: string;
  text: string;
}

/** One step of a trade, in the order in which they come. */
export const Step = ({ number, title, text }: StepProps) => (
  <View role="listitem" style={styles.step}>
    <View style={styles.disc}>
      <VText type="h6" color="primaryB">
        {number}
      </VText>
    </View>
    <View style={styles.words}>
      <VText type="h6" heading={2}>
        {title}
      </VText>
      <VText type="l2" color="text700">
        {text}
      </VText>
    </View>
  </View>
);

/**
 * The radius of 18 is half of 36, which makes the disc round. `flex: 1` on the words keeps long
 * text wrapping beside the disc.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: 16, padding: 16, borderRadius: 4, backgroundColor: COLORS.white },
  disc: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.violet50,
  },
  words: { flex: 1, gap: 4 },
});
