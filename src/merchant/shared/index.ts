/** What the pages of shops and of their customers have in common. Their words stand in `merchant`, `statuses` and `tradeRoom`. */
export { ChargeAmount } from './ChargeAmount';
export { ChargeFacts } from './ChargeFacts';
export { ChargeStatus } from './ChargeStatus';
export { CustomerLink } from './CustomerLink';
export { FormButtons } from './FormButtons';
export { MerchantPage } from './MerchantPage';
export { PaymentGatewayContactSupport } from './PaymentGatewayContactSupport';
export { RecordPlace } from './RecordPlace';
export { UploadField } from './UploadField';
export { UsdtField } from './UsdtField';
export { WordsField } from './WordsField';
