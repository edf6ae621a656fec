/*
 * Draws the bar of links between the company pages from a fixed list. Entries whose route isn't
 * built are filtered out first, then the one matching currentActive is marked for the eye, for CSS
 * classes and for assistive technology.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { Container } from '@/ui/base/Container';
import { classStyle } from '@/ui/base/classStyle';
import { COLORS } from '@/ui/kit/config/colors';
import { RootLink } from '@/ui/shared/RootLink';

/**
 * The id is compared with currentActive and ends the testID, the type serves both isBuilt and the
 * link, and the label is a translation key.
 */
const entries = [
  { id: 'about', type: 'root.about', label: 'cano_title_root_about' },
  { id: 'careers', type: 'root.careers', label: 'careersCanoTitle' },
  { id: 'escrowService', type: 'root.escrowService', label: 'escrowedCanoTitle' },
  { id: 'press', type: 'root.press', label: 'cano_title_root_press' },
] as const;

/**
 * The cast lets aria-current pass as a view prop. Spreading false adds nothing, so the other
 * entries don't get the attribute.
 */
const current = { 'aria-current': 'page' } as ViewProps;

/** Leads from one page about the company to the others. What is not built has no entry. */
export const AboutSubnav = ({ currentActive }: { currentActive: string }) => (
  <View role="navigation" style={[styles.bar, classStyle('about-subnav')]}>
    <Container>
      <View role="list" style={[styles.entries, classStyle('nav')]}>
        {entries
          .filter(({ type }) => isBuilt(type))
          .map(({ id, type, label }) => {
            // With 'press', only the press entry is marked; an id that isn't in the list leaves
            // every entry unmarked.
            const isActive = id === currentActive;
            return (
              <View
                key={id}
                role="listitem"
                testID={`about-subnav-${id}`}
                {...(isActive && current)}
                style={[styles.entry, isActive && styles.active, classStyle(isActive ? 'active' : '')]}
              >
                <RootLink to={{ type }} isTarget variant={isActive ? 'none' : 'primary'}>
                  {translate(label)}
                </RootLink>
              </View>
            );
          })}
      </View>
    </Container>
  </View>
);

/**
 * Each entry has a border of 2 that is transparent until active changes its colour. Adding the
 * border only to the active entry would shift its content.
 */
const styles = StyleSheet.create({
  bar: { borderBottomWidth: 1, borderBottomColor: COLORS.gray200, backgroundColor: COLORS.white },
  entries: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24 },
  entry: { minHeight: 48, justifyContent: 'center', borderBottomWidth: 2, borderBottomColor: 'transparent' },
  active: { borderBottomColor: COLORS.primaryA },
});
