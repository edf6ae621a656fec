import { translate } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import { getPostGroupToParams } from '../posts';
import { Layouts, LearningAnnouncementsPostsList } from '../posts-list';

/** Shows readers what they have kept. */
export const FendaraGames = () => (
  <Box backgroundColor="white" padding="4x" style={{ gap: 12 }}>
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
  </Box>
);
