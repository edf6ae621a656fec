/** What the pages of shops and of their customers have in common. Their words stand in `merchant`, `statuses` and `tradeRoom`. */

export { UsdtField } from '@/ui/shared/fields/UsdtField';
export { WordsField } from '@/ui/shared/fields/WordsField';
export { ChargeAmount } from './ChargeAmount';
export { ChargeFacts } from './ChargeFacts';
export { ChargeRow } from './ChargeRow';
export { ChargeStatus } from './ChargeStatus';
export { CustomerLink } from './CustomerLink';
export { ForMerchants } from './ForMerchants';
export { FormButtons } from './FormButtons';
export { MerchantPage } from './MerchantPage';
export { PaymentGatewayContactSupport } from './PaymentGatewayContactSupport';
export { RecordPlace } from './RecordPlace';
export { UploadField } from './UploadField';
export { useIsOfferedHere } from './useIsOfferedHere';
export { useMerchantCountry } from './useMerchantCountry';
