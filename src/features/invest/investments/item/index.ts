/** The parts of one investment in a list. */
export { ActionButtonOrStatus } from './ActionButtonOrStatus';
export { AwaitingNotice } from './AwaitingNotice';
export { CoinAmountInfo } from './CoinAmountInfo';
export { StartedTime, StoppedTime } from './times';
