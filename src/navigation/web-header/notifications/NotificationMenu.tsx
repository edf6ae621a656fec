import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { markAllAsViewed } from '@/core/notifications/actions';
import { Hr } from '@/ui/atoms/Hr';
import { useLgScreen } from '@/ui/kit/config/screens';
import { NoticeMessages } from '../../notices';
import { MenuFoot } from './MenuFoot';
import { MenuHead } from './MenuHead';
import { NewestNotifications } from './NewestNotifications';

/** What the exchange has told the user lately. Whoever opens it has seen it. */
export function NotificationMenu() {
  const dispatch = useDispatch();
  useEffect(() => void dispatch(markAllAsViewed()), [dispatch]);
  const hasRoom = useLgScreen();
  return (
    <View style={hasRoom && styles.menu}>
      <MenuHead />
      <Hr size="none" />
      <ScrollView testID="notification-list-area" style={hasRoom ? styles.list : undefined}>
        <NoticeMessages places={['global']} />
        <NewestNotifications />
      </ScrollView>
      <Hr size="none" />
      <MenuFoot />
    </View>
  );
}

const styles = StyleSheet.create({
  menu: { width: 496 },
  list: { minHeight: 276, maxHeight: 524 },
});
