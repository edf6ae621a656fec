/*
 * Draws one answer that can be picked: a checkbox where several may be chosen, otherwise a radio
 * button. It holds no state; the parent passes isChosen and handles the press.
 */
import { Radio } from '@/ui/classic/Radio';
import { CheckBox } from '@/ui/kit/CheckBox';

interface Props {
  content: string;
  isChosen: boolean;
  /** Others may be chosen beside it. */
  isOneOfSeveral: boolean;
  disabled?: boolean;
  onPress(): void;
}

export const AnswerChoice = ({ content, isChosen, isOneOfSeveral, disabled, onPress }: Props) =>
  isOneOfSeveral ? (
    <CheckBox checked={isChosen} title={content} labelType="l2" disabled={disabled} onPress={onPress} />
  ) : (
    <Radio value={content} selected={isChosen} label={content} size={16} disabled={disabled} onClick={onPress} />
  );
