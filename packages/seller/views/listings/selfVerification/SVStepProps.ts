import type { SVStep } from './SV_SCREEN_MAPPER';

/** What each step of the flow is told. */
export interface SVStepProps {
  /** Of the listing … */
  id: string;
  service: string;
  /** … and of its seller. */
  uuid: string;
  /** Leads to another step. */
  onUpdate: (step: SVStep) => void;
  /** One step back. */
  onBack: () => void;
}
