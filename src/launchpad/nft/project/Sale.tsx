import { STATUS } from '../constants';
import { ComingSoon } from './sections/ComingSoon';
import { useOpenProject } from './useOpenProject';

/** What can be bought or sold now. */
export const Sale = () => (useOpenProject().status === STATUS.COMING_SOON ? <ComingSoon /> : null);
