import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';

/** Where the list has no room beside the chat. */
export function BackToList() {
  const stateGo = useStateGo();
  return (
    <Icon
      icon="left-open-big"
      size={20}
      color="text700"
      accessibilityLabel={translate('back')}
      onClick={() => stateGo({ type: 'root.chatMessages', payload: {} })}
    />
  );
}
