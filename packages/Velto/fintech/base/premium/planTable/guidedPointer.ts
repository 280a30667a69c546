import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

const HIGHER = 'higherValidity';

const FALLBACK_TITLES = { higher: 'Longer', lower: 'Shorter' };

/** How the switch between the two validities is set up. */
export interface ValidityGuide {
  /** Of the two halves, in their order. */
  readonly titles: readonly [string, string];
  /** The half with the longer plans: 0 or 1. */
  readonly higher: number;
  /** The half that the pointer shows. */
  readonly pointed: number;
  /** What the pointer says, one after the other. */
  readonly pointerTexts: readonly string[];
}

const listOf = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);

export const readValidityGuide = ({ categoryList, guideKey, pointerTexts }: AnswerFields): ValidityGuide => {
  const [first, second] = listOf(categoryList).map(fieldsOf);
  const higher = first?.key === HIGHER ? 0 : 1;
  const titleOf = (half: AnswerFields | undefined, index: number): string =>
    textOf(half?.title) || (index === higher ? FALLBACK_TITLES.higher : FALLBACK_TITLES.lower);
  return {
    titles: [titleOf(first, 0), titleOf(second, 1)],
    higher,
    pointed: guideKey === HIGHER ? higher : 1 - higher,
    pointerTexts: listOf(pointerTexts).map(textOf).filter(Boolean),
  };
};

/** Where the pointer stands over the switch. */
export const getMainStyle = (pointed: number, toggleWidth: number) => {
  const quarter = toggleWidth / 4;
  return {
    position: 'absolute',
    top: -11,
    left: 15,
    maxWidth: Math.ceil(quarter),
    transform: [{ translateX: (pointed ? 3 : 1) * quarter - 12 }],
  } as const;
};
