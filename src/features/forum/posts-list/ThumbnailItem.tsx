/*
 * Draws one post of a list as a column with its picture above its title, both inside one link to
 * the post. Where the screen is not wide, a rule stands above each item but the first, whose index
 * is 0. The screen hook comes first in that condition, so it runs on every render whatever the
 * index.
 */
import { StyleSheet } from 'react-native';
import { Col } from '@/ui/classic/Col';
import { Hr } from '@/ui/classic/Hr';
import { VImage } from '@/ui/classic/VImage';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { PostLink } from './PostLink';
import type { PostItemProps } from './records';

/** A post as a picture: three stand side by side where there is room. */
export const ThumbnailItem = ({ post, index }: PostItemProps) => (
  <Col lg={4} testID={`post-item post-item-${post.id}`}>
    {!useLgScreen() && index > 0 && <Hr />}
    <PostLink post={post} style={styles.link}>
      <VImage src={post.cover_image_url} height={160} borderRadius={4} />
      <VText type="l2" bold>
        {post.title}
      </VText>
    </PostLink>
  </Col>
);

const styles = StyleSheet.create({ link: { gap: 12 } });
