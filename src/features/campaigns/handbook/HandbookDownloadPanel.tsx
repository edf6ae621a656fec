/*
 * Puts the chapters above the request form in one bordered card; HandbookSection imports this
 * module lazily, so that the form's code arrives after the page.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { Chapters } from './Chapters';
import { HandbookForm } from './HandbookForm';

/** What the handbook tells, and how to get it. */
export const HandbookDownloadPanel = () => (
  <View style={styles.panel}>
    <Chapters />
    <HandbookForm />
  </View>
);

const styles = StyleSheet.create({
  panel: {
    gap: 24,
    padding: 24,
    borderWidth: 1,
    borderColor: COLORS.gray200,
    borderRadius: 4,
    backgroundColor: COLORS.white,
  },
});
