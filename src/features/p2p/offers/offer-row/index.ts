/** Rows of offers, as each generation of the market draws them, and the pieces that they are made of. */

export { DEFAULT_BANK_ICON, getBankIcon } from '@/features/wallet/bank-accounts/bankIcon';
export { ActionOfferItem } from './ActionOfferItem';
export { BestOffersListItem, type BestOffersListItemProps } from './BestOffersListItem';
export { CustomOfferPrice } from './CustomOfferPrice';
export { BankItem, FiatWalletInfoView } from './FiatWalletInfo';
export { GCOfferItem } from './GCOfferItem';
export { inGenerations, useGeneration } from './generation';
export { limitsInMoney } from './limitsInMoney';
export { OfferBody as OfferItem } from './OfferBody';
export { OfferItemBasicInfo } from './OfferItemBasicInfo';
export { OfferPriceWrapper } from './OfferPriceWrapper';
export { OfferTag } from './OfferTag';
export { PaymentInfo } from './PaymentInfo';
export { PaymentWords as PaymentMethod } from './PaymentWords';
export { getPaymentMethodFiatWalletName, getPaymentMethodName } from './paymentMethodName';
export { ReadyPrice as OfferPrice, type ReadyPriceProps as OfferPriceProps } from './ReadyPrice';
export { FiatTokenRate, ZorvRate } from './rates';
export { isVerified } from './ToProfile';
export { TotalAmount } from './TotalAmount';
export { TradeCompletionTime } from './TradeCompletionTime';
export { TradeLimit } from './TradeLimit';
export { UsernameBadge } from './UsernameBadge';
export { UsernameBadgeV2Point1 } from './UsernameBadgeV2Point1';
export { tradeTime } from './usualTime';
