/** The choice of the network that a coin travels by, with what each one asks for. */
export { amountToDeposit, amountToSend } from './amountToSend';
export { getCoinMinDepositFromLayer } from './getCoinMinDepositFromLayer';
export { minDepositNotice } from './minDepositNotice';
export { NetworkField } from './NetworkField';
export { NetworkSelection } from './NetworkSelection';
