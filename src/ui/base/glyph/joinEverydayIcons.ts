import { EVERYDAY_ICONS } from './everydayIcons';
import { iconList } from './useDrawing';

/** For what all pages but the market lean on: their icons are there before they are drawn. */
Object.assign(iconList, EVERYDAY_ICONS);
