import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { CheckBox } from '@/ui/kit/CheckBox';
import { VText } from '@/ui/kit/VText';
import { type Draft, LONGEST } from './useDraft';

/** Why a message does not go yet: it is too long, or would lead the partner to where nobody could help. */
export function DraftNotice({ draft: { length, seemsContact, isNoContact, setNoContact } }: { draft: Draft }) {
  if (length > LONGEST)
    return <AlertSection type="warning" hideCloseBtn content={translate('chat_too_long', { length, most: LONGEST })} />;
  if (!seemsContact) return null;
  return (
    <AlertSection type="warning" hideCloseBtn>
      <VText>{translate('chat_contact_warning')}</VText>
      <CheckBox title={translate('chat_no_contact')} checked={isNoContact} onPress={() => setNoContact(!isNoContact)} />
    </AlertSection>
  );
}
