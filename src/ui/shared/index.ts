/** Components that several features share. A feature's own pieces that others show are exported by that feature. */

export {
  ListEmptyItem as EmptyItemRow,
  type ListEmptyItemProps as EmptyItemRowProps,
} from '../classic/ListEmptyItem';
export { CountdownTimer, type CountdownTimerProps } from './CountdownTimer';
export { CurrencyAmount, type CurrencyAmountProps } from './CurrencyAmount';
export { DatePicker, type DatePickerProps } from './DatePicker';
export { ExternalLink, type ExternalLinkProps } from './ExternalLink';
export { FileUpload, type FileUploadProps } from './FileUpload';
export { isDeepEqual } from './isDeepEqual';
export { MarkdownEditor, type MarkdownEditorProps } from './MarkdownEditor';
export { NumberFormatInput, type NumberFormatInputProps } from './NumberFormatInput';
export { PageWithNextStep, type PageWithNextStepProps, useHasNextStepBar } from './PageWithNextStep';
export { PaymentName, type PaymentNameProps } from './PaymentName';
export { PriceChangeDisplayer, type PriceChangeDisplayerProps } from './PriceChangeDisplayer';
export { ReferralBonusBox, type ReferralBonusBoxProps } from './ReferralBonusBox';
export { RichAmount } from './RichAmount';
export { RootLink, type RootLinkProps } from './RootLink';
export { ShareSocial, type ShareSocialProps } from './ShareSocial';
export { SocialShareLink, type SocialShareLinkProps } from './SocialShareLink';
export { Suspense, type SuspenseProps } from './Suspense';
export { getSocialNetworkShareUrl, getSocialNetworkShareUrls } from './shareAddress';
export { LoadFailed, type LoadFailedProps } from './states/LoadFailed';
export { Skeleton, type SkeletonProps } from './states/Skeleton';
export { VImageBackground, type VImageBackgroundProps } from './VImageBackground';
export { VideoUploadWithPreview, type VideoUploadWithPreviewProps } from './VideoUploadWithPreview';
export { type GrowingList, withLoadMore } from './withLoadMore';
export { type SimpleLoadingProps, type StandIns, withSimpleLoading } from './withSimpleLoading';
export { withSuspense } from './withSuspense';
