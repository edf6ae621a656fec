/*
 * Draws one entry of the list: username and verification level on a line that may wrap, and the
 * registration time below, printed just as the servers send it.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import type { Downliner } from '../records';

export const DownlinerItem = ({ downliner }: { downliner: Downliner }) => (
  <View testID={`downliner-${downliner.username}`}>
    <View style={styles.line}>
      <VText color="primaryA" style={styles.name}>
        {downliner.username}
      </VText>
      <VText bold>{translate('downliner_kyc_level', { level: downliner.kyc_level })}</VText>
    </View>
    <VText color="text600">{downliner.registration_time}</VText>
  </View>
);

/**
 * The growing name takes the free width and so pushes the level to the far end.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  name: { flexGrow: 1 },
});
