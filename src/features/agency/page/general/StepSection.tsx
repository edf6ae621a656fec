/*
 * Draws a picture next to a titled list of steps, in a row on wide screens and stacked on narrow
 * ones. The width also picks the text sizes and the size of the picture. Numbering, mirrored order
 * and a closing link are optional.
 */
import { StyleSheet, View } from 'react-native';
import { translate, withSpace } from '@/i18n';
import { Drawing } from '@/platform/Drawing';
import type { Shape } from '@/platform/drawingRecord';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Link } from '@/ui/kit/Link';
import { VText } from '@/ui/kit/VText';
import { PICTURE } from './pictures';

interface StepSectionProps {
  image: Shape[];
  title: string;
  /**
   * Each text is also the key of its row, so two equal steps in one section would clash.
   */
  steps: string[];
  /** Numbers the steps. */
  showStepLabel?: boolean;
  /** The picture stands on the other side, where there is room beside the words. */
  reverse?: boolean;
  /**
   * The link appears only when this is given.
   */
  readMore?(): void;
}

export function StepSection({ image, title, steps, showStepLabel, reverse, readMore }: StepSectionProps) {
  const isWide = useLgScreen();
  // Only the outer size changes. The field stays 490 by 540 in both cases, so the shapes keep
  // their coordinates while 220 by 240 shows them at a bit less than half the size.
  const size = isWide ? PICTURE : { width: 220, height: 240 };
  // Reverse takes effect only in the wide layout; stacked, the picture stays on top.
  return (
    <View style={isWide ? [styles.wide, reverse && styles.reverse] : styles.narrow}>
      <View role="img" aria-label="earth" style={styles.picture}>
        <Drawing {...size} field={PICTURE} shapes={image} color={COLORS.violet200} lineWidth={3} />
      </View>
      <View style={[styles.words, isWide && styles.beside]}>
        <VText bold heading={2} type={isWide ? 'h4' : 'h6'}>
          {title}
        </VText>
        {steps.map((step, at) => (
          <View key={step} style={styles.step}>
            <VText type={isWide ? 'l2' : 'l3'}>•</VText>
            <VText type={isWide ? 'l2' : 'l3'} style={styles.text}>
              {showStepLabel && <VText bold>{withSpace(translate('agency_step', { number: at + 1 }))}</VText>}
              {step}
            </VText>
          </View>
        ))}
        {readMore && <Link onPress={readMore}>{translate('agency_read_more')}</Link>}
      </View>
    </View>
  );
}

/**
 * The text may shrink so that long steps wrap beside their bullet, while the picture keeps its
 * size.
 */
const styles = StyleSheet.create({
  wide: { flexDirection: 'row', alignItems: 'center', gap: 64 },
  reverse: { flexDirection: 'row-reverse' },
  narrow: { alignItems: 'center', gap: 16 },
  picture: { flexShrink: 0, overflow: 'hidden', borderRadius: 8, backgroundColor: COLORS.violet50 },
  words: { alignSelf: 'stretch', gap: 12 },
  beside: { flex: 1, alignSelf: 'center' },
  step: { flexDirection: 'row', gap: 8 },
  text: { flexShrink: 1 },
});
