import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectPrevLocation, useStateGo } from '@/core/location';
import type { RouteAction } from '@/core/location/records';
import { translate } from '@/i18n';
import { isNativeApp, isWebviewApp } from '@/platform/target';
import { goBack } from '@/ui/base/goBack';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { useLocationData } from './hooks';
import { usePageTitle } from './usePageTitle';

interface Props {
  title: string;
  /** Where "Back" leads: the page from which this one is usually opened, the one before it, or a step of its own. */
  back?: RouteAction | 'previous' | (() => void);
  /** What the page is for, in a sentence. The phone has no room for it. */
  note?: string;
  /** Stands before the title, such as a coin's. */
  icon?: ReactNode;
  /** The browser's tab keeps the title that is made for search engines, and the phone's header its short one. */
  keepsTitles?: boolean;
  /** The phone's header has no room for it and says what kind of page this is; there the page itself says its title. */
  isLong?: boolean;
  /** At the right: what creates something here, or a way on. On phones it has a line of its own. */
  children?: ReactNode;
}

/**
 * What a page is called, at the same place on every page, and the way back from it. It stands on the left edge of what it
 * is about: put it into the container of that. The phone's header says both already.
 */
export function PageHead({ title, back, note, icon, keepsTitles, isLong, children }: Props) {
  const isWide = useLgScreen();
  const { title: routeTitle } = useLocationData();
  const isOwn = !keepsTitles && !(isLong && isNativeApp) && title !== (routeTitle && translate(routeTitle));
  usePageTitle(isOwn ? title : undefined);
  if (isNativeApp)
    return (
      <View style={isLong || children ? styles.fullOnPhone : styles.onPhone}>
        {isLong && (
          <VText heading={PAGE_HEADING} type="h4">
            {title}
          </VText>
        )}
        {children && <View style={styles.actionsOnPhone}>{children}</View>}
      </View>
    );
  return (
    <View style={isWide ? styles.wide : [styles.narrow, back && styles.underBack]}>
      {back && !isWebviewApp && <Back to={back} isWide={isWide} />}
      <View style={styles.line}>
        <View style={styles.title}>
          {icon}
          <VText heading={1} type="h2" style={styles.words}>
            {title}
          </VText>
        </View>
        {children}
      </View>
      {note && (
        <VText color="text600" style={styles.note}>
          {note}
        </VText>
      )}
    </View>
  );
}

function Back({ to, isWide }: { to: NonNullable<Props['back']>; isWide: boolean }) {
  const stateGo = useStateGo();
  const cameFrom = useSelector(selectPrevLocation)?.type;
  const press = () => {
    if (typeof to === 'function') to();
    // One step back finds a list at the page on which it was left.
    else if (to === 'previous' || to.type === cameFrom) goBack();
    else stateGo(to);
  };
  return (
    <Pressable testID="back-button" role="button" onPress={press} style={[styles.back, isWide && styles.above]}>
      <Icon name="back" size={16} color="primaryA" />
      <VText color="primaryA" selectable={false}>
        {translate('back')}
      </VText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  onPhone: { height: 12 },
  fullOnPhone: { marginTop: 16, marginBottom: 12, gap: 12 },
  actionsOnPhone: { flexDirection: 'row', justifyContent: 'flex-end' },
  wide: { paddingTop: 40, marginBottom: 20 },
  narrow: { paddingTop: 16, marginBottom: 20 },
  underBack: { paddingTop: 4 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 12 },
  // Even one long word is broken, instead of leaving the page.
  words: { flexShrink: 1, minWidth: 0 },
  note: { marginTop: 4 },
  back: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4, minHeight: 44, marginLeft: -4 },
  // Within the room above the title, so that no title ever moves.
  above: { position: 'absolute', top: 6, left: 0, minHeight: 32 },
});
