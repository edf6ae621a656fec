import { createContext, type ReactNode, useContext } from 'react';
import { DEFAULT_CONFIG, type KitConfig } from './defaults';

export const ConfigContext = createContext<KitConfig>(DEFAULT_CONFIG);

export interface ConfigProviderProps extends Partial<KitConfig> {
  children?: ReactNode;
}

/**
 * Sets the look of the kit components below it. A given section replaces the default one as a whole, and a provider
 * inside another starts from the defaults again.
 */
export function ConfigProvider({ children, ...sections }: ConfigProviderProps) {
  const config = Object.fromEntries(
    Object.entries(DEFAULT_CONFIG).map(([name, section]) => [name, sections[name as keyof KitConfig] || section]),
  ) as KitConfig;
  return <ConfigContext value={config}>{children}</ConfigContext>;
}

export const useConfig = <Section extends keyof KitConfig>(section: Section): KitConfig[Section] =>
  useContext(ConfigContext)[section];

export const useConfigColors = () => useConfig('colors');
export const useConfigStepper = () => useConfig('stepper');
export const useConfigFilledTab = () => useConfig('filledTab');
export const useConfigResponsive = () => useConfig('responsive');
