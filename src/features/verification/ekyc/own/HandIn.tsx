import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';

interface Props {
  isReady: boolean;
  isSending: boolean;
  onPress(): void;
}

/** Ends a step once everything of it is there. */
export const HandIn = ({ isReady, isSending, onPress }: Props) => (
  <Button fullWidth disabled={!isReady} loading={isSending} title={translate('ekyc_hand_in')} onPress={onPress} />
);
