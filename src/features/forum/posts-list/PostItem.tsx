/*
 * Draws a post as one row with a line beneath it: title and meta in nine of twelve columns, the
 * counts in the other three. On a large screen the counts stand at the far end; below that they
 * keep to the start. The screen hook is called inside the markup, so it must stay where every
 * rendering reaches it.
 */
import { StyleSheet, View } from 'react-native';
import { Col } from '@/ui/classic/Col';
import { Hr } from '@/ui/classic/Hr';
import { Row } from '@/ui/classic/Row';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { PostCounts } from './PostCounts';
import { PostLink } from './PostLink';
import { PostMeta } from './PostMeta';
import type { PostItemProps } from './records';

/** A post in a line: what it is called, and what people made of it. */
export const PostItem = ({ post, hideMeta }: PostItemProps) => (
  <View testID={`post-item post-item-${post.id}`} style={styles.item}>
    <Row alignItems="center" verticalSpacing="lg">
      <Col lg={9}>
        <PostLink post={post} style={styles.title}>
          <VText type="l2" bold>
            {post.title}
          </VText>
        </PostLink>
        {!hideMeta && <PostMeta post={post} />}
      </Col>
      <Col lg={3}>
        <View style={useLgScreen() && styles.atEnd}>
          <PostCounts post={post} />
        </View>
      </Col>
    </Row>
    <Hr size="sm" />
  </View>
);

/**
 * A title lower than 44 is centred in its link.
 */
const styles = StyleSheet.create({
  item: { width: '100%' },
  title: { justifyContent: 'center', minHeight: 44 },
  atEnd: { alignItems: 'flex-end' },
});
