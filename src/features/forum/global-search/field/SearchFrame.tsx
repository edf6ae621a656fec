/*
 * Puts the search field above the children it is given, with one layout for the web and another
 * for the native app. On the web both sit in a centred column at most 720 wide. In the app the
 * field shares a header with the back arrow, outside the scroll view, so it does not move with the
 * results.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { RouteAction } from '@/core/location/records';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { usePageBottom } from '@/platform/edges';
import { useSafeAreaInsets } from '@/platform/safeArea';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { UnseenHeading } from '@/ui/base/UnseenHeading';
import { COLORS } from '@/ui/kit/config/colors';
import { BackBtn } from './BackBtn';
import { GlobalSearchInput } from './GlobalSearchInput';

interface Props {
  /** Where the phone's arrow leads. */
  back?: RouteAction;
  children: ReactNode;
}

/** The field above what it finds. On the phone it stands in the header and stays there. */
export const SearchFrame = (props: Props) => (isNativeApp ? <PhoneFrame {...props} /> : <WebFrame {...props} />);

/**
 * Takes no notice of `back`, as this layout has no arrow.
 */
const WebFrame = ({ children }: Props) => (
  <Container>
    <View style={styles.page}>
      <PageHead title={translate('search')} />
      <View style={styles.search}>
        <GlobalSearchInput />
        {children}
      </View>
    </View>
  </Container>
);

function PhoneFrame({ back, children }: Props) {
  // Keeps the header's content clear of the status bar or notch: an inset of 47 gives a top
  // padding of 55.
  const { top } = useSafeAreaInsets();
  // `handled` lets a tap on a result count while the keyboard is open, instead of only closing the
  // keyboard. `usePageBottom` is a hook called inside the markup, so no early return may come
  // before it.
  return (
    <View style={styles.screen}>
      <UnseenHeading>{translate('search')}</UnseenHeading>
      <View style={[styles.header, { paddingTop: top + 8 }]}>
        <BackBtn to={back} />
        <View style={styles.field}>
          <GlobalSearchInput />
        </View>
      </View>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={[styles.found, { paddingBottom: usePageBottom() + 16 }]}
      >
        {children}
      </ScrollView>
    </View>
  );
}

/**
 * `flex: 1` gives `field` the width that the arrow leaves, and lets `screen` fill the height
 * within which the results scroll.
 */
const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: 720, alignSelf: 'center' },
  search: { gap: 16 },
  screen: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 16,
    paddingBottom: 8,
    backgroundColor: COLORS.violet1000,
  },
  field: { flex: 1 },
  found: { padding: 16 },
});
