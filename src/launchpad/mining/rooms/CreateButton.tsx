/*
 * The button for a new room, with its text, icon and colour settled here; the caller brings the
 * handler.
 */
import { translate } from '@/i18n';
import { Icon } from '@/ui/components/Icon';
import { VButton } from '@/ui/components/VButton';

interface Props {
  onClick(): void;
  disabled?: boolean;
  testID?: string;
}

/**
 * The props are spread first, so the look set after them wins.
 */
export const CreateButton = (props: Props) => (
  <VButton {...props} variant="success" size="md" icon={<Icon icon="plus" size={16} color="white" />}>
    {translate('create_room')}
  </VButton>
);
