/** What the pages of shops and of their customers have in common. Their words stand in `merchant`, `statuses` and `tradeRoom`. */
export { ChargeStatus } from './ChargeStatus';
export { PaymentGatewayContactSupport } from './PaymentGatewayContactSupport';
