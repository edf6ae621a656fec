import { PaperPicture } from './PaperPicture';

interface Props {
  handWrittenContent: string;
  /** Their ID is in the picture too. */
  isNeedId?: boolean;
}

/** Shows how to hold up the sheet, and what stands on it. */
export const ManHoldPaperIllustration = ({ handWrittenContent, isNeedId }: Props) => (
  <PaperPicture
    src={isNeedId ? '/verify/man_hold_paper2.png' : '/verify/man_hold_paper_blank.png'}
    alt="man_hold_paper"
    layout={LAYOUT}
    handWrittenContent={handWrittenContent}
  />
);

const LAYOUT = {
  large: { width: 260, bottom: 80, left: 110, size: 14 },
  medium: { width: 170, bottom: 50, left: 60, size: 12 },
  small: { width: 106, bottom: 20, left: 33, size: 8 },
};
