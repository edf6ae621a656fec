/** What the kit's look rests on: colours, type, space, breakpoints, and the sections that components read. */

export {
  ConfigContext,
  ConfigProvider,
  type ConfigProviderProps,
  useConfigColors,
  useConfigFilledTab,
  useConfigResponsive,
  useConfigStepper,
} from './ConfigProvider';
export { COLOR_NAMES, COLORS, type ColorTable, type KitColor } from './colors';
export * from './defaults';
export { getHexColor } from './getHexColor';
export { useLgScreen, useMdScreen, useSmScreen, useXlScreen } from './screens';
export { pixels, type SpacingUnit } from './spacing';
export { DEFAULT_TYPO_CONFIGS, TYPO_VARIANT_NAMES, type TypoVariant } from './typography';
