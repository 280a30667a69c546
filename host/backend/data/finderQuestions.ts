/**
 * Holds two questionnaires, one for selling a home and one for letting it, and turns them into a
 * single numbered list. The tables carry no ids: `finderQuestions` gives them out by position, so
 * the order of questions and options is what the numbers rest on. Inserting or moving anything
 * renumbers all that follows. Each list has eight questions, the second borrowing two from the
 * first.
 */
type Option = readonly [text: string, icon: string];

/** For who sells and for who lets. The first answer leaves one of the next two questions, or none. */
const SALE: readonly (readonly [question: string, ...options: Option[]])[] = [
  [
    'Your plans - When do you want to sell?',
    ['As soon as possible', 'hurry'],
    ['Within a few months', 'calendar'],
    ['When the price is right', 'money'],
  ],
  [
    'Your plans - Why so soon?',
    ['I’m moving away', 'moving'],
    ['I’ve found another home', 'house'],
    ['I need the money', 'money'],
  ],
  [
    'Your plans - What would you wait for?',
    ['A better price', 'money'],
    ['Somebody whom I trust', 'safe'],
    ['My next home', 'house'],
  ],
  [
    'Your experience - Have you sold a home before?',
    ['Yes, by myself', 'key'],
    ['Yes, with a broker', 'broker'],
    ['No, it’s my first', 'house'],
  ],
  [
    'Your listing - How shall it look among the others?',
    ['Like most - A small picture', ''],
    ['Large - With a large picture', ''],
    ['On top - Above all others', ''],
  ],
  [
    'Your time - Who shows your home to visitors?',
    ['I do', 'key'],
    ['Somebody of my family', 'family'],
    ['I’d like some help', 'broker'],
  ],
  [
    'Your buyers - Who should call you?',
    ['Everybody who is interested', 'calls'],
    ['Only who really wants to buy', 'safe'],
    ['I’d rather call them', 'family'],
  ],
  [
    'Your wishes - What else would help you?',
    ['Professional photos', 'photos'],
    ['Advertisements on other sites', 'adverts'],
    ['An expert who negotiates', 'broker'],
    ['A report on what my home is worth', 'report'],
    ['Help with the papers', 'safe'],
    ['Something else', 'other'],
  ],
];

/**
 * Has to keep the same order of steps as `SALE`. The slice takes over the fifth and sixth
 * questions, so putting a question in front of them there would bring the wrong ones here.
 */
const LETTING: typeof SALE = [
  [
    'Your plans - When should your tenants move in?',
    ['As soon as possible', 'hurry'],
    ['Next month', 'calendar'],
    ['When the right ones come', 'family'],
  ],
  [
    'Your plans - Why so soon?',
    ['It’s empty already', 'house'],
    ['My tenants are leaving', 'moving'],
    ['I need the rent', 'money'],
    ['I’m moving away', 'key'],
  ],
  [
    'Your plans - What would you wait for?',
    ['A higher rent', 'money'],
    ['A family', 'family'],
    ['A company', 'report'],
    ['Somebody who stays for years', 'clock'],
  ],
  [
    'Your experience - Have you let a home before?',
    ['Yes, by myself', 'key'],
    ['Yes, with a broker', 'broker'],
    ['Yes, to friends', 'family'],
    ['No, it’s my first', 'house'],
  ],
  ...SALE.slice(4, 6),
  [
    'Your tenants - Who should call you?',
    ['Everybody who is interested', 'calls'],
    ['Only who really wants to move', 'safe'],
    ['I’d rather call them', 'family'],
  ],
  [
    'Your wishes - What else would help you?',
    ['Professional photos', 'photos'],
    ['Advertisements on other sites', 'adverts'],
    ['A check of my tenants', 'safe'],
    ['An expert who negotiates', 'broker'],
    ['Help with the agreement', 'report'],
    ['Something else', 'other'],
  ],
];

/** All of them, and all of their options, are numbered from 1. */
export const finderQuestions = () => {
  // Counts on across questions, and starts anew with each call so that the numbers are the same
  // every time.
  let optionId = 0;
  // Selling gets the questions 1 to 8 with the options 1 to 27, letting the questions 9 to 16 with
  // the options 28 to 57. A shared question thus has two ids: the one about the listing is 5 with
  // options 13 to 15, and again 13 with options 43 to 45.
  return [...SALE, ...LETTING].map(([question, ...options], index) => ({
    id: index + 1,
    question,
    optionList: options.map(([option, imgKey]) => {
      optionId += 1;
      return { id: optionId, option, imgKey };
    }),
  }));
};
