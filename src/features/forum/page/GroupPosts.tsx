import { StyleSheet } from 'react-native';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { Box } from '@/ui/kit/Box';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import { getPostGroupToParams, groupLabel } from '../posts';
import { LearningAnnouncementsPostsList } from '../posts-list';
import { ForumAside } from '../top-posts';

/** All posts of a group. */
export const GroupPosts = ({ group }: { group: string }) => (
  <Row verticalSpacing="xxl">
    <Col lg={8}>
      <Box backgroundColor="white" padding="4x" style={styles.list}>
        {!isNativeApp && (
          <RootLink isTarget variant="base" to={getPostGroupToParams('all')}>
            {translate('home_page')}
          </RootLink>
        )}
        <VText heading={PAGE_HEADING} type="h2">
          {groupLabel(group)}
        </VText>
        <LearningAnnouncementsPostsList postGroup={group} enlargeFirstItem />
      </Box>
    </Col>
    <Col lg={4}>
      <ForumAside />
    </Col>
  </Row>
);

const styles = StyleSheet.create({ list: { gap: 12 } });
