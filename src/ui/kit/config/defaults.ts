/*
 * Holds the default look of the kit, one section for each kind of component, and gathers the
 * sections in `DEFAULT_CONFIG`. That object is the value of the context without a provider and the
 * base that `ConfigProvider` starts from, replacing sections whole. Most colours, text styles and
 * spaces are names, resolved only when a component renders, so another `colors` section also
 * reaches the sections that name its colours. `KitConfig` is derived from the object, so a change
 * of shape here changes what providers must give and what `useConfig` returns.
 */
import { COLORS, type KitColor } from './colors';
import type { SpacingUnit } from './spacing';
import { DEFAULT_TYPO_CONFIGS, type TypoVariant } from './typography';

/** What every kit component looks like unless a `ConfigProvider` says otherwise. Colours are kit names. */
const colour = <Name extends KitColor>(name: Name): KitColor => name;
/**
 * Returns its argument; the gain is in the types. A misspelt variant doesn't compile, and the
 * field gets the type `TypoVariant` instead of `string`, so a provider may give any other variant
 * but no other text.
 */
const type = (name: TypoVariant): TypoVariant => name;
const unit = (size: SpacingUnit): SpacingUnit => size;

/**
 * To change one field, spread the section, as in `input={{ ...DEFAULT_INPUT_CONFIGS, borderRadius:
 * 8 }}`, because a provider doesn't merge fields. This holds for the other sections too.
 */
export const DEFAULT_INPUT_CONFIGS = {
  height: { sm: 44, md: 48, lg: 56 },
  textType: type('l2'),
  textColor: colour('text800'),
  labelType: type('l4'),
  labelColor: colour('text800'),
  placeholderColor: colour('text500'),
  backgroundColor: colour('white'),
  disabledBackgroundColor: colour('gray50'),
  borderColor: colour('gray500'),
  focusBorderColor: colour('primaryA'),
  errorColor: colour('red500'),
  borderRadius: 4,
};

export const DEFAULT_CHECKBOX_CONFIGS = {
  size: 20,
  borderRadius: 4,
  checkedColor: colour('primaryA'),
  uncheckedColor: colour('text500'),
  labelType: type('l3'),
  labelColor: colour('text800'),
};

/**
 * The cast lets `types` be indexed with any string, so an unknown status compiles and finds
 * nothing at run time; `other` is the pair outside that table. `info` repeats `running` and
 * `error` repeats `failed`, so change them together.
 */
export const DEFAULT_STATUS_CONFIGS = {
  types: {
    running: { color: colour('violet700'), backgroundColor: colour('violet50') },
    pending: { color: colour('yellow500'), backgroundColor: colour('yellow100') },
    completed: { color: colour('green600'), backgroundColor: colour('green50') },
    failed: { color: colour('red500'), backgroundColor: colour('red50') },
    // Trades call the same so.
    info: { color: colour('violet700'), backgroundColor: colour('violet50') },
    error: { color: colour('red500'), backgroundColor: colour('red50') },
  } as Record<string, { color: KitColor; backgroundColor: KitColor }>,
  other: { color: colour('text600'), backgroundColor: colour('gray100') },
};

export const DEFAULT_SEGMENT_TAB_CONFIGS = {
  containerBackgroundColor: colour('gray100'),
  innerBackgroundColor: colour('white'),
  textColor: colour('text600'),
  activeTextColor: colour('primaryA'),
};

/**
 * `UnderlineTab` reads these where its own props are missing. `tabSpacing` is a plain number, not
 * a spacing name like `spaceSize` of the filled tabs.
 */
export const DEFAULT_UNDERLINE_TAB_CONFIGS = {
  activeColor: colour('primaryA'),
  inactiveColor: colour('text600'),
  borderBottomColor: colour('gray200'),
  tabSpacing: 24,
};

/**
 * From one size to the next `minHeight` falls by 8 (48, 40, 32, 24) and `paddingHorizontal` by 4
 * (20, 16, 12, 8). `disabled` is a single pair beside `types`, not one for each type.
 */
export const DEFAULT_BUTTON_CONFIGS = {
  sizes: {
    large: { minHeight: 48, paddingHorizontal: 20, type: type('h6') },
    small: { minHeight: 40, paddingHorizontal: 16, type: type('l3') },
    'extra-small': { minHeight: 32, paddingHorizontal: 12, type: type('l4') },
    'ultra-small': { minHeight: 24, paddingHorizontal: 8, type: type('l5') },
  },
  types: {
    primary: { color: colour('white'), backgroundColor: colour('primaryA') },
    light: { color: colour('primaryA'), backgroundColor: colour('violet50') },
    text: { color: colour('primaryA'), backgroundColor: colour('transparent') },
  },
  disabled: { color: colour('text500'), backgroundColor: colour('gray100') },
  borderRadius: 4,
};

