/*
 * Puts the translated text about expiry into an info alert, as dialog content.
 */
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';

export const ExpiredDialogBody = () => <Alert variant="info">{translate('expired_description')}</Alert>;
