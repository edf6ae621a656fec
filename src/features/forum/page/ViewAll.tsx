import { translate } from '@/i18n';
import { RootLink } from '@/ui/shared/RootLink';
import { getPostGroupToParams } from '../posts';

/** To all posts of a group. */
export const ViewAll = ({ postGroup }: { postGroup: string }) => (
  <RootLink isTarget size={16} testID="view-all" to={getPostGroupToParams(postGroup)}>
    {translate('view_all')}
  </RootLink>
);