/**
 * Unlike in the `status` section, the keys of `types` are fixed: `KitConfig` knows just these, and
 * there is no pair for other names.
 */
export const DEFAULT_ALERT_SECTION_CONFIGS = {
  types: {
    warning: { color: colour('yellow500'), backgroundColor: colour('yellow50') },
    info: { color: colour('violet700'), backgroundColor: colour('violet40') },
    error: { color: colour('red500'), backgroundColor: colour('red50') },
  },
};

export const DEFAULT_SWITCH_CONFIGS = {
  onColor: colour('primaryA'),
  offColor: colour('gray500'),
  thumbColor: colour('white'),
};

/** Of a panel that stands out from the page. */
export const BOX_SHADOW = {
  shadowOffset: { width: 0, height: 8 },
  shadowRadius: 8,
  shadowColor: COLORS.shadowColorPrimary,
  shadowOpacity: 0.12,
  elevation: 8,
};

/**
 * The shadow's fields become part of the section, so a provider that replaces `box` has to give
 * them again, for instance by spreading `BOX_SHADOW`. The shadow colour is already a value from
 * `COLORS`, so another `colors` section doesn't change it.
 */
export const DEFAULT_BOX_CONFIGS = { defaultBorderRadius: 4, ...BOX_SHADOW };

export const INLINE_SELECT_ITEM_SIZES = {
  medium: { paddingVertical: 8, paddingHorizontal: 12 },
  large: { paddingVertical: 12, paddingHorizontal: 16 },
  'extra-large': { paddingVertical: 16, paddingHorizontal: 16 },
};
/**
 * Follows the keys above by itself, while the table of names below has to be extended by hand.
 */
export type InlineSelectItemSize = keyof typeof INLINE_SELECT_ITEM_SIZES;
/**
 * `as const` keeps the values literal, so `INLINE_SELECT_ITEM_SIZE_NAMES.large` fits
 * `InlineSelectItemSize`; as a `string` it wouldn't.
 */
export const INLINE_SELECT_ITEM_SIZE_NAMES = {
  medium: 'medium',
  large: 'large',
  'extra-large': 'extra-large',
} as const;

/**
 * The cast of `itemSize` widens it to all the sizes, so a provider may choose `large`. `itemAlign`
 * is kept literal, so `KitConfig` accepts only `center` there.
 */
export const DEFAULT_INLINE_SELECT_CONFIGS = {
  sizes: INLINE_SELECT_ITEM_SIZES,
  itemSpacing: unit('4x'),
  itemSize: 'medium' as InlineSelectItemSize,
  itemBorderWidth: 1,
  itemLabelType: type('l3'),
  itemBorderRadius: 4,
  itemAlign: 'center' as const,
  unselectedColor: colour('violettwo100'),
  selectedColor: colour('primaryA'),
  selectedBackgroundColor: colour('white'),
};

/**
 * Both variants need the same fields, so that a reader can pick one by name and use it alike. In
 * `light` the active and the current step share a colour; in `dark` they differ.
 */
export const DEFAULT_STEPPER_CONFIGS = {
  themeVariants: {
    light: {
      stepIndicatorActiveColor: colour('primaryA'),
      stepIndicatorCurrentColor: colour('primaryA'),
      stepIndicatorInactiveColor: colour('gray200'),
      indicatorActiveNumberColor: colour('white'),
      indicatorInactiveNumberColor: colour('text600'),
    },
    dark: {
      stepIndicatorActiveColor: colour('lightPurple400'),
      stepIndicatorCurrentColor: colour('white'),
      stepIndicatorInactiveColor: colour('darkPurple500'),
      indicatorActiveNumberColor: colour('violet1000'),
      indicatorInactiveNumberColor: colour('lightPurple700'),
    },
  },
};

export const DEFAULT_TAG_CONFIGS = {
  color: colour('violet700'),
  backgroundColor: colour('violet50'),
  borderRadius: 12,
};

/**
 * `backdropColor` is written out because it is half transparent: 29, 22, 39 is `text900` (#1D1627)
 * in decimal. A change to `text900` doesn't reach it.
 */
export const DEFAULT_MODAL_CONFIGS = {
  backgroundColor: colour('white'),
  backdropColor: 'rgba(29,22,39,0.5)',
  borderRadius: 8,
  maxWidth: 480,
};

export const DEFAULT_BOTTOM_SHEET_CONFIGS = {
  backgroundColor: colour('white'),
  handleColor: colour('gray300'),
  borderRadius: 12,
};

export const DEFAULT_DROPDOWN_CONFIGS = {
  itemMinHeight: 44,
  selectedBackgroundColor: colour('violet40'),
  maxHeight: 320,
};

/**
 * Besides colour names and text styles this section holds plain strings, `dateLabelFormat` and
 * `systemName`, which a provider can replace with any text.
 */
