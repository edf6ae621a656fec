import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { Box } from '@/ui/kit/Box';
import { LearningAnnouncementsPostsList } from '../posts-list';
import { ForumAside } from '../top-posts';

/** All posts of a group. */
export const GroupPosts = ({ group }: { group: string }) => (
  <Row verticalSpacing="xxl">
    <Col lg={8}>
      <Box backgroundColor="white" padding="4x">
        <LearningAnnouncementsPostsList postGroup={group} enlargeFirstItem />
      </Box>
    </Col>
    <Col lg={4}>
      <ForumAside />
    </Col>
  </Row>
);
