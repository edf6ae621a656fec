import { useSelector } from 'react-redux';
import { formatDateTime } from '@/core/dates';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { Panel } from '../../pieces/Panel';
import { openVideo } from '../../pieces/videoLink';
import { selectProjectReleaseDateTimestamp } from '../../store/projectSlice';
import { useOpenProject } from '../useOpenProject';

/** When the sale begins, and what can be seen until then. */
export function ComingSoon() {
  const { videoDemoId } = useOpenProject();
  const release = useSelector(selectProjectReleaseDateTimestamp);
  return (
    <Panel testID="project-coming-soon">
      <VText size={20} bold heading={2}>
        {translate('artuvo_coming_soon_title')}
      </VText>
      <VText>
        {translate('artuvo_coming_soon_at')} <VText bold>{release ? formatDateTime(release) : 'TBA'}</VText>
      </VText>
      {videoDemoId && <Button fullWidth type="light" title="Demo Video" onPress={() => openVideo(videoDemoId)} />}
    </Panel>
  );
}
