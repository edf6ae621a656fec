/*
 * Lets the user tick tags in a bottom sheet, working on a draft beside the form's own list. Ticks
 * change the draft alone; confirming writes it to the form, and cancelling puts the form's list
 * back. The search text narrows what is shown but leaves ticked tags in the draft, even while they
 * are filtered out.
 */
import { useEffect, useState } from 'react';
import { useDebounce } from '@/core/hooks';
import { translate } from '@/i18n';
import { useSheet } from '@/ui/base/modal/useSheet';
import { SearchInput } from '@/ui/classic/SearchInput';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { CheckBox } from '@/ui/kit/CheckBox';
import { useCreateEditOffer } from '../form';

interface OfferTagSelectionDialogProps {
  isOpen: boolean;
  options: { value: string; label: string }[];
  onClose(): void;
}

/** Chooses the words under which others see the offer. Nothing changes before it is confirmed. */
export function OfferTagSelectionDialogContainer({ isOpen, options, onClose }: OfferTagSelectionDialogProps) {
  const { selectedOfferTags, setSelectedOfferTag } = useCreateEditOffer();
  const [draft, setDraft] = useState(selectedOfferTags);
  const [search, setSearch] = useState('');
  // Tags can also change outside the sheet, so the draft follows the form's list whenever that is
  // replaced.
  useEffect(() => setDraft(selectedOfferTags), [selectedOfferTags]);
  const searchLater = useDebounce(setSearch, 300);
  const cancel = () => {
    setDraft(selectedOfferTags);
    setSearch('');
    onClose();
  };
  const confirm = () => {
    setSelectedOfferTag(draft);
    onClose();
  };
  // Builds a new array, since the draft may be the very array that the form holds. From [a, b],
  // toggling a gives [b], and toggling it again gives [b, a].
  const toggle = (tag: string) => setDraft(draft.includes(tag) ? draft.filter(one => one !== tag) : [...draft, tag]);
  return (
    <BottomSheet
      ref={useSheet(isOpen)}
      testID="tag-dialog"
      title={translate('offer_tags')}
      // Also hears of a confirmed choice, which must stay.
      onClose={() => isOpen && cancel()}
      actionButtons={[
        { type: 'light', title: translate('cancel'), onPress: cancel },
        { testID: 'confirm-tags', title: translate('confirm'), onPress: confirm },
      ]}
    >
      <SearchInput controlledValue={search} onChangeText={searchLater} />
      {options
        .filter(({ label }) => label.toLowerCase().includes(search.trim().toLowerCase()))
        .map(({ value, label }) => (
          <CheckBox key={value} title={label} checked={draft.includes(value)} onPress={() => toggle(value)} />
        ))}
    </BottomSheet>
  );
}
