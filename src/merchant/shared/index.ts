/** What the pages of shops and of their customers have in common. Their words stand in `merchant`, `statuses` and `tradeRoom`. */
export { ChargeAmount } from './ChargeAmount';
export { ChargeStatus } from './ChargeStatus';
export { PaymentGatewayContactSupport } from './PaymentGatewayContactSupport';
export { UsdtField } from './UsdtField';
export { WordsField } from './WordsField';
