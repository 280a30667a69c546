/*
 * Takes the texts of the invitation page out of static data in the store: the hook selects the
 * data, and readPage picks the texts from it.
 */
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { ReferralSelectors } from './ReferralSelectors';

interface InviteStep {
  readonly logo: string;
  readonly title: string;
  readonly subtitle: string;
}

/**
 * Each level goes through fieldsOf before it is opened, so a gap gives empty texts. The banner's
 * own title heads the steps; the page's title and subtitle come from the topBanner within it.
 */
const readPage = (data: unknown) => {
  const { bottomCta, bottomBanner } = fieldsOf(fieldsOf(data).referralScreen);
  const { title, steps, topBanner } = fieldsOf(bottomBanner);
  const top = fieldsOf(topBanner);
  return {
    buttonTitle: textOf(fieldsOf(bottomCta).title),
    stepsTitle: textOf(title),
    steps: (Array.isArray(steps) ? steps : []).map(fieldsOf).map((step): InviteStep => ({
      logo: textOf(step.logo),
      title: textOf(step.title),
      subtitle: textOf(step.subtitle),
    })),
    title: textOf(top.title),
    subtitle: textOf(top.subtitle),
  };
};

/** The texts of the invitation, as our people have set them. Any may be missing. */
export const useInvitePage = () => readPage(useSuiteSelector(ReferralSelectors.getReferalScreenStaticData));
