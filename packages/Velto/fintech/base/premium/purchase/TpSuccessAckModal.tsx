import { useImperativeHandle, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { trackEvent } from '../../shared/analytics';
import { purchaseEvents as events } from './purchaseEvents';
import { TpPlanAckActions } from './TpPlanAckActions';
import { TpPlanAckBackground } from './TpPlanAckBackground';
import { TpPlanAckContent } from './TpPlanAckContent';

export interface TpSuccessAckHandle {
  openModal: () => void;
}

interface TpSuccessAckModalProps {
  ref?: Ref<TpSuccessAckHandle>;
  /** The sheet is gone, and the buyer is to see their plan. */
  onClosed: () => void;
  /** The same, and then they say what home they look for. */
  onRequirement: () => void;
}

/** Thanks for a plan that was bought. */
export const TpSuccessAckModal = ({ ref, onClosed, onRequirement }: TpSuccessAckModalProps) => {
  const sheet = useSheet({ onClosed });
  const { open, close } = sheet;
  useImperativeHandle(
    ref,
    () => ({
      openModal: () => {
        trackEvent(events.SUCCESS_ACK, events.OPENED);
        open();
      },
    }),
    [open],
  );
  const leave = (event: string, whenGone?: () => void): void => {
    // Another press while it slides out is a slip.
    if (!sheet.isOpen()) return;
    trackEvent(events.SUCCESS_ACK, event);
    close('button', whenGone);
  };
  return (
    <Sheet
      dark
      background={<TpPlanAckBackground />}
      closeOnPressOutside={false}
      dim={0.7}
      footer={
        <TpPlanAckActions
          onButtonPress={() => leave(events.PLAN_CLICKED)}
          onRequirementCtaClick={() => leave(events.REQUIREMENT_CLICKED, onRequirement)}
        />
      }
      sheet={sheet}
      style={[styles.panel, { maxHeight: 0.95 * getHeight() }]}
    >
      <TpPlanAckContent closeSuccessModal={(whenGone) => leave(events.GIFT_CLICKED, whenGone)} />
    </Sheet>
  );
};

const styles = StyleSheet.create({
  panel: { borderTopLeftRadius: 30, borderTopRightRadius: 30 },
});
