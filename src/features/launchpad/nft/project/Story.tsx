import { Crew } from '../pieces/Crew';
import { Pair } from './Pair';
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
