/*
 * Puts the sections of the story in a fixed order, some of them in pairs, and ends with the crew.
 * The sections take no props here; the crew comes from the open project, and a project without one
 * simply ends earlier. Its members are keyed by name, so two of the same name in one project would
 * clash.
 */
import type { ReactNode } from 'react';
import { Col } from '@/ui/components/Col';
import { Row } from '@/ui/components/Row';
import { Crew } from '../pieces/Crew';
import { About, Author } from './sections/Authors';
import { Description } from './sections/Description';
import { GrowthChart } from './sections/GrowthChart';
import { NFTOwnership } from './sections/NFTOwnership';
import { Videos } from './sections/Videos';
import { Products, References } from './sections/Works';
import { useOpenProject } from './useOpenProject';

/** What the project is about, what its NFTs bring and who makes it. */
export const Story = () => (
  <>
    <Description />
    <Pair first={<NFTOwnership />} second={<GrowthChart />} />
    <Videos />
    <Pair first={<About />} second={<References />} />
    <Pair first={<Author />} second={<Products />} />
    {useOpenProject().crew?.map(info => (
      <Crew key={info.name} info={info} />
    ))}
  </>
);

/**
 * Two halves of a row on large screens; on small ones each fills the width, with `first` on top.
 * `Story` may use it although it is defined further down, because it is looked up when `Story`
 * renders.
 */
const Pair = ({ first, second }: { first: ReactNode; second: ReactNode }) => (
  <Row verticalSpacing="lg">
    <Col xs={12} lg={6}>
      {first}
    </Col>
    <Col xs={12} lg={6}>
      {second}
    </Col>
  </Row>
);
