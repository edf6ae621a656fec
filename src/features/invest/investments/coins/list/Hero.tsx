import { View } from 'react-native';
import type { RouteAction } from '@/core/location/records';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { isNativeApp } from '@/platform/target';
import { RootLink } from '@/ui/shared/RootLink';

const own: RouteAction = { type: 'root.dashboard.investments' };

/** What the page is for, and the way to what one has begun. */
export function Hero() {
  const hasOwn = useIsLoggedIn() && isBuilt(own.type);
  // The phone's header says it already.
  if (isNativeApp) return null;
  return (
    <PageHead title={translate('invest_title')} note={translate('invest_note')} keepsTitles>
      {hasOwn && (
        <View>
          <RootLink to={own} isTarget>
            {translate('mangage_investments')}
          </RootLink>
        </View>
      )}
    </PageHead>
  );
}
