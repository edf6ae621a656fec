import { translate } from '@/i18n';
import { Hr } from '@/ui/classic/Hr';
import { Box } from '@/ui/kit/Box';
import { SectionTitle } from '../posts-list';
import { PostSeriesList } from './PostSeriesList';

/** All series of the forum. */
export const PostSeriesSection = () => (
  <Box testID="home-post-series" backgroundColor="white" padding="4x">
    <SectionTitle level={2}>{translate('post_series_list_title')}</SectionTitle>
    <Hr size="sm" />
    <PostSeriesList />
  </Box>
);
