import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';

export function CreateMissonOfferButton() {
  const stateGo = useStateGo();
  return (
    <Button
      size="small"
      testID="create-mission-offer-button"
      title={translate('create_mission_offer')}
      onPress={() => stateGo({ type: 'root.missionOfferCreate' })}
    />
  );
}
