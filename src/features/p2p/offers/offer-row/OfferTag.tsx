import { StyleSheet, View } from 'react-native';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Lozenge } from '@/ui/classic/Lozenge';
import { Space } from '@/ui/kit/Space';

/** What an owner says of an offer in a word or two. */
export const OfferTag = withComponentMemo(
  ({ tag }: { tag: { name: string } }) => (
    <View style={styles.row}>
      <Lozenge variant="secondary-light">{tag.name}</Lozenge>
      <Space size="1x" horizontal />
    </View>
  ),
  'OfferTag',
);

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
