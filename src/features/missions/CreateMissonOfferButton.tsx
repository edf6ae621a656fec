import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { useCanCreateMissionOffer } from './permissions';

/** For those who may offer missions. */
export function CreateMissonOfferButton() {
  const stateGo = useStateGo();
  if (!useCanCreateMissionOffer()) return null;
  return (
    <Button
      size="small"
      testID="create-mission-offer-button"
      title={translate('create_mission_offer')}
      onPress={() => stateGo({ type: 'root.missionOfferCreate' })}
    />
  );
}
