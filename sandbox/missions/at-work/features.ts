/*
 * Gathers the features around missions at work into one list, from past missions to the people who
 * play the other side.
 */
import { missionCommands } from './commands';
import { earlierMissions } from './earlierMissions';
import { inhabitants } from './inhabitants';
import { messageRequests } from './messageRequests';
import { missionRequests } from './missionRequests';
import { missionNotices } from './notices';

export const atWork = [earlierMissions, missionRequests, missionCommands, messageRequests, missionNotices, inhabitants];
