/*
 * Puts the bell's panel together: head, global notices, newest notifications and foot. Only the
 * middle part scrolls, so head and foot stay in sight.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { markAllAsViewed } from '@/core/notifications/actions';
import { translate } from '@/i18n';
import { Hr } from '@/ui/classic/Hr';
import { useLgScreen } from '@/ui/kit/config/screens';
import { NoticeMessages } from '../../notices';
import { OpenPanel } from '../OpenPanel';
import { MenuFoot } from './MenuFoot';
import { MenuHead } from './MenuHead';
import { NewestNotifications } from './NewestNotifications';

/** What the exchange has told the user lately. Whoever opens it has seen it. */
export function NotificationMenu() {
  const dispatch = useDispatch();
  // Runs when the panel mounts, not at each draw, so a notification that arrives while it is open
  // does not set it off again. The void keeps the dispatch result from being returned, which React
  // would take for a cleanup function.
  useEffect(() => void dispatch(markAllAsViewed()), [dispatch]);
  const hasRoom = useLgScreen();
  return (
    <OpenPanel aria-label={translate('sectionNotifications')} style={hasRoom && styles.menu}>
      <MenuHead />
      <Hr size="none" />
      <ScrollView testID="notification-list-area" style={hasRoom ? styles.list : undefined}>
        <NoticeMessages places={['global']} />
        <NewestNotifications />
      </ScrollView>
      <Hr size="none" />
      <MenuFoot />
    </OpenPanel>
  );
}

/**
 * Both sizes hold for large screens only: there the list grows from 276 to 524 and scrolls beyond
 * that. On smaller ones neither is applied.
 */
const styles = StyleSheet.create({
  menu: { width: 496 },
  list: { minHeight: 276, maxHeight: 524 },
});
