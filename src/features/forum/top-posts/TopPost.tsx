import { Col } from '@/ui/classic/Col';
import { PlainText } from '@/ui/classic/PlainText';
import { Row } from '@/ui/classic/Row';
import { RootLink } from '@/ui/shared/RootLink';
import { getPostDetailsToParams } from '../posts';
import type { ForumPost } from '../posts/records';

/** A post with its place among the most read. */
export const TopPost = ({ post, position }: { post: ForumPost; position: number }) => (
  <Row testID="top-post" alignItems="center">
    <Col xs={2}>
      <PlainText size={40} bold color="base-light">
        {position}
      </PlainText>
    </Col>
    <Col xs={10}>
      <RootLink isTarget variant="base" to={getPostDetailsToParams(post)}>
        <PlainText bold>{post.title}</PlainText>
      </RootLink>
    </Col>
  </Row>
);
