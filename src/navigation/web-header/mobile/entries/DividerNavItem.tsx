import { Hr } from '@/ui/atoms/Hr';

/** Where another group begins. */
export const DividerNavItem = () => <Hr size="none" />;
