import { useStateGo } from '@/core/location';
import type { RouteAction } from '@/core/location/records';
import { translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';

const home: RouteAction = { type: 'root.landing', payload: { mode: 'home' } };

/** Leaves the search. */
export function BackBtn({ to = home }: { to?: RouteAction }) {
  const stateGo = useStateGo();
  return (
    <Icon
      testID="global-search-back"
      icon="left-open-big"
      size={20}
      color="gray-darkest"
      accessibilityLabel={translate('back')}
      onClick={() => stateGo(to)}
    />
  );
}
