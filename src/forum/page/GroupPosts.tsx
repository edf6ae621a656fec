import { Col } from '@/ui/components/Col';
import { Row } from '@/ui/components/Row';
import { VText } from '@/ui/kit/VText';
import { groupLabel } from '../posts';
import { LearningAnnouncementsPostsList } from '../posts-list';
import { ForumAside } from '../top-posts';

/** All posts of a group. */
export const GroupPosts = ({ group }: { group: string }) => (
  <Row verticalSpacing="xxl">
    <Col lg={8}>
      <VText heading={1} type="h2">
        {groupLabel(group)}
      </VText>
      <LearningAnnouncementsPostsList postGroup={group} enlargeFirstItem />
    </Col>
    <Col lg={4}>
      <ForumAside />
    </Col>
  </Row>
);
