import type { MiningRoomTemplate } from '@/features/launchpad/mining/records';
import { said } from '../../core/languages';

export interface Template extends MiningRoomTemplate {
  /** Nobody comes by themselves: friends have to fill it. */
  isSlow?: boolean;
}

export const templates: [Template, ...Template[]] = [
  { id: 1, name: said('Five people', 'Năm người'), number_miner_max: 5, newbie_need: 1, veteran_need: 2, reward: '10' },
  {
    id: 2,
    name: said('Ten people', 'Mười người'),
    number_miner_max: 10,
    newbie_need: 3,
    veteran_need: 4,
    reward: '25',
  },
  {
    id: 3,
    name: said('Two friends', 'Hai người bạn'),
    ...{ number_miner_max: 2, newbie_need: 0, veteran_need: 0, reward: '3', isSlow: true },
  },
  {
    id: 4,
    name: said('Four friends', 'Bốn người bạn'),
    ...{ number_miner_max: 4, newbie_need: 1, veteran_need: 1, reward: '9', isSlow: true },
  },
];

/** Takes everybody for as long as it runs. Its prize is paid once enough newbies have come. */
export const challengeTemplate: Template = {
  id: 0,
  name: '',
  number_miner_max: 1000,
  newbie_need: 60,
  veteran_need: 0,
  reward: '5',
};
