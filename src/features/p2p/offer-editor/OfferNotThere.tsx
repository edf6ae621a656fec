import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';

interface OfferNotThereProps {
  message: string;
  /** It is gone, or another's: the reader's own ones are elsewhere. */
  isMissing: boolean;
  load(): void;
}

/** Stands where an offer was to be changed. */
export function OfferNotThere({ message, isMissing, load }: OfferNotThereProps) {
  const stateGo = useStateGo();
  if (!isMissing) return <LoadFailed message={message} onReload={load} />;
  return (
    <ContainerCompact>
      <Card>
        <EmptyBox
          title={message}
          btnTitle={translate('tab_offers')}
          onPress={() => stateGo({ type: 'root.dashboard.escrow.offers' })}
        />
      </Card>
    </ContainerCompact>
  );
}
