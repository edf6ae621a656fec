/*
 * Passes the caller's onClick, disabled and testID on to a medium button whose plus icon and
 * create_room wording are fixed here.
 */
import { translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { VButton } from '@/ui/classic/VButton';

interface Props {
  onClick(): void;
  disabled?: boolean;
  testID?: string;
}

export const CreateButton = (props: Props) => (
  <VButton {...props} size="md" icon={<Icon icon="plus" size={16} color="white" />}>
    {translate('create_room')}
  </VButton>
);
