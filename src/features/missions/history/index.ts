/** What somebody did before, beside the mission that is open. */
export { MissionHistoryContainer } from './MissionHistoryContainer';
