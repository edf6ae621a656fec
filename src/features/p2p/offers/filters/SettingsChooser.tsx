import { popupOnDemand } from '@/ui/base/popupOnDemand';

/** The chooser of the filter. */
export const SettingsChooser = popupOnDemand(
  async () => (await import('./PaymentSettingsChooser')).PaymentSettingsChooser,
);
