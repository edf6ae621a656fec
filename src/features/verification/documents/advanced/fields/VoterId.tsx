import { translate } from '@/i18n';
import { DocumentField } from './DocumentField';

/** Both sides of a card. */
export const VoterId = () => (
  <>
    {translate('verify_front_voter_id_instruction')}
    <DocumentField type="front_voter_id" label={translate('verify_front_voter_id_header')} />
    <DocumentField type="back_voter_id" label={translate('verify_back_voter_id_header')} />
  </>
);
