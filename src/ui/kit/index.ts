/**
 * The kit: text, surfaces, buttons, fields, tabs and sheets. Colours are kit names (`primaryA`), texts take a variant
 * (`l3`), space comes in units of 4 px (`"4x"` is 16).
 *
 * New pages take their pieces from here, and from `@/ui/classic` what is missing here. Ten names exist in both with
 * other props (`Box`, `Icon`, `Row`, `Col`, `Card`, `Link`, `InlineSelect`, `Accordion`, `BottomSheet`, `VideoModal`):
 * mind which one you import. `VText` is always this one; the other family's text is `PlainText`.
 * Inside `src/ui` nothing imports an index: components take each other by file.
 */

export { SafeAreaView, useSafeAreaInsets } from '@/platform/safeArea';
export { isNativeApp, isWeb } from '@/platform/target';
export { Container, type ContainerProps } from '../base/Container';
export { iconList, iconListNative } from '../base/iconList';
export { useHover } from '../base/useHover';
export { VView, type VViewProps } from '../base/VView';
export { Accordion, type AccordionProps } from './Accordion';
export { AlertSection, type AlertSectionProps } from './AlertSection';
export { Avatar, type AvatarProps } from './Avatar';
export { Body, type BodyProps } from './Body';
export { BottomSheet, type BottomSheetProps } from './BottomSheet';
export { Box, type BoxProps } from './Box';
export { Button, type ButtonProps } from './Button';
export { Card, type CardProps } from './Card';
export { Carousel, type CarouselProps } from './Carousel';
export { ChatBox, type ChatBoxProps } from './ChatBox';
export { ChatInput, type ChatInputProps } from './ChatInput';
export { CheckBox, type CheckBoxProps } from './CheckBox';
export { CheckBoxGroup, type CheckBoxGroupProps } from './CheckBoxGroup';
export { Chips, type ChipsProps } from './Chips';
export { CoinIcon, type CoinIconProps } from './CoinIcon';
export { Col, type ColProps } from './Col';
export { ContentWrapper, type ContentWrapperProps } from './ContentWrapper';
export { CornerTag, type CornerTagProps } from './CornerTag';
export { CountdownTimer, type CountdownTimerProps } from './CountdownTimer';
export * from './config';
export { DashedBox, type DashedBoxProps } from './DashedBox';
export { DashedLine, type DashedLineProps } from './DashedLine';
export { Dropdown, type DropdownProps } from './Dropdown';
export { EmptyBox, type EmptyBoxProps } from './EmptyBox';
export { FilledTab, type FilledTabProps } from './FilledTab';
export { HeaderWithSearch, type HeaderWithSearchProps } from './HeaderWithSearch';
export { Icon, type IconProps } from './Icon';
export { ImageViewer, type ImageViewerProps } from './ImageViewer';
export { Indicator, type IndicatorProps } from './Indicator';
export { InlineSelect, type InlineSelectProps } from './InlineSelect';
export { InlineSelectItem, type InlineSelectItemProps } from './InlineSelectItem';
export { Input, type InputProps } from './Input';
export { LandingTitle } from './LandingTitle';
export { Link, type LinkProps } from './Link';
export { Modal, type ModalProps } from './Modal';
export { OTPInput, type OTPInputProps } from './OTPInput';
export { PopOver, type PopOverProps } from './PopOver';
export { PressableComponent, type PressableComponentProps } from './PressableComponent';
export { Row, type RowProps } from './Row';
export { SegmentTab, type SegmentTabProps } from './SegmentTab';
export { SeparateBackgroundLayout, type SeparateBackgroundLayoutProps } from './SeparateBackgroundLayout';
export { Space, type SpaceProps } from './Space';
export { Spin, type SpinProps } from './Spin';
export { Status, type StatusProps } from './Status';
export { Stepper, type StepperProps } from './Stepper';
export { Switch, type SwitchProps } from './Switch';
export { ThemeProvider, type ThemeProviderProps } from './ThemeProvider';
export { Tooltip, type TooltipProps } from './Tooltip';
export { Triangle, type TriangleProps } from './Triangle';
export { UnderlineTab, type UnderlineTabProps } from './UnderlineTab';
export { VideoModal, type VideoModalProps } from './VideoModal';
export { ViewWithFooterAbsolute, type ViewWithFooterAbsoluteProps } from './ViewWithFooterAbsolute';
export { Voucher, type VoucherProps } from './Voucher';
export { VText, type VTextProps } from './VText';
export { WayOut, type WayOutProps } from './WayOut';
