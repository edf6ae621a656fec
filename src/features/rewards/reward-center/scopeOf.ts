import { SCOPED } from '../vouchers/records';

/** The vouchers that stand in a tab. */
export const scopeOf = (tab: number) => (tab === 1 ? SCOPED.UNAVAILABLE : SCOPED.AVAILABLE);
