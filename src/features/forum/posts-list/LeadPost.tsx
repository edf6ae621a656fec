/*
 * Draws a post across the full width, with its cover beside its words. On a large screen both take
 * six of twelve columns; without a cover the words take all twelve. Picture and title are two
 * links to the same post, and the picture's is hidden from keyboards and screen readers, so that
 * they meet the post once. An empty description is left out altogether, as its text would still
 * add a gap.
 */
import { StyleSheet, View } from 'react-native';
import { Col } from '@/ui/classic/Col';
import { Hr } from '@/ui/classic/Hr';
import { Row } from '@/ui/classic/Row';
import { VImage } from '@/ui/classic/VImage';
import { VText } from '@/ui/kit/VText';
import { PostCounts } from './PostCounts';
import { PostLink } from './PostLink';
import { PostMeta } from './PostMeta';
import type { PostItemProps } from './records';

/** The first post of a list, large enough to begin reading. */
export const LeadPost = ({ post, hideMeta, hasCover = true }: PostItemProps & { hasCover?: boolean }) => (
  <View testID={`post-item post-item-${post.id}`} style={styles.post}>
    <Row verticalSpacing="lg">
      {hasCover && (
        <Col lg={6}>
          <PostLink post={post} isPicture>
            <VImage src={post.cover_image_url} height={200} borderRadius={4} lazyload={false} />
          </PostLink>
        </Col>
      )}
      <Col lg={hasCover ? 6 : 12}>
        <View style={styles.words}>
          <PostLink post={post}>
            <VText type="h3">{post.title}</VText>
          </PostLink>
          {post.description !== '' && (
            <VText type="l2" color="text600" numberOfLines={3}>
              {post.description}
            </VText>
          )}
          {!hideMeta && <PostMeta post={post} />}
          <PostCounts post={post} />
        </View>
      </Col>
    </Row>
    <Hr size="sm" />
  </View>
);

const styles = StyleSheet.create({ post: { width: '100%' }, words: { gap: 12 } });
