/*
 * Stacks the list of posts for the "distributor" group over the block for contacting support, with
 * a gap of 24 between them.
 */
import { StyleSheet, View } from 'react-native';
import { LearningAnnouncementsPostsList } from '@/forum/posts-list';
import ContactSupportContainer from '@/verification/contact-support';

/** What the operator has to tell distributors. */
export const LearningAnnouncementsGroup = () => (
  <View style={styles.column}>
    <LearningAnnouncementsPostsList postGroup="distributor" enlargeFirstItem notShowCoverImage hideMeta />
    <ContactSupportContainer />
  </View>
);

const styles = StyleSheet.create({ column: { gap: 24 } });
