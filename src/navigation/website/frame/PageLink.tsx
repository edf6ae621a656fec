import { Pressable, StyleSheet } from 'react-native';
import { usePageLink } from '@/core/location/pageLink';
import { VText } from '@/ui/kit/VText';
import type { Entry } from './companyPages';

/** One entry of the frame's lists of pages. */
export const PageLink = ({ text, to }: Entry) => (
  <Pressable {...usePageLink(to)} style={styles.target}>
    <VText color="text500">{text}</VText>
  </Pressable>
);

const styles = StyleSheet.create({
  // As high as a finger needs.
  target: { minHeight: 44, justifyContent: 'center' },
});
