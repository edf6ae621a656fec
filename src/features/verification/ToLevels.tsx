import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';

/** The way from something that is proved, or being looked at, to everything that can be. */
export function ToLevels() {
  const stateGo = useStateGo();
  return <Button fullWidth title={translate('documents_see_levels')} onPress={() => stateGo({ type: 'root.kyc' })} />;
}
