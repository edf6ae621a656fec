/**
 * The older family of components: for what the kit lacks. Colours are palette names (`gray-darker`; every kit name works
 * too), text sizes are pixels, space has names (`md`).
 *
 * Texts come from `translate`. Plain strings may stand directly in boxes, buttons and links. Icons go by name: see
 * `base/iconList`. Inside `src/ui` nothing imports an index: components take each other by file, and words come from
 * `@/i18n/translate`, because the word tables themselves hold links.
 */

export { StyleSheet } from 'react-native';
export { openURL } from '@/platform/openURL';
export { Li, Ol, P, Translator, Ul } from '@/ui/markup';
export { Banner, type BannerProps } from '../atoms/Banner';
export { Bubble, type BubbleProps } from '../atoms/Bubble';
export { CardAccordion, type CardAccordionProps } from '../atoms/CardAccordion';
export { ConfirmButton, type ConfirmButtonProps } from '../atoms/ConfirmButton';
export { ConfirmDialogWithAlert, type ConfirmDialogWithAlertProps } from '../atoms/ConfirmDialogWithAlert';
export { ContainerCompact, type ContainerCompactProps } from '../atoms/ContainerCompact';
export { CopiableButton, type CopiableButtonProps } from '../atoms/CopiableButton';
export { ErrorDialog, type ErrorDialogProps } from '../atoms/ErrorDialog';
export { ErrorMessage, type ErrorMessageProps } from '../atoms/ErrorMessage';
export { HeaderBackButton, type HeaderBackButtonProps } from '../atoms/HeaderBackButton';
export { HeaderButton, type HeaderButtonProps } from '../atoms/HeaderButton';
export { HeaderSkipButton, type HeaderSkipButtonProps } from '../atoms/HeaderSkipButton';
export { Hr, type HrProps } from '../atoms/Hr';
export { HtmlView, type HtmlViewProps } from '../atoms/HtmlView';
export { ImageSVG, type ImageSVGProps } from '../atoms/ImageSVG';
export { InfoBlockWithLeftIcon, type InfoBlockWithLeftIconProps } from '../atoms/InfoBlockWithLeftIcon';
export { InlineSelect, type InlineSelectProps } from '../atoms/InlineSelect';
export { Item, type ItemProps } from '../atoms/Item';
export { LabelWithValue, type LabelWithValueProps } from '../atoms/LabelWithValue';
export { LeftIndent, type LeftIndentProps } from '../atoms/LeftIndent';
export type { VLazyLoadProps } from '../atoms/lazyLoadProps';
export { MultiSelect, type MultiSelectProps } from '../atoms/MultiSelect';
export { NotScrollTopAnchor, type NotScrollTopAnchorProps } from '../atoms/NotScrollTopAnchor';
export { NumberedAccordion, type NumberedAccordionProps } from '../atoms/NumberedAccordion';
export { NumberFormat, type NumberFormatProps } from '../atoms/NumberFormat';
export { OrderedList, type OrderedListProps } from '../atoms/OrderedList';
export { Overflow, type OverflowProps } from '../atoms/Overflow';
export { Overlay, type OverlayProps } from '../atoms/Overlay';
export { QrDialog, type QrDialogProps } from '../atoms/QrDialog';
export { SEOTitle, type SEOTitleProps } from '../atoms/SEOTitle';
export { SearchInput, type SearchInputProps } from '../atoms/SearchInput';
export { SelectDialog, type SelectDialogProps } from '../atoms/SelectDialog';
export { SelectDropdown, type SelectDropdownProps } from '../atoms/SelectDropdown';
export { SelectDropdownButton, type SelectDropdownButtonProps } from '../atoms/SelectDropdownButton';
export { SelectDropdownIcon, type SelectDropdownIconProps } from '../atoms/SelectDropdownIcon';
export { SelectDropdownText, type SelectDropdownTextProps } from '../atoms/SelectDropdownText';
export { SimpleInlineSelect, type SimpleInlineSelectProps } from '../atoms/SimpleInlineSelect';
export { StickyTop, type StickyTopProps } from '../atoms/StickyTop';
export { sizeMap } from '../atoms/selectSizes';
export { Tag, type TagProps } from '../atoms/Tag';
export { TextareaInput, type TextareaInputProps } from '../atoms/TextareaInput';
export { TimePicker } from '../atoms/TimePicker';
export { ToggleDropdown, type ToggleDropdownProps } from '../atoms/ToggleDropdown';
export { ToggleText, type ToggleTextProps } from '../atoms/ToggleText';
export { TwoColCompact, type TwoColCompactProps } from '../atoms/TwoColCompact';
export { TwoOverlappedIcons, type TwoOverlappedIconsProps } from '../atoms/TwoOverlappedIcons';
export type { TimePickerProps } from '../atoms/timePickerProps';
export { UnderlinedTitle, type UnderlinedTitleProps } from '../atoms/UnderlinedTitle';
export { useDropdown } from '../atoms/useDropdown';
export { VCarousel, type VCarouselItemProps, type VCarouselProps } from '../atoms/VCarousel';
export { VerticalNavigation, type VerticalNavigationProps } from '../atoms/VerticalNavigation';
export { VideoModal, type VideoModalProps } from '../atoms/VideoModal';
export { VLazyLoad } from '../atoms/VLazyLoad';
export { VScrollView, type VScrollViewProps } from '../atoms/VScrollView';
export { VSwitch, type VSwitchProps } from '../atoms/VSwitch';
export { VTextInput, type VTextInputProps } from '../atoms/VTextInput';
export { Container, type ContainerProps } from '../base/Container';
export { LINK_VARIANTS } from '../base/linkStyles';
export { ALIGNMENTS, type AnyColor, COLORS, COLORS_PALETTE, type PaletteColor, ZINDEXES } from '../base/palette';
export { SvgIcon, type SvgIconProps } from '../base/SvgIcon';
export { TouchableView, type TouchableViewProps } from '../base/TouchableView';
export { TEXT_ALIGNMENTS, TEXT_COLORS, TEXT_SIZES, TEXT_TRANSFORMS } from '../base/textStyle';
export { VTextContext } from '../base/VTextContext';
export { VView, type VViewProps } from '../base/VView';
export { withComponentMemo } from '../base/withComponentMemo';
export { useLgScreen, useMdScreen, useSmScreen } from '../kit/config/screens';
export { Absolute, type AbsoluteProps } from './Absolute';
export { Accordion, type AccordionProps } from './Accordion';
export { Alert, type AlertProps } from './Alert';
export { AreaLineChart, type AreaLineChartProps } from './AreaLineChart';
export {
  AutoStackedInlineList,
  type AutoStackedInlineListItemProps,
  type AutoStackedInlineListProps,
} from './AutoStackedInlineList';
export {
  AutoWrappedInlineList,
  type AutoWrappedInlineListItemProps,
  type AutoWrappedInlineListProps,
} from './AutoWrappedInlineList';
export { Badge, type BadgeProps } from './Badge';
export { BottomSheet, type BottomSheetProps } from './BottomSheet';
export { Box, type BoxProps } from './Box';
export { Card, type CardProps } from './Card';
export { Checkbox, type CheckboxProps } from './Checkbox';
export { CoinIconWithText, type CoinIconWithTextProps } from './CoinIconWithText';
export { Col, type ColProps } from './Col';
export { Collapse } from './Collapse';
export { ConfirmDialog, type ConfirmDialogProps } from './ConfirmDialog';
export { CopiableArea, type CopiableAreaProps } from './CopiableArea';
export { CountryFlag, type CountryFlagProps } from './CountryFlag';
export { CountryLabel, type CountryLabelProps } from './CountryLabel';
export { CountupTimer, type CountupTimerProps } from './CountupTimer';
export type { CollapseProps } from './collapseProps';
export {
  Dialog,
  type DialogBodyProps,
  type DialogFooterProps,
  type DialogHeaderProps,
  type DialogProps,
} from './Dialog';
export { FieldLabel, type FieldLabelProps } from './FieldLabel';
export { Frame, type FrameProps } from './Frame';
export { H1, type H1Props } from './H1';
export { H2, type H2Props } from './H2';
export { H3, type H3Props } from './H3';
export { Heading, type HeadingProps } from './Heading';
export { Help, type HelpProps } from './Help';
export { Icon, type IconProps } from './Icon';
export { IconWithText, type IconWithTextProps } from './IconWithText';
export { InfoPopup, type InfoPopupProps } from './InfoPopup';
export {
  DEFAULT_ICON_PROPS_14,
  DEFAULT_ICON_PROPS_18,
  DEFAULT_ICON_PROPS_24,
  DEFAULT_ICON_PROPS_32,
} from './iconProps';
export { LinearGradientView, type LinearGradientViewProps } from './LinearGradientView';
export { Link, type LinkProps } from './Link';
export { ListEmptyItem, type ListEmptyItemProps } from './ListEmptyItem';
export { Loading } from './Loading';
export { LoadingDots } from './LoadingDots';
export { Lozenge, type LozengeProps } from './Lozenge';
export { loadSVG } from './loadSVG';
export { Message, type MessageProps } from './Message';
export { ModalWrapper, type ModalWrapperProps } from './ModalWrapper';
export { Pagination, type PaginationProps } from './Pagination';
export { PaginationNextPrev, type PaginationNextPrevProps } from './PaginationNextPrev';
export { PhoneNumber as InternationalPhoneInput, PhoneNumber, type PhoneNumberProps } from './PhoneNumber';
export { Pills, type PillsProps } from './Pills';
export { PlainText, PlainText as VText, type PlainTextProps, type PlainTextProps as VTextProps } from './PlainText';
export { ProgressBar, type ProgressBarProps } from './ProgressBar';
export { QuickPercentButtons, type QuickPercentButtonsProps } from './QuickPercentButtons';
export { Radio, type RadioProps } from './Radio';
export {
  ResponsiveInlineList,
  type ResponsiveInlineListItemProps,
  type ResponsiveInlineListProps,
} from './ResponsiveInlineList';
export { Row, type RowProps } from './Row';
export { RowWithThickLeftBorder, type RowWithThickLeftBorderProps } from './RowWithThickLeftBorder';
export { Section, type SectionProps } from './Section';
export { Tabs, type TabsProps } from './Tabs';
export { VButton, type VButtonProps } from './VButton';
export { VerticalLayout, type VerticalLayoutItemProps, type VerticalLayoutProps } from './VerticalLayout';
export { VFlashList, type VFlashListProps } from './VFlashList';
export { VImage, type VImageProps } from './VImage';
export { Video, type VideoProps } from './Video';
export { VModal, type VModalProps } from './VModal';
export { VTable, type VTableDataProps, type VTableHeadProps, type VTableProps, type VTableRowProps } from './VTable';
export { VTextWrapper, type VTextWrapperProps } from './VTextWrapper';
