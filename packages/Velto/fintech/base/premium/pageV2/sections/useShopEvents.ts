import { useRoute } from '@react-navigation/native';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { TP_V1_TO_V2_REVERSE_MAP } from '../flow/TP_V1_TO_V2_REVERSE_MAP';
import { hitTpRevampEvents } from '../state/pageV2Events';
import { tpV2Selectors } from '../state/tpV2Selectors';

/** Tells what a visitor does on the page, and where they came from. */
export const useShopEvents = () => {
  const { name } = useRoute();
  const { fromPage, isLanding, fromScreen } = useSuiteSelector(tpV2Selectors.getTpRevampV2HookName);
  const hit = (kind: number, params: Readonly<Record<string, unknown>> = {}): void =>
    hitTpRevampEvents(kind, isLanding, { ...params, hook_name: fromPage, from_screen: fromScreen });
  return {
    hit,
    /** A button that leads further. */
    hitCta: (cta_type: string): void =>
      hit(1, { screen_name: TP_V1_TO_V2_REVERSE_MAP[name] ?? name, cta_type }),
  };
};
