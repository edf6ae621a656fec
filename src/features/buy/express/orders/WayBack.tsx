/*
 * Sets a chevron beside a link that leads to the given route. A ready-made variant fixes the
 * target to the history page and takes its title from the translations, so a screen can use it
 * without props.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import type { RouteAction } from '@/navigation';
import { Icon } from '@/ui/kit/Icon';
import { RootLink } from '@/ui/shared/RootLink';

/** Leads one step up on the website. On phones the header does. */
export const WayBack = ({ to, children }: { to: RouteAction; children: string }) => (
  <View style={styles.line}>
    <Icon name="chevron-left" size={16} color="primaryA" />
    <RootLink isTarget to={to}>
      {children}
    </RootLink>
  </View>
);

export const ToHistory = () => (
  <WayBack to={{ type: 'root.vantorixExpress.history' }}>{translate('express_history_title')}</WayBack>
);

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
