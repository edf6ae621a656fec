/** The catalogue: every component alone, with its props to be changed. For designers and developers. */
import { ScrollView, StyleSheet, View } from 'react-native';
import { setEnvConfig } from '@/core/env/globals';
import { setTranslations } from '@/i18n/translate';
import { SkipLink } from '@/ui/base/SkipLink';
import { Surface } from '@/ui/base/Surface';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { VToast } from '@/ui/toast/VToast';
import { first } from '@/words/en';
import { files } from '@/words/en/files';
import { CatalogueStoreProvider } from './CatalogueStoreProvider';
import { useOpenedPage } from './openedPage';
import { PageView } from './PageView';
import type { CatalogueGroup } from './page';
import { groups } from './pages';

// Module-level setup: both calls run once, when this module is loaded and before Catalogue first
// renders. Imports are evaluated earlier still, so the page modules must not read these settings
// while they load, only while they render.
setEnvConfig({
  serverEnv: { env: 'production', coin_currency_name: 'Bitcoin', coin_currency: 'btc', current_currency: 'vnd' },
  currencyPrecisions: { VND: 0 },
});
// The later spread wins: a key that stands in both lists takes its text from files.
setTranslations({ ...first, ...files });

/**
 * Keeps the order of the menu, so pages[0] is the first page of the first group. Names have to be
 * unique over all groups, as the lookup stops at the first match.
 */
const pages = groups.flatMap(group => group.pages);

export function Catalogue() {
  const [opened, open] = useOpenedPage();
  const isWide = useLgScreen();
  // An empty or unknown name matches nothing. With opened = '' a wide screen falls back to
  // pages[0], while a narrow one keeps page undefined and shows the menu instead.
  const page = pages.find(({ name }) => name === opened) ?? (isWide ? pages[0] : undefined);
  // The key on PageView mounts a new one for each page. Examples are hooks and differ in the state
  // they hold, so one instance must not serve two pages. The id "component" is the target of the
  // SkipLink and has to match it.
  return (
    <CatalogueStoreProvider>
      <VToast />
      <SkipLink to="component" />
      <View style={styles.screen}>
        {(isWide || !page) && (
          <ScrollView role="navigation" style={[styles.menu, isWide && styles.narrow]}>
            {groups.map(group => (
              <Group key={group.name} group={group} opened={page?.name} onOpen={open} />
            ))}
          </ScrollView>
        )}
        {page && (
          <ScrollView
            role="main"
            id="component"
            tabIndex={0}
            style={styles.page}
            contentContainerStyle={styles.content}
          >
            {!isWide && (
              <View style={styles.back}>
                <Button
                  type="text"
                  size="small"
                  title="All components"
                  left={<Icon name="back" size={20} color="primaryA" />}
                  onPress={() => open('')}
                />
              </View>
            )}
            <PageView key={page.name} page={page} />
          </ScrollView>
        )}
      </View>
    </CatalogueStoreProvider>
  );
}

/**
 * The opened name is that of the page on show, not the stored one, so a page reached by fallback
 * is marked as well.
 */
interface GroupProps {
  group: CatalogueGroup;
  opened?: string;
  onOpen(name: string): void;
}

/**
 * The ref goes to the opened entry alone. Because bringIntoSight is one constant function, React
 * doesn't attach it anew with each render; an inline function would scroll the menu every time.
 * Where scrollIntoView doesn't exist, the optional call does nothing.
 */
const Group = ({ group, opened, onOpen }: GroupProps) => (
  <View style={styles.group}>
    <VText type="l5" color="text500" transform="uppercase" style={styles.groupName}>
      {group.name}
    </VText>
    {group.pages.map(({ name }) => (
      <Surface
        key={name}
        ref={name === opened ? bringIntoSight : undefined}
        role="link"
        onPress={() => onOpen(name)}
        hoverColor={COLORS.violet40}
        style={[styles.link, name === opened && styles.opened]}
      >
        <VText color={name === opened ? 'primaryA' : 'text800'} bold={name === opened} selectable={false}>
          {name}
        </VText>
      </Surface>
    ))}
  </View>
);

/** Whoever follows a link to a page finds it in the menu too. */
const bringIntoSight = (link: View | null) =>
  (link as Partial<HTMLElement> | null)?.scrollIntoView?.({ block: 'nearest' });

/**
 * Order counts for the menu: narrow comes after menu in the style array, so its flexGrow 0 and
 * basis of 260 override flex 1. The margin of -16 on back cancels the content's padding of 16.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, flexDirection: 'row' },
  menu: { flex: 1, backgroundColor: COLORS.white },
  narrow: { flexGrow: 0, flexBasis: 260, borderRightWidth: 1, borderRightColor: COLORS.gray100 },
  group: { paddingVertical: 12 },
  groupName: { paddingHorizontal: 16, paddingVertical: 8 },
  link: { paddingHorizontal: 16, paddingVertical: 10 },
  opened: { backgroundColor: COLORS.violet40 },
  page: { flex: 1 },
  content: { padding: 16, width: '100%', maxWidth: 1140, alignSelf: 'center' },
  back: { flexDirection: 'row', marginLeft: -16 },
});
