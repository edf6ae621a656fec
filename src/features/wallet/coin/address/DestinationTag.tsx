/*
 * Shows the tag untruncated in a copy area of its own, with a note that it is needed, because the
 * address above it is copied without the tag.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { VText } from '@/ui/kit/VText';

/** Coins that come without it belong to nobody. */
export const DestinationTag = ({ tag }: { tag: string }) => (
  <View testID="destination-tag" style={styles.tag}>
    <VText bold>{translate('destination_tag')}</VText>
    <CopiableArea value={tag} name={translate('destination_tag')} textTruncate={false} />
    <VText type="l4" color="text600">
      {translate('destination_tag_needed')}
    </VText>
  </View>
);

const styles = StyleSheet.create({ tag: { gap: 6 } });
