/*
 * Draws the two actions below the newest notifications: one marks all as read through the store,
 * the other leads to the full list. The first stays in the panel and does not navigate.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { usePageLink } from '@/core/location/pageLink';
import { markAllAsRead } from '@/core/notifications/actions';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';

const notifications = { type: 'root.notifications' };

/** What can be done with all of them. */
export function MenuFoot() {
  const dispatch = useDispatch();
  // Only the press handler is taken from the link, so the button has to be given its link role by
  // hand.
  const { onPress } = usePageLink(notifications);
  return (
    <View style={styles.foot}>
      <Button
        type="text"
        size="small"
        title={translate('mark_all_as_read')}
        onPress={() => dispatch(markAllAsRead())}
      />
      <Button type="text" size="small" title={translate('view_all')} onPress={onPress} accessibilityRole="link" />
    </View>
  );
}

const styles = StyleSheet.create({
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingHorizontal: 4,
    paddingTop: 8,
  },
});
