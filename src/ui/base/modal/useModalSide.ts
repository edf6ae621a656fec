import { useMdScreen } from '../../kit/config/screens';

/** Space between a modal's edge and what it holds. */
export const useModalSide = () => (useMdScreen() ? 24 : 16);
