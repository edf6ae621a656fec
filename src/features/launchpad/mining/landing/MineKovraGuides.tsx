/*
 * Explains mining in three numbered steps and closes with the tutorial link, which may be absent.
 * The section carries GUIDES_ID, shared with the solo mining code, so that the page can be moved
 * to it.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { GUIDES_ID } from '../solo/jumpToMineKovraSectionOnWeb';
import { Band } from './Band';
import { KovraTutorial } from './KovraTutorial';

/**
 * The order gives the numbers 1 to 3, and each name makes two keys: "press" reads
 * how_to_mine_kovra_press and how_to_mine_kovra_press_text.
 */
const steps = ['press', 'wait', 'together'] as const;

/** How to mine, in three steps and as a video. */
export const MineKovraGuides = () => (
  <Band title={translate('how_to_mine_kovra')} id={GUIDES_ID} testID={GUIDES_ID}>
    <View role="list" style={styles.steps}>
      {steps.map((name, index) => (
        <View key={name} role="listitem" style={styles.step}>
          <VText type="h5" color="primaryA">
            {index + 1}
          </VText>
          <View style={styles.words}>
            <VText type="h6">{translate(`how_to_mine_kovra_${name}`)}</VText>
            <VText color="text600">{translate(`how_to_mine_kovra_${name}_text`)}</VText>
          </View>
        </View>
      ))}
    </View>
    <KovraTutorial />
  </Band>
);

/**
 * Three steps need 3 × 260 + 2 × 12 = 804 to share a row. In less than that the third wraps and
 * grows to fill its own line.
 */
const styles = StyleSheet.create({
  steps: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  step: {
    flexDirection: 'row',
    gap: 12,
    flexGrow: 1,
    flexBasis: 260,
    padding: 16,
    borderRadius: 4,
    backgroundColor: COLORS.white,
  },
  words: { flex: 1, gap: 4 },
});
