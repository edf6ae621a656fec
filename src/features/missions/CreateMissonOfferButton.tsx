/*
 * Leads to the page where a mission offer is created; the button is large on pages with a
 * next-step bar and small elsewhere.
 */
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { useHasNextStepBar } from '@/ui/shared/PageWithNextStep';

export function CreateMissonOfferButton() {
  const stateGo = useStateGo();
  return (
    <Button
      size={useHasNextStepBar() ? 'large' : 'small'}
      testID="create-mission-offer-button"
      title={translate('create_mission_offer')}
      onPress={() => stateGo({ type: 'root.missionOfferCreate' })}
    />
  );
}
