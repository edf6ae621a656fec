/*
 * Fills the contact box with the server's contact address, falling back on the support address.
 */
import { useServerEnv } from '@/core/env';
import { supportEmail } from '@/ui/markup/addresses';
import { ForMediaView } from '../ForMediaView';

export const ForMediaContainer = () => <ForMediaView contactEmail={useServerEnv('contact_email', supportEmail())} />;
