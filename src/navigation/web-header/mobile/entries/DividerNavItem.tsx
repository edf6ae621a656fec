import { Hr } from '@/ui/classic/Hr';

/** Where another group begins. */
export const DividerNavItem = () => <Hr size="none" />;
