import { beforeValue, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';

/** The tag of a saved address, where it has one. */
export const DestinationTagForm = ({ destinationTag }: { destinationTag: string }) =>
  destinationTag === '' ? null : (
    <VText testID="saved-destination-tag">
      <VText bold>{beforeValue(translate('destination_tag'))}</VText>
      {destinationTag}
    </VText>
  );
