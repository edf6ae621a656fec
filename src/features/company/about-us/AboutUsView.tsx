/*
 * Stacks the company page in one column: an opening, five sections that take no props, then a
 * careers block and a press block. The careers block is left out with its spacing when isBuilt
 * denies its route, and the press block goes through a lazy import. Screen width sets the gaps
 * around the later sections.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { Container } from '@/ui/base/Container';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Space } from '@/ui/kit/Space';
import { later } from '@/ui/shared/later';
import { PageOpening } from '../PageOpening';
import { useStructuredData } from '../useStructuredData';
import { AboutUsStoryInNumbers } from './AboutUsStoryInNumbers';
import { BetweenBothSides } from './BetweenBothSides';
import { CoreValues } from './CoreValues';
import { HowWeEarn } from './HowWeEarn';
import { JoinOurTeamView } from './JoinOurTeamView';
import { OurRules } from './OurRules';

/**
 * The import sits inside a function, so the press code is not among this module's static imports.
 * The function resolves to the component itself, picked by name from the module.
 */
const VantorixInMedia = later(async () => (await import('../press/in-media')).VantorixInMediaContainer, null);

export function AboutUsView() {
  useStructuredData('AboutPage', translate('cano_title_root_about'));
  const isWide = useLgScreen();
  // One value for the gaps between the larger sections, so they change together.
  const wide = isWide ? '32x' : '16x';
  return (
    <View style={styles.page}>
      <Container testID="about-container">
        <Space size="10x" />
        <PageOpening title={translate('about_us_title')} text={translate('about_us_text')} />
        <Space size="16x" />
        <BetweenBothSides />
        <Space size="16x" />
        <AboutUsStoryInNumbers />
        <Space size={wide} />
        <CoreValues />
        <Space size={wide} />
        <HowWeEarn />
        <Space size={wide} />
        <OurRules />
        {isBuilt('root.careers') && (
          <>
            <Space size={isWide ? '12x' : '9x'} />
            <JoinOurTeamView />
          </>
        )}
        <Space size={wide} />
        <VantorixInMedia />
        <Space size="6x" />
      </Container>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1, backgroundColor: COLORS.darkPurple800 } });
