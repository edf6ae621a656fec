import { Fragment } from 'react';
import { VText } from '@/ui/kit/VText';
import { P } from './P';

/** A heading and the paragraphs under it. */
export type Section = [heading: string, ...paragraphs: string[]];

/** A document, such as a policy. */
export const LongText = ({ sections }: { sections: Section[] }) => (
  <>
    {sections.map(([heading, ...paragraphs]) => (
      <Fragment key={heading}>
        <P>
          <VText bold>{heading}</VText>
        </P>
        {paragraphs.map(paragraph => (
          <P key={paragraph}>{paragraph}</P>
        ))}
      </Fragment>
    ))}
  </>
);
