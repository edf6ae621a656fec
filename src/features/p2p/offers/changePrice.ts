import { getStore } from '@/core/store';
import { loadWords } from '@/i18n';
import { popupOnDemand } from '@/ui/base/popupOnDemand';

/** An owner's short way to another price: its dialog comes when somebody asks for it. */
export const ChangePrice = popupOnDemand(async () => {
  const [{ editorFeatures, QuickEdit }] = await Promise.all([
    import('../offer-editor/quick-edit'),
    loadWords('p2pTrading'),
  ]);
  await Promise.all(editorFeatures.map(feature => getStore()?.addFeature(feature)));
  return QuickEdit;
});
