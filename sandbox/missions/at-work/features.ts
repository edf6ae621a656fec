import { missionCommands } from './commands';
import { earlierMissions } from './earlierMissions';
import { inhabitants } from './inhabitants';
import { messageRequests } from './messageRequests';
import { missionRequests } from './missionRequests';

export const atWork = [earlierMissions, missionRequests, missionCommands, messageRequests, inhabitants];
