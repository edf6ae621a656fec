import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { whyNothingToSend } from './hasDocumentsToSend';

/** For a page that needs to know who somebody is, who isn't asked for documents: we have them, or take no more of them. */
export function NothingToSend() {
  const [title, text] = whyNothingToSend(useCurrentUser());
  return (
    <>
      <VText bold>{translate(title)}</VText>
      <VText color="text600">{translate(text)}</VText>
    </>
  );
}
