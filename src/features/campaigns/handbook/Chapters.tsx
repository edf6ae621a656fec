/*
 * Shows the chapters of the handbook as a numbered list, each with its title and its topics in one
 * line of text. The texts are looked up anew at each render, and the numbers come from the order
 * of the array.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { disc } from '@/ui/base/disc';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

/**
 * A function rather than a constant, because translate at module level would run once on import
 * and keep whatever language was set then. Moving an entry renumbers the list, as the entry at
 * index 0 is shown as 1. Titles also serve as React keys and so have to differ.
 */
const chapters = () => [
  {
    title: translate('solvira_crypto_handbook_op_1'),
    options: [
      translate('solvira_crypto_handbook_op_1_1'),
      translate('solvira_crypto_handbook_op_1_2'),
      translate('solvira_crypto_handbook_op_1_3'),
    ],
  },
  {
    title: translate('solvira_crypto_handbook_op_2'),
    options: [
      translate('solvira_crypto_handbook_op_2_1'),
      translate('solvira_crypto_handbook_op_2_2'),
      translate('solvira_crypto_handbook_op_2_3'),
    ],
  },
  {
    title: translate('solvira_crypto_handbook_op_3'),
    options: [
      translate('solvira_crypto_handbook_op_3_1'),
      translate('solvira_crypto_handbook_op_3_2'),
      translate('solvira_crypto_handbook_op_3_3'),
    ],
  },
  {
    title: translate('solvira_crypto_handbook_op_4'),
    options: [translate('solvira_crypto_handbook_op_4_1'), translate('solvira_crypto_handbook_op_4_2')],
  },
];

/** The handbook's table of contents. */
export const Chapters = () => (
  <View style={styles.list}>
    {chapters().map(({ title, options }, at) => (
      <View key={title} style={styles.chapter}>
        <View aria-hidden style={styles.number}>
          <VText bold color="white">
            {at + 1}
          </VText>
        </View>
        <View style={styles.words}>
          <VText bold>{title}</VText>
          <VText type="l4" color="text600">
            {options.join(' · ')}
          </VText>
        </View>
      </View>
    ))}
  </View>
);

/**
 * Without flexShrink a long line of topics would push past the edge of the row instead of wrapping
 * beside the number.
 */
const styles = StyleSheet.create({
  list: { gap: 16 },
  chapter: { flexDirection: 'row', gap: 12 },
  number: { ...disc(32), alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.primaryA },
  words: { flexShrink: 1 },
});
