import { useEffect, useState } from 'react';
import { translate } from '@/i18n/translate';
import { ControlFrame } from '../base/field/ControlFrame';
import { FieldBox } from '../base/field/FieldBox';
import { TextEntry } from '../base/field/TextEntry';
import { Icon } from './Icon';

export interface SearchInputProps {
  /** Given the text of every edit, also the empty one. */
  onChangeText?(text: string): void;
  onClear?: () => void;
  onSubmitEditing?: () => void;
  /** A text that the caller sets, for example after a reset. */
  controlledValue?: string;
  placeholder?: string;
  sm?: boolean;
  autoFocus?: boolean;
  id?: string;
  /** The id of the list that it searches. */
  controls?: string;
  testID?: string;
}

/** A field to search with. It keeps its own text. */
export function SearchInput({
  onChangeText,
  onClear,
  controlledValue = '',
  placeholder = translate('search'),
  sm,
  controls,
  ...entry
}: SearchInputProps) {
  const [text, setText] = useState(controlledValue);
  useEffect(() => setText(controlledValue), [controlledValue]);
  const change = (next: string) => {
    setText(next);
    onChangeText?.(next);
  };
  const clear = () => {
    change('');
    onClear?.();
  };
  return (
    <ControlFrame>
      <FieldBox
        height={sm ? 44 : 48}
        left={<Icon icon="search" size={20} color="text500" />}
        right={
          text !== '' && (
            <Icon icon="close" size={16} color="text500" accessibilityLabel={translate('ui_clear')} onClick={clear} />
          )
        }
      >
        <TextEntry
          {...entry}
          {...({ 'aria-controls': controls } as object)}
          name={entry.id}
          role="searchbox"
          accessibilityLabel={placeholder}
          placeholder={placeholder}
          returnKeyType="search"
          value={text}
          onChangeText={change}
        />
      </FieldBox>
    </ControlFrame>
  );
}
