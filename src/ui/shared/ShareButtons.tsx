/*
 * Draws a label and two share links in one row. Whatever is not the label is spread unchanged into
 * both links, so they share the same title and url.
 */
import { StyleSheet, View } from 'react-native';
import { VText } from '../kit/VText';
import { ShareSocial } from './ShareSocial';

interface Props {
  label: string;
  title: string;
  url: string;
}

/** Lets the reader show a page to others. */
export const ShareButtons = ({ label, ...page }: Props) => (
  <View style={styles.row}>
    <VText bold>{label}</VText>
    <ShareSocial network="facebook" size="lg" {...page} />
    <ShareSocial network="twitter" size="lg" {...page} />
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 12 } });
