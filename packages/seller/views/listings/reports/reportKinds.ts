import { displayText } from '../details/fieldRows';

/** These two have answers of their own. Whatever else is wrong the seller sets right on the listing’s page. */
export const SOLD_OUT = 'sold_out';
export const NOT_CONTACTABLE = 'not_contactable';

interface KindTexts {
  readonly title: string;
  readonly text: string;
}

const TEXTS: Readonly<Record<string, KindTexts>> = {
  [SOLD_OUT]: { title: 'No longer available', text: 'People were told that it is sold or let.' },
  [NOT_CONTACTABLE]: { title: 'You couldn’t be reached', text: 'These people tried to call you:' },
  wrong_price: { title: 'Wrong price', text: 'People were told another price.' },
  wrong_photos: { title: 'Wrong photos', text: 'The photos don’t show this property.' },
  wrong_location: { title: 'Wrong location', text: 'The property is somewhere else.' },
};

/** The back end may know kinds that the app doesn’t. */
export const textsOfKind = (kind: string): KindTexts =>
  TEXTS[kind] ?? { title: displayText(kind), text: 'Please check the details of your listing.' };
