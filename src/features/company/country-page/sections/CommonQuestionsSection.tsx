/*
 * Shows two lists of questions as two accordions, side by side on wide screens and stacked on
 * narrow ones. The caller decides on the split; when stacked, the left list is read first, so it
 * should hold the earlier questions.
 */
import { StyleSheet, View } from 'react-native';
import { Accordion } from '@/ui/classic/Accordion';
import { useLgScreen } from '@/ui/kit/config/screens';
import { CountrySection } from './CountrySection';

interface Question {
  title: string;
  content: string;
}

interface Props {
  head: string;
  desc: string;
  listLeft: Question[];
  listRight: Question[];
}

/** What people ask first. Several answers can be open at once. */
export function CommonQuestionsSection({ head, desc, listLeft, listRight }: Props) {
  const isWide = useLgScreen();
  return (
    <CountrySection isWhite head={head} desc={desc} testID="country-questions">
      <View style={isWide && styles.beside}>
        {[listLeft, listRight].map((questions, side) => (
          <View key={side} style={isWide && styles.half}>
            <Accordion multiple items={questions} />
          </View>
        ))}
      </View>
    </CountrySection>
  );
}

/**
 * The gap belongs to the row only, so the stacked lists follow each other without one.
 */
const styles = StyleSheet.create({ beside: { flexDirection: 'row', gap: 32 }, half: { flex: 1 } });
