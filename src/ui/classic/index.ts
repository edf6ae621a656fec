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
export { Li, Ol, P, Translator, Ul } from '../markup';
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
export { Banner, type BannerProps } from './Banner';
export { BottomSheet, type BottomSheetProps } from './BottomSheet';
export { Box, type BoxProps } from './Box';
export { Bubble, type BubbleProps } from './Bubble';
export { Card, type CardProps } from './Card';
export { CardAccordion, type CardAccordionProps } from './CardAccordion';
export { Checkbox, type CheckboxProps } from './Checkbox';
export { CoinIconWithText, type CoinIconWithTextProps } from './CoinIconWithText';
export { Col, type ColProps } from './Col';
export { Collapse } from './Collapse';
export { ConfirmButton, type ConfirmButtonProps } from './ConfirmButton';
export { ConfirmDialog, type ConfirmDialogProps } from './ConfirmDialog';
export { ConfirmDialogWithAlert, type ConfirmDialogWithAlertProps } from './ConfirmDialogWithAlert';
export { ContainerCompact, type ContainerCompactProps } from './ContainerCompact';
export { CopiableArea, type CopiableAreaProps } from './CopiableArea';
export { CopiableButton, type CopiableButtonProps } from './CopiableButton';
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
export { ErrorDialog, type ErrorDialogProps } from './ErrorDialog';
export { ErrorMessage, type ErrorMessageProps } from './ErrorMessage';
export { FieldLabel, type FieldLabelProps } from './FieldLabel';
export { Frame, type FrameProps } from './Frame';
export { H1, type H1Props } from './H1';
export { H2, type H2Props } from './H2';
export { H3, type H3Props } from './H3';
export { HeaderBackButton, type HeaderBackButtonProps } from './HeaderBackButton';
export { HeaderButton, type HeaderButtonProps } from './HeaderButton';
export { HeaderSkipButton, type HeaderSkipButtonProps } from './HeaderSkipButton';
export { Heading, type HeadingProps } from './Heading';
export { Help, type HelpProps } from './Help';
export { Hr, type HrProps } from './Hr';
export { HtmlView, type HtmlViewProps } from './HtmlView';
export { Icon, type IconProps } from './Icon';
export { IconWithText, type IconWithTextProps } from './IconWithText';
export { ImageSVG, type ImageSVGProps } from './ImageSVG';
export { InfoBlockWithLeftIcon, type InfoBlockWithLeftIconProps } from './InfoBlockWithLeftIcon';
export { InfoPopup, type InfoPopupProps } from './InfoPopup';
export { InlineSelect, type InlineSelectProps } from './InlineSelect';
export { Item, type ItemProps } from './Item';
export {
  DEFAULT_ICON_PROPS_14,
  DEFAULT_ICON_PROPS_18,
  DEFAULT_ICON_PROPS_24,
  DEFAULT_ICON_PROPS_32,
} from './iconProps';
export { LabelWithValue, type LabelWithValueProps } from './LabelWithValue';
export { LeftIndent, type LeftIndentProps } from './LeftIndent';
export { LinearGradientView, type LinearGradientViewProps } from './LinearGradientView';
export { Link, type LinkProps } from './Link';
export { ListEmptyItem, type ListEmptyItemProps } from './ListEmptyItem';
export { Loading } from './Loading';
export { LoadingDots } from './LoadingDots';
export { Lozenge, type LozengeProps } from './Lozenge';
export type { VLazyLoadProps } from './lazyLoadProps';
export { loadSVG } from './loadSVG';
export { Message, type MessageProps } from './Message';
export { ModalWrapper, type ModalWrapperProps } from './ModalWrapper';
export { MultiSelect, type MultiSelectProps } from './MultiSelect';
export { NotScrollTopAnchor, type NotScrollTopAnchorProps } from './NotScrollTopAnchor';
export { NumberedAccordion, type NumberedAccordionProps } from './NumberedAccordion';
export { NumberFormat, type NumberFormatProps } from './NumberFormat';
export { OrderedList, type OrderedListProps } from './OrderedList';
export { Overflow, type OverflowProps } from './Overflow';
export { Overlay, type OverlayProps } from './Overlay';
export { Pagination, type PaginationProps } from './Pagination';
export { PaginationNextPrev, type PaginationNextPrevProps } from './PaginationNextPrev';
export { PhoneNumber as InternationalPhoneInput, PhoneNumber, type PhoneNumberProps } from './PhoneNumber';
export { Pills, type PillsProps } from './Pills';
export { PlainText, PlainText as VText, type PlainTextProps, type PlainTextProps as VTextProps } from './PlainText';
export { ProgressBar, type ProgressBarProps } from './ProgressBar';
export { QrDialog, type QrDialogProps } from './QrDialog';
export { QuickPercentButtons, type QuickPercentButtonsProps } from './QuickPercentButtons';
export { Radio, type RadioProps } from './Radio';
export {
  ResponsiveInlineList,
  type ResponsiveInlineListItemProps,
  type ResponsiveInlineListProps,
} from './ResponsiveInlineList';
export { Row, type RowProps } from './Row';
export { RowWithThickLeftBorder, type RowWithThickLeftBorderProps } from './RowWithThickLeftBorder';
export { SEOTitle, type SEOTitleProps } from './SEOTitle';
export { SearchInput, type SearchInputProps } from './SearchInput';
export { Section, type SectionProps } from './Section';
export { SelectDialog, type SelectDialogProps } from './SelectDialog';
export { SelectDropdown, type SelectDropdownProps } from './SelectDropdown';
export { SelectDropdownButton, type SelectDropdownButtonProps } from './SelectDropdownButton';
export { SelectDropdownIcon, type SelectDropdownIconProps } from './SelectDropdownIcon';
export { SelectDropdownText, type SelectDropdownTextProps } from './SelectDropdownText';
export { SimpleInlineSelect, type SimpleInlineSelectProps } from './SimpleInlineSelect';
export { StickyTop, type StickyTopProps } from './StickyTop';
export { sizeMap } from './selectSizes';
export { Tabs, type TabsProps } from './Tabs';
export { Tag, type TagProps } from './Tag';
export { TextareaInput, type TextareaInputProps } from './TextareaInput';
export { TimePicker } from './TimePicker';
export { ToggleDropdown, type ToggleDropdownProps } from './ToggleDropdown';
export { ToggleText, type ToggleTextProps } from './ToggleText';
export { TwoColCompact, type TwoColCompactProps } from './TwoColCompact';
export { TwoOverlappedIcons, type TwoOverlappedIconsProps } from './TwoOverlappedIcons';
export type { TimePickerProps } from './timePickerProps';
export { UnderlinedTitle, type UnderlinedTitleProps } from './UnderlinedTitle';
export { useDropdown } from './useDropdown';
export { VButton, type VButtonProps } from './VButton';
export { VCarousel, type VCarouselItemProps, type VCarouselProps } from './VCarousel';
export { VerticalLayout, type VerticalLayoutItemProps, type VerticalLayoutProps } from './VerticalLayout';
export { VerticalNavigation, type VerticalNavigationProps } from './VerticalNavigation';
export { VFlashList, type VFlashListProps } from './VFlashList';
export { VImage, type VImageProps } from './VImage';
export { Video, type VideoProps } from './Video';
export { VideoModal, type VideoModalProps } from './VideoModal';
export { VLazyLoad } from './VLazyLoad';
export { VModal, type VModalProps } from './VModal';
export { VScrollView, type VScrollViewProps } from './VScrollView';
export { VSwitch, type VSwitchProps } from './VSwitch';
export { VTable, type VTableDataProps, type VTableHeadProps, type VTableProps, type VTableRowProps } from './VTable';
export { VTextInput, type VTextInputProps } from './VTextInput';
export { VTextWrapper, type VTextWrapperProps } from './VTextWrapper';
