import { NumberedSteps } from '../../shared/widgets/NumberedSteps';
import { howItWorksData } from './landingTexts';

/** The way from the form to a tenant or a buyer. */
export const HowItWorks = () => <NumberedSteps steps={howItWorksData} title="How it works" />;
