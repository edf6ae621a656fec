/*
 * Lays the words to be written over a picture of a blank paper, at size 16 on medium screens, 14
 * on small ones and 12 otherwise.
 */
import { StyleSheet, View } from 'react-native';
import { VImage } from '@/ui/classic/VImage';
import { useMdScreen, useSmScreen } from '@/ui/kit/config/screens';
import { Instruction, type InstructionProps } from './Instruction';

/** Shows what has to be written on the paper, and where. */
export function IdOverPaperIllustration(words: InstructionProps) {
  const isMedium = useMdScreen();
  const isSmall = useSmScreen();
  return (
    <View>
      <VImage src="/verify/id_over_paper_blank.png" alt="" />
      <View style={styles.words}>
        <Instruction {...words} size={isMedium ? 16 : isSmall ? 14 : 12} />
      </View>
    </View>
  );
}

/**
 * Percentage padding follows the container's width, so the words shift along with it.
 */
const styles = StyleSheet.create({
  words: { position: 'absolute', width: '100%', paddingTop: '40%', paddingHorizontal: '20%' },
});
