/*
 * Frames the post page in its different states. The loading wrapper decides what stands in the
 * middle, an error or a missing post gets a heading with a way back to the forum, and a missing
 * post also gets suggestions.
 */
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { Container } from '@/ui/base/Container';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { later } from '@/ui/shared/later';
import { type SimpleLoadingProps, withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import { getPostGroupToParams } from '../posts';
import type { WholePost } from '../posts/records';
import { PostBody } from './PostBody';

/**
 * A null post draws nothing, so PostBody can count on having one.
 */
const Content = withSimpleLoading(({ post }: { post: WholePost | null }) => post && <PostBody post={post} />, {
  isPage: true,
});

/**
 * Imported on demand, since only a missing post needs it. It also waits until loading has ended,
 * so a retry hides it.
 */
const WayOn = later(async () => (await import('./WayOn')).WayOn);

/** As wide as one reads well. */
export const PostPageView = (props: SimpleLoadingProps & { post: WholePost | null }) => (
  <Container testID="login-username-page">
    <Row justifyContent="center">
      <Col lg={8}>
        {/* A post has its own heading. */}
        {(props.error || props.notFound) && (
          <PageHead title={translate(props.notFound ? 'post_gone' : 'forum')} back={getPostGroupToParams('all')} />
        )}
        <Content {...props} loaded={props.post} />
        {props.notFound && !props.loading && <WayOn />}
      </Col>
    </Row>
  </Container>
);
