/*
 * Lays out the author's name, the number of their posts and the list itself, with the forum's
 * aside next to it. All it knows of the list comes in as props, which go on to PostsListView; the
 * total is taken from them on the way.
 */
import { beforeValue, translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { useNotIndexed } from '@/platform/useNotIndexed';
import { Container } from '@/ui/base/Container';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { Box } from '@/ui/kit/Box';
import { VText } from '@/ui/kit/VText';
import { PostsListView, type PostsListViewProps } from '../posts-list';
import { ForumAside } from '../top-posts';

/** What somebody wrote. */
export const PostsByAuthorView = ({ author, ...list }: PostsListViewProps & { author: string }) => {
  // Undefined until a page has brought its meta, which is not the same as 0: undefined hides the
  // line with the number, 0 shows it.
  const total = list.meta?.total_items;
  // While the total is unknown this is false, so a page that is still loading does not count as
  // empty.
  useNotIndexed(total === 0); // nobody here has this name, or has written yet
  return (
    <Container>
      <PageHead isLong title={author} />
      <Row verticalSpacing="xxl">
        <Col lg={8}>
          <Box backgroundColor="white" padding="4x" style={{ gap: 12 }}>
            {total !== undefined && <VText color="text600">{`${beforeValue(translate('posts'))}${total}`}</VText>}
            <PostsListView {...list} hideMeta />
          </Box>
        </Col>
        <Col lg={4}>
          <ForumAside />
        </Col>
      </Row>
    </Container>
  );
};
