import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';

/** For a page that needs to know who somebody is: they have sent their documents, and are not asked for them again. */
export const DocumentsInReview = () => (
  <>
    <VText bold>{translate('documents_checking')}</VText>
    <VText color="text600">{translate('documents_checking_go_on')}</VText>
  </>
);
