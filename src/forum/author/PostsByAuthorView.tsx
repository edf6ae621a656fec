import { translate } from '@/i18n';
import { SEOTitle } from '@/ui/atoms/SEOTitle';
import { Col } from '@/ui/components/Col';
import { Row } from '@/ui/components/Row';
import { Section } from '@/ui/components/Section';
import { VText } from '@/ui/kit/VText';
import { PostsListView, type PostsListViewProps } from '../posts-list';
import { ForumAside } from '../top-posts';

/** What somebody wrote. */
export const PostsByAuthorView = ({ author, ...list }: PostsListViewProps & { author: string }) => (
  <Section size="sm">
    <Row verticalSpacing="xxl">
      <Col lg={8}>
        <SEOTitle transform="capitalize">{author}</SEOTitle>
        {list.meta && <VText color="text600">{`${list.meta.total_items} ${translate('posts')}`}</VText>}
        <PostsListView {...list} hideMeta />
      </Col>
      <Col lg={4}>
        <ForumAside />
      </Col>
    </Row>
  </Section>
);
