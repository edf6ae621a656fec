import { translate } from '@/i18n';
import { PlainText } from '@/ui/classic/PlainText';

export interface InstructionProps {
  yourEmail?: string;
  currentDate?: string;
  instructionCode?: string;
  size?: number;
}

/** What has to be written on the paper, word for word. */
export const Instruction = ({ yourEmail = '', currentDate = '', instructionCode = '', size }: InstructionProps) => (
  <PlainText size={size}>
    {`${translate('id_over_paper_instruction')} ${yourEmail} ${currentDate} `}
    <PlainText bold color="success">
      {instructionCode}
    </PlainText>
  </PlainText>
);
