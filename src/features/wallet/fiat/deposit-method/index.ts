/** How to put money into the wallet: by a bank here, from a linked account, or by paying out somebody's withdrawal. */
export { DepositSelectMethod as default } from './DepositSelectMethod';
export { depositMethodFeatures } from './feature';
export type { DepositOption } from './records';
export { SelectBankDialog } from './SelectBankDialog';
export { selectHasNoMethod } from './slice';
