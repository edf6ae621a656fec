/*
 * Lays out a list of posts in two columns. The first post is split off and drawn large in one,
 * while the others follow in the second with a rule between neighbours. The "show more" link
 * closes the second column when the caller says that there is more to load.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { translate } from '@/i18n';
import { Col } from '@/ui/classic/Col';
import { Hr } from '@/ui/classic/Hr';
import { NotScrollTopAnchor } from '@/ui/classic/NotScrollTopAnchor';
import { Row } from '@/ui/classic/Row';
import { Box } from '@/ui/kit/Box';
import { useLgScreen } from '@/ui/kit/config/screens';
import type { ForumPost } from '../posts/records';
import { PostCard } from './PostCard';

interface Props {
  posts: ForumPost[];
  hasLoadMore?: boolean;
  onLoadMore?(): void;
}

/** A few posts that everybody should see: the first one large, the others beside it. */
export function CryptoJourneyPostsView({
  posts: [first, ...others],
  hasLoadMore = false,
  onLoadMore = () => {},
}: Props) {
  // The hook stands before the early return because React needs the same hooks on each render,
  // also when the list goes from empty to filled. An empty list draws nothing at all, not even the
  // "show more" link.
  const isWide = useLgScreen();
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
          {hasLoadMore && (
            <View style={{ marginTop: 16 }}>
              <NotScrollTopAnchor onClick={onLoadMore}>{translate('show_more')}</NotScrollTopAnchor>
            </View>
          )}
        </Col>
      </Row>
    </Box>
  );
}