export const DEFAULT_CHATBOX_CONFIGS = {
  backgroundColor: colour('white'),
  inputButtonBgColor: colour('violettwo100'),
  sendIconColor: colour('primaryA'),
  galleryIconColor: colour('violet700'),
  placeholderTextColor: colour('text200'),
  inputBorderColor: colour('gray500'),
  dateLabelType: type('l4'),
  dateLabelColor: colour('text500'),
  dateLabelFormat: 'YYYY/MM/DD',
  systemName: 'System',
  systemMessageBgColor: colour('lightPurple900'),
  myAvatarBgColor: colour('lightPurple400'),
  otherAvatarBgColor: colour('orange200'),
  avatarLabelType: type('l3'),
  avatarLabelColor: colour('white'),
  myMessageBgColor: colour('violet40'),
  otherMessageBgColor: colour('orange50'),
  maxImageWidthHeight: 200,
  usernameLabelType: type('l3'),
  usernameLabelColor: colour('text800'),
  messageLabelType: type('l3'),
  messageLabelColor: colour('text800'),
  timeLabelType: type('l5'),
  timeLabelColor: colour('text500'),
  messageActionLabelType: type('l2'),
  messageActionLabelColor: colour('primaryA'),
};

export const DEFAULT_FILLED_TAB_CONFIGS = {
  activeTextColor: colour('primaryA'),
  inactiveTextColor: colour('text700'),
  activeTabBorderColor: colour('primaryA'),
  inactiveTabBorderColor: colour('gray200'),
  activeTabBackgroundColor: colour('violet50'),
  inactiveTabBackgroundColor: colour('white'),
  spaceSize: unit('2x'),
};

export const DEFAULT_ACCORDION_CONFIGS = {
  backgroundColor: colour('white'),
  borderColor: colour('gray200'),
  iconColor: colour('text600'),
};

export const DEFAULT_VIDEO_MODAL_CONFIGS = { maxWidth: 960 };

/**
 * Each number is the smallest width that counts, itself included: 768 is `md`, 767 isn't. The
 * sizes overlap, so a window 1000 wide is at least `sm`, `md` and `lg`, but not `xl`. The keys are
 * the names that the screen hooks can ask for.
 */
export const DEFAULT_RESPONSIVE_CONFIGS = { breakpoints: { sm: 576, md: 768, lg: 992, xl: 1200 } };

/**
 * `Tooltip` gives `backgroundColor` to the box and its pointer, and `color` to the text.
 */
export const DEFAULT_TOOLTIP_CONFIGS = { backgroundColor: colour('text900'), color: colour('white') };

export const DEFAULT_OTP_INPUT_CONFIGS = { length: 6, boxSize: 48 };

export const DEFAULT_POPOVER_CONFIGS = { backgroundColor: colour('white'), borderRadius: 4 };

/** All sections, in their order. */
export const DEFAULT_CONFIG = {
  typography: DEFAULT_TYPO_CONFIGS,
  colors: COLORS as Partial<Record<string, string>>,
  input: DEFAULT_INPUT_CONFIGS,
  checkbox: DEFAULT_CHECKBOX_CONFIGS,
  status: DEFAULT_STATUS_CONFIGS,
  segmentTab: DEFAULT_SEGMENT_TAB_CONFIGS,
  underlineTab: DEFAULT_UNDERLINE_TAB_CONFIGS,
  button: DEFAULT_BUTTON_CONFIGS,
  alertSection: DEFAULT_ALERT_SECTION_CONFIGS,
  switch: DEFAULT_SWITCH_CONFIGS,
  box: DEFAULT_BOX_CONFIGS,
  inlineSelect: DEFAULT_INLINE_SELECT_CONFIGS,
  stepper: DEFAULT_STEPPER_CONFIGS,
  tag: DEFAULT_TAG_CONFIGS,
  modal: DEFAULT_MODAL_CONFIGS,
  bottomSheet: DEFAULT_BOTTOM_SHEET_CONFIGS,
  dropdown: DEFAULT_DROPDOWN_CONFIGS,
  chatbox: DEFAULT_CHATBOX_CONFIGS,
  filledTab: DEFAULT_FILLED_TAB_CONFIGS,
  accordion: DEFAULT_ACCORDION_CONFIGS,
  videoModal: DEFAULT_VIDEO_MODAL_CONFIGS,
  responsive: DEFAULT_RESPONSIVE_CONFIGS,
  tooltip: DEFAULT_TOOLTIP_CONFIGS,
  otpInput: DEFAULT_OTP_INPUT_CONFIGS,
  popover: DEFAULT_POPOVER_CONFIGS,
};

/**
 * A section added to `DEFAULT_CONFIG` becomes a prop of `ConfigProvider` and a name for
 * `useConfig` without further changes. The cast of `colors` there lets a provider give a table
 * with only some of the names.
 */
export type KitConfig = typeof DEFAULT_CONFIG;
