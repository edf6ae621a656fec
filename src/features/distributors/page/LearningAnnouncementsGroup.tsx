/*
 * Shows the distributors' announcements with the contact for support below, or a notice in place
 * of both while the server's disable_lae is set.
 */
import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { LearningAnnouncementsPostsList } from '@/features/forum/posts-list';
import ContactSupportContainer from '@/features/verification/contact-support';
import { DisableLaeNotification } from '../learn-and-earn';

/** What the operator has to tell distributors. */
export function LearningAnnouncementsGroup() {
  // Returning here keeps the list from being mounted at all.
  if (useServerEnv('disable_lae')) return <DisableLaeNotification />;
  return (
    <View style={styles.column}>
      <LearningAnnouncementsPostsList postGroup="distributor" enlargeFirstItem notShowCoverImage hideMeta />
      <ContactSupportContainer />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 24 } });
