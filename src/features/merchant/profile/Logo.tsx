import { translate } from '@/i18n';
import { UploadField } from '../shared';

/** The picture that customers see above their payment. */
export const Logo = () => <UploadField name="logo_url" address="attachment_full_url" label={translate('logo')} />;
