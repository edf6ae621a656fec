import { View } from 'react-native';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import { getPostGroupToParams } from '../posts';
import { Layouts, LearningAnnouncementsPostsList } from '../posts-list';

/** Shows readers what they have kept. */
export const FendaraGames = () => (
  <View style={{ gap: 12 }}>
    <VText heading={2} type="h3">
      {translate('fendara_complete_title')}
    </VText>
    <VText type="l2" color="text600">
      {translate('fendara_complete_description')}
    </VText>
    <LearningAnnouncementsPostsList
      postGroup="game"
      perPage={3}
      itemLayout={Layouts.THUMBNAIL}
      hideMeta
      hidePagination
      isTabAll
    />
    <RootLink isTarget size={16} to={getPostGroupToParams('game')}>
      {translate('fendara_take_quiz')}
    </RootLink>
  </View>
);
