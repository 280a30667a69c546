import { replaceAll } from '../../shared/strings/replaceAll';
import { textOf } from '../../shared/utilities/answerFields';

/** What stands above a countdown, with the discount that it gives now. */
export const getLastOfferTxt = (template: string | undefined, offer: number | string): string =>
  replaceAll(textOf(template), { '<offer>': offer });

/** 125 seconds are "2:05". */
export const secondsToTimeFormat = (time: number): string => {
  'worklet';
  const seconds = Math.trunc(time % 60);
  return `${Math.floor(time / 60)}:${seconds < 10 ? '0' : ''}${seconds}`;
};
