import { translate } from '@/i18n';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { Fact } from '@/ui/shared/Facts';

/** By what the support team finds a position. */
export const PositionRef = ({ positionRef }: { positionRef: string }) => (
  <Fact label={translate('amm_position_ref')}>
    <CopiableArea noBorder fitContent sm name={translate('amm_position_ref')} value={positionRef} />
  </Fact>
);
