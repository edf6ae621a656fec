/*
 * Splits the posts into a leading one and the rest, and sets them in two columns of equal width on
 * large screens. Lines are drawn between neighbours only: the right column puts one before each
 * post except its first, and the left column adds one below the leading post when the screen is
 * not large.
 */
import { Fragment } from 'react';
import { Hr } from '@/ui/atoms/Hr';
import { Col } from '@/ui/components/Col';
import { Row } from '@/ui/components/Row';
import { Box } from '@/ui/kit/Box';
import { useLgScreen } from '@/ui/kit/config/screens';
import type { ForumPost } from '../posts/records';
import { PostCard } from './PostCard';

/** A few posts that everybody should see: the first one large, the others beside it. */
export function CryptoJourneyPostsView({ posts: [first, ...others] }: { posts: ForumPost[] }) {
  const isWide = useLgScreen();
  // An empty list draws nothing, not even the box. This return must stay below the hook, which has
  // to run on every render.
  if (!first) return null;
  return (
    <Box backgroundColor="white" padding="4x">
      <Row testID="pinned-posts">
        <Col lg={6}>
          <PostCard post={first} isFirst />
          {!isWide && <Hr />}
        </Col>
        <Col lg={6}>
          {others.map((post, index) => (
            <Fragment key={post.id}>
              {index > 0 && <Hr />}
              <PostCard post={post} />
            </Fragment>
          ))}
        </Col>
      </Row>
    </Box>
  );
}
