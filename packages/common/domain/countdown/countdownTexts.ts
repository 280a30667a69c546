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

/** For who hears it: "2 minutes left", from 179 seconds to 120. */
export const getTimeLeftName = (minutes?: number): string => {
  if (minutes === undefined) return 'Time left';
  if (minutes < 1) return 'Less than a minute left';
  return minutes === 1 ? '1 minute left' : `${minutes} minutes left`;
};
