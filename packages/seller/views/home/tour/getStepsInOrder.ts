import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { BACKEND_TABS_MAPPED, type TabNode } from '../../shared/ownerTabRefs';

/** What the box says beside a tab, and where it leads. The back end's other fields pass through. */
export interface IntroContent extends AnswerFields {
  readonly title: string;
  readonly subTitle: string;
  /** Nothing on the last step. */
  readonly next: string;
  readonly nextCta: string;
  /** Empty where there is nothing to skip. */
  readonly skipCta: string;
}

export interface OwnerIntroStep {
  readonly key: string;
  readonly backendKey: string;
  readonly appTabKey: string | undefined;
  readonly contentInfo: IntroContent;
  /** Nothing, for a tab that isn't there. */
  readonly tabConfig: TabNode | undefined;
}

const TABS: Readonly<Record<string, string>> = BACKEND_TABS_MAPPED;

/** The steps as they lead from one to the next. Where they lead back to one of them, they end. */
export const getStepsInOrder = (
  homePage: AnswerFields,
  nodes: readonly PromiseSettledResult<TabNode>[] = [],
): readonly OwnerIntroStep[] => {
  const configured = fieldsOf(homePage.steps);
  const tabs = nodes.flatMap((result) => (result.status === 'fulfilled' ? [result.value] : []));
  const steps = new Map<string, OwnerIntroStep>();
  let key = textOf(homePage.startingPoint);
  while (Object.hasOwn(configured, key) && !steps.has(key)) {
    const step = fieldsOf(configured[key]);
    const next = textOf(step.next);
    const appTabKey = Object.hasOwn(TABS, key) ? TABS[key] : undefined;
    steps.set(key, {
      key,
      backendKey: key,
      appTabKey,
      contentInfo: {
        ...step,
        title: textOf(step.title),
        subTitle: textOf(step.subTitle),
        next,
        nextCta: textOf(next ? homePage.nextCta : homePage.gotItCta),
        skipCta: next ? textOf(homePage.skipCta) : '',
      },
      tabConfig: tabs.find(({ name }) => name === appTabKey),
    });
    key = next;
  }
  return [...steps.values()];
};
