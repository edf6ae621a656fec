import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { SharingWords } from '../../learn-and-earn/sharings';
import type { LaeSharing } from '../../learn-and-earn/sharings/records';

/** About as much as fits into the lines that are shown at first. */
const SHORT = 160;

export function LaeSharingHomePageItem({ laeSharing }: { laeSharing: LaeSharing }) {
  const [isWhole, setWhole] = useState(laeSharing.content.length <= SHORT);
  return (
    <Box padding="4x" backgroundColor="white">
      <SharingWords sharing={laeSharing} lines={isWhole ? undefined : 4} />
      {!isWhole && (
        <View style={styles.more}>
          <Button
            type="text"
            size="extra-small"
            align="left"
            title={translate('show_more')}
            onPress={() => setWhole(true)}
          />
        </View>
      )}
    </Box>
  );
}

// Below the words, beside the picture of who wrote them.
const styles = StyleSheet.create({ more: { marginLeft: 32 } });
