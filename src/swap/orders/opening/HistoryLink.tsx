/*
 * Links to the swap history, or shows nothing where isBuilt gives false for that route.
 */
import { View } from 'react-native';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { RootLink } from '@/ui/shared/RootLink';

const history = { type: 'root.swapHistory' };

export const HistoryLink = () =>
  isBuilt(history.type) && (
    <View>
      <RootLink to={history} isTarget>
        {translate('swap_history_title')}
      </RootLink>
    </View>
  );
