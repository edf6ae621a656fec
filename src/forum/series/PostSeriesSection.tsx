import { View } from 'react-native';
import { translate } from '@/i18n';
import { Hr } from '@/ui/atoms/Hr';
import { SectionTitle } from '../posts-list';
import { PostSeriesList } from './PostSeriesList';

/** All series of the forum. */
export const PostSeriesSection = () => (
  <View testID="home-post-series">
    <SectionTitle level={2}>{translate('post_series_list_title')}</SectionTitle>
    <Hr size="sm" />
    <PostSeriesList />
  </View>
);
